import type { Landmark } from '../world/cities';
import { circle, ellipse, group, path, polygon, rect, stroke } from './svg';

/** Side in the sun, side in the shade, and what shines. */
interface Ink {
  lit: string;
  shaded: string;
  light: string;
}

/** Draws around its foot at 0,0 upwards, at most 200 to each side and 380 high. */
type Drawing = (ink: Ink) => string;

const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** A block of which the right part lies in the shade. */
const block = (x: number, y: number, width: number, height: number, { lit, shaded }: Ink) =>
  rect(x, y, width, height, lit) + rect(x + width * 0.62, y, width * 0.38, height, shaded);

const roof = (x: number, y: number, width: number, height: number, { lit, shaded }: Ink) =>
  polygon(`${x},${y} ${x + width / 2},${y - height} ${x + width},${y}`, lit) +
  polygon(`${x + width * 0.62},${y} ${x + width / 2},${y - height} ${x + width},${y}`, shaded);

const cupola = (x: number, y: number, radius: number, ink: Ink, stretch = 1.1) =>
  path(`M${x - radius} ${y} A${radius} ${radius * stretch} 0 0 1 ${x + radius} ${y} Z`, ink.lit) +
  path(
    `M${x + radius * 0.25} ${y} Q${x + radius * 0.5} ${y - radius * 0.8} ${x} ${y - radius * stretch} A${radius} ${radius * stretch} 0 0 1 ${x + radius} ${y} Z`,
    ink.shaded,
  ) +
  rect(x - 3, y - radius * stretch - radius * 0.45, 6, radius * 0.5, ink.lit);

const windows = (
  x: number,
  y: number,
  columns: number,
  rows: number,
  step: readonly [number, number],
  fill: string,
) =>
  repeat(columns * rows, (index) =>
    rect(
      x + (index % columns) * step[0],
      y + Math.floor(index / columns) * step[1],
      step[0] * 0.4,
      step[1] * 0.45,
      fill,
      'opacity=".75"',
    ),
  );

const arches = (from: number, to: number, y: number, width: number, height: number, fill: string) =>
  repeat(Math.floor((to - from) / (width * 1.5)), (index) => {
    const x = from + index * width * 1.5 + width * 0.25;
    return path(
      `M${x} ${y} V${y - height} A${width / 2} ${width / 2} 0 0 1 ${x + width} ${y - height} V${y} Z`,
      fill,
    );
  });

const spire = (x: number, width: number, height: number, point: number, ink: Ink) =>
  block(x - width / 2, -height, width, height, ink) + roof(x - width / 2 - 3, -height, width + 6, point, ink);

const minaret = (x: number, height: number, ink: Ink) =>
  block(x - 7, -height, 14, height, ink) +
  rect(x - 12, -height * 0.72, 24, 8, ink.lit) +
  roof(x - 9, -height, 18, 46, ink);

const suspension = (ink: Ink) =>
  rect(-420, -70, 840, 9, ink.lit) +
  repeat(2, (index) => {
    const x = index === 0 ? -170 : 170;
    return (
      rect(x - 13, -260, 8, 275, ink.lit) +
      rect(x + 5, -260, 8, 275, ink.shaded) +
      repeat(4, (bar) => rect(x - 13, -250 + bar * 48, 26, 6, ink.lit))
    );
  }) +
  stroke('M-420 -90 Q-280 -90 -170 -258 Q0 70 170 -258 Q280 -90 420 -90', ink.lit, 5) +
  repeat(24, (index) => {
    const x = -160 + index * 14;
    const sag = -258 + 164 * (1 - (x / 170) ** 2);
    return rect(x, sag, 1.6, Math.max(0, -68 - sag), ink.lit);
  });

const skyscraper = (x: number, width: number, height: number, ink: Ink) =>
  block(x, -height, width, height, ink) +
  windows(x + 7, -height + 14, Math.floor(width / 13), Math.floor(height / 22), [12, 20], ink.light);

/** What they are built of. */
export const stones: Record<Landmark, string> = {
  bridge: '#9fb0bf',
  campanile: '#d08a62',
  castle: '#cdb891',
  cathedral: '#e3d0ae',
  christ: '#eeeae0',
  clockTower: '#d9a864',
  colosseum: '#e2c091',
  dome: '#e2a87c',
  gate: '#dfc9a0',
  latticeTower: '#a98263',
  leaningTower: '#f4ecdc',
  lighthouse: '#f6f0e6',
  marina: '#cfe0ea',
  mosque: '#e2dccf',
  needle: '#c3d8e6',
  pagoda: '#c95f45',
  pyramid: '#c9b98f',
  pyramids: '#e6bf78',
  sails: '#f8f4ec',
  spires: '#dcb98c',
  statue: '#84bda4',
  stupa: '#ecc04f',
  suspensionBridge: '#d65a42',
  tableMountain: '#93a692',
  taj: '#f8f1e8',
  temple: '#efe0c0',
  towers: '#b4cadb',
  tvTower: '#ccd5de',
  twinTowers: '#cbdae4',
  volcano: '#8b93a8',
  wheel: '#eef1f5',
  windmill: '#f5ecda',
};

export const landmarks: Record<Landmark, Drawing> = {
  bridge: (ink) =>
    path('M-300 0 Q0 -330 300 0 L270 0 Q0 -282 -270 0 Z', ink.lit) +
    rect(-420, -172, 840, 12, ink.shaded) +
    repeat(21, (index) => {
      const x = -250 + index * 25;
      const arch = -165 * (1 - (x / 300) ** 2);
      return rect(x, Math.min(-168, arch), 4, Math.abs(-168 - arch), ink.lit);
    }),
  campanile: (ink) =>
    block(-34, -270, 68, 270, ink) +
    arches(-30, 34, -200, 12, 30, ink.light) +
    rect(-40, -276, 80, 10, ink.lit) +
    block(-28, -306, 56, 32, ink) +
    roof(-32, -304, 64, 74, ink) +
    block(-170, -92, 136, 92, ink) +
    roof(-178, -90, 152, 36, ink),
  castle: (ink) =>
    path('M-260 0 Q-200 -90 -120 -96 H130 Q220 -84 270 0 Z', ink.shaded) +
    block(-140, -190, 280, 100, ink) +
    repeat(9, (index) => rect(-140 + index * 32, -204, 18, 16, ink.lit)) +
    spire(-120, 50, 250, 66, ink) +
    spire(20, 62, 290, 84, ink) +
    spire(128, 46, 236, 60, ink) +
    windows(-70, -168, 4, 2, [22, 34], ink.light),
  cathedral: (ink) =>
    block(-110, -150, 220, 150, ink) +
    roof(-118, -148, 236, 70, ink) +
    spire(-66, 56, 230, 140, ink) +
    spire(66, 56, 230, 140, ink) +
    circle(0, -128, 24, ink.light, 'opacity=".8"') +
    arches(-88, 100, 0, 30, 46, ink.shaded) +
    arches(-84, -40, -170, 12, 36, ink.light) +
    arches(48, 94, -170, 12, 36, ink.light),
  christ: (ink) =>
    path('M-420 40 Q-150 -30 -70 -170 Q-30 -236 0 -238 Q36 -234 70 -170 Q150 -30 420 40 Z', ink.shaded) +
    rect(-12, -262, 24, 28, ink.lit) +
    path('M-9 -262 L-7 -322 L-66 -330 V-342 H66 V-330 L7 -322 L9 -262 Z', ink.lit) +
    circle(0, -352, 9, ink.lit),
  clockTower: (ink) =>
    block(-210, -96, 190, 96, ink) +
    repeat(8, (index) => roof(-210 + index * 24, -94, 20, 26, ink)) +
    windows(-200, -74, 9, 2, [20, 34], ink.light) +
    block(-26, -270, 52, 270, ink) +
    rect(-32, -276, 64, 12, ink.lit) +
    circle(0, -238, 20, ink.light) +
    stroke('M0 -238 V-252 M0 -238 H9', ink.shaded, 3) +
    block(-22, -300, 44, 26, ink) +
    roof(-26, -298, 52, 76, ink),
  colosseum: (ink) =>
    path('M-210 0 V-150 Q-200 -196 -120 -204 L-40 -206 V-172 L60 -168 Q180 -160 210 -120 V0 Z', ink.lit) +
    path('M90 0 V-166 Q190 -156 210 -120 V0 Z', ink.shaded) +
    arches(-202, 205, -8, 24, 30, ink.light) +
    arches(-202, 205, -64, 24, 28, ink.light) +
    arches(-202, 60, -118, 24, 24, ink.light),
  dome: (ink) =>
    block(-180, -110, 360, 110, ink) +
    arches(-168, 170, -6, 26, 56, ink.light) +
    block(-84, -176, 168, 68, ink) +
    arches(-78, 84, -118, 14, 30, ink.light) +
    cupola(0, -174, 82, ink) +
    cupola(-142, -108, 26, ink) +
    cupola(142, -108, 26, ink),
  gate: (ink) =>
    rect(-170, -190, 340, 46, ink.lit) +
    rect(-182, -202, 364, 14, ink.shaded) +
    repeat(6, (index) => block(-166 + index * 61, -146, 27, 146, ink)) +
    rect(-60, -232, 120, 30, ink.lit) +
    repeat(4, (index) => path(`M${-40 + index * 22} -232 q8 -34 18 -30 l6 30 Z`, ink.lit)),
  latticeTower: (ink) =>
    path('M-110 0 Q-34 -110 -17 -372 H17 Q34 -110 110 0 H74 Q56 -62 0 -62 Q-56 -62 -74 0 Z', ink.lit) +
    path('M17 -372 Q34 -110 110 0 H74 Q50 -60 14 -64 L6 -372 Z', ink.shaded) +
    rect(-48, -120, 96, 11, ink.shaded) +
    rect(-29, -212, 58, 9, ink.shaded) +
    rect(-15, -360, 30, 8, ink.shaded) +
    rect(-2.5, -402, 5, 34, ink.lit) +
    stroke(
      'M-44 -122 L26 -206 M44 -122 L-26 -206 M-25 -216 L14 -340 M25 -216 L-14 -340',
      ink.light,
      3,
      'opacity=".6"',
    ),
  leaningTower: (ink) =>
    block(-230, -104, 170, 104, ink) +
    cupola(-146, -102, 46, ink) +
    group(
      'rotate(5)',
      block(-38, -290, 76, 290, ink),
      ...[0, 1, 2, 3, 4, 5].map(
        (floor) =>
          rect(-44, -48 - floor * 44, 88, 6, ink.lit) + arches(-36, 40, -54 - floor * 44, 9, 16, ink.light),
      ),
      block(-28, -322, 56, 34, ink),
    ),
  lighthouse: (ink) =>
    path('M-300 20 Q-160 -40 -40 -42 Q120 -44 260 20 Z', ink.shaded) +
    polygon('-30,-40 -18,-250 18,-250 30,-40', ink.lit) +
    polygon('8,-40 6,-250 18,-250 30,-40', ink.shaded) +
    rect(-26, -258, 52, 9, ink.shaded) +
    rect(-13, -284, 26, 27, ink.light) +
    roof(-18, -282, 36, 26, ink),
  marina: (ink) =>
    skyscraper(-150, 70, 250, ink) +
    skyscraper(-35, 70, 250, ink) +
    skyscraper(80, 70, 250, ink) +
    path('M-200 -250 Q0 -262 214 -250 Q190 -284 0 -286 Q-180 -284 -200 -250 Z', ink.lit),
  mosque: (ink) =>
    minaret(-176, 260, ink) +
    minaret(176, 260, ink) +
    block(-140, -100, 280, 100, ink) +
    arches(-130, 136, -6, 24, 50, ink.light) +
    cupola(-88, -98, 40, ink, 0.9) +
    cupola(88, -98, 40, ink, 0.9) +
    block(-62, -132, 124, 36, ink) +
    cupola(0, -130, 72, ink, 0.95),
  needle: (ink) =>
    skyscraper(-150, 60, 150, ink) +
    skyscraper(96, 66, 176, ink) +
    polygon(
      '-48,0 -40,-130 -30,-130 -24,-230 -14,-230 -4,-400 4,-400 14,-230 24,-230 30,-130 40,-130 48,0',
      ink.lit,
    ) +
    polygon('12,0 2,-400 4,-400 14,-230 24,-230 30,-130 40,-130 48,0', ink.shaded),
  pagoda: (ink) =>
    repeat(5, (floor) => {
      const half = 92 - floor * 14;
      const y = -floor * 56;
      return (
        block(-half * 0.62, y - 56, half * 1.24, 56, ink) +
        path(
          `M${-half - 18} ${y - 48} Q${-half * 0.5} ${y - 56} ${-half * 0.5} ${y - 76} H${half * 0.5} Q${half * 0.5} ${y - 56} ${half + 18} ${y - 48} Z`,
          ink.shaded,
        ) +
        rect(-half * 0.3, y - 34, half * 0.6, 20, ink.light, 'opacity=".6"')
      );
    }) + rect(-3, -350, 6, 76, ink.lit),
  pyramid: (ink) =>
    repeat(7, (step) => {
      const half = 190 - step * 23;
      return block(-half, -(step + 1) * 27, half * 2, 27, ink);
    }) +
    block(-42, -232, 84, 44, ink) +
    rect(-10, -222, 20, 34, ink.light) +
    polygon('-40,0 -18,-190 18,-190 40,0', ink.light, 'opacity=".35"'),
  pyramids: (ink) =>
    roof(-330, 0, 260, 170, ink) + roof(-150, 0, 380, 260, ink) + roof(150, 0, 200, 120, ink),
  sails: (ink) =>
    rect(-210, -30, 420, 30, ink.shaded) +
    [-150, -86, -20, 62]
      .map((x, index) =>
        path(
          `M${x - 40} -30 Q${x - 30} ${-150 - index * 12} ${x + 64} ${-196 - index * 10} Q${x + 50} -90 ${x + 78} -30 Z`,
          index % 2 ? ink.shaded : ink.lit,
        ),
      )
      .join('') +
    path('M96 -30 Q150 -140 206 -150 Q190 -80 204 -30 Z', ink.lit),
  spires: (ink) =>
    block(-150, -120, 300, 120, ink) +
    [-130, -88, -44, 0, 44, 88, 130]
      .map((x, index) => spire(x, 24, 150 + (3 - Math.abs(3 - index)) * 40, 96, ink))
      .join('') +
    arches(-140, 140, 0, 22, 44, ink.light) +
    windows(-58, -210, 6, 3, [20, 32], ink.light),
  statue: (ink) =>
    path('M-150 20 Q0 -18 150 20 Z', ink.shaded) +
    block(-46, -110, 92, 112, ink) +
    rect(-56, -118, 112, 12, ink.lit) +
    path('M-26 -116 L-16 -230 Q0 -246 16 -230 L28 -116 Z', ink.lit) +
    path('M6 -116 L8 -236 L16 -230 L28 -116 Z', ink.shaded) +
    stroke('M14 -222 L34 -292', ink.lit, 12, 'stroke-linecap="round"') +
    circle(36, -306, 10, ink.light) +
    circle(0, -254, 14, ink.lit) +
    polygon('-18,-262 -22,-284 -9,-270 0,-290 9,-270 22,-284 18,-262', ink.lit),
  stupa: (ink) =>
    block(-160, -46, 320, 46, ink) +
    block(-116, -80, 232, 36, ink) +
    path('M-92 -78 Q-88 -178 -24 -196 L0 -372 L24 -196 Q88 -178 92 -78 Z', ink.lit) +
    path('M26 -78 Q34 -176 10 -196 L0 -372 L24 -196 Q88 -178 92 -78 Z', ink.shaded) +
    [-140, 140]
      .map((x) => path(`M${x - 18} -44 Q${x - 14} -90 ${x} -138 Q${x + 14} -90 ${x + 18} -44 Z`, ink.lit))
      .join(''),
  suspensionBridge: suspension,
  tableMountain: (ink) =>
    path('M-460 20 L-300 -90 L-230 -226 L200 -232 L268 -110 L330 -150 L460 20 Z', ink.lit) +
    path('M60 20 L120 -150 L80 -230 L200 -232 L268 -110 L330 -150 L460 20 Z', ink.shaded),
  taj: (ink) =>
    minaret(-190, 200, ink) +
    minaret(190, 200, ink) +
    block(-130, -130, 260, 130, ink) +
    path('M-34 0 V-86 Q0 -130 34 -86 V0 Z', ink.light) +
    arches(-124, -48, -6, 22, 34, ink.light) +
    arches(52, 130, -6, 22, 34, ink.light) +
    path('M-66 -128 Q-96 -200 0 -274 Q96 -200 66 -128 Z', ink.lit) +
    path('M20 -128 Q60 -200 0 -274 Q96 -200 66 -128 Z', ink.shaded),
  temple: (ink) =>
    path('M-330 10 Q-220 -70 -180 -72 H180 Q240 -66 330 10 Z', ink.shaded) +
    rect(-170, -84, 340, 14, ink.lit) +
    repeat(8, (index) => block(-158 + index * 42, -186, 20, 104, ink)) +
    rect(-172, -206, 344, 22, ink.lit) +
    roof(-178, -205, 356, 52, ink),
  towers: (ink) =>
    skyscraper(-190, 62, 200, ink) +
    skyscraper(-116, 78, 320, ink) +
    skyscraper(-26, 58, 250, ink) +
    skyscraper(44, 74, 366, ink) +
    skyscraper(130, 62, 230, ink) +
    rect(78, -400, 5, 36, ink.lit),
  tvTower: (ink) =>
    polygon('-20,0 -6,-250 6,-250 20,0', ink.lit) +
    ellipse(0, -250, 34, 28, ink.lit) +
    path('M6 -278 A34 28 0 0 1 6 -222 Z', ink.shaded) +
    rect(-33, -254, 66, 8, ink.light) +
    polygon('-5,-276 0,-400 5,-276', ink.lit) +
    skyscraper(-170, 66, 130, ink) +
    skyscraper(90, 78, 160, ink),
  twinTowers: (ink) =>
    [-74, 74]
      .map(
        (x) =>
          skyscraper(x - 40, 80, 220, ink) +
          block(x - 30, -276, 60, 58, ink) +
          block(x - 18, -312, 36, 38, ink) +
          roof(x - 10, -310, 20, 80, ink),
      )
      .join('') + rect(-40, -150, 80, 14, ink.lit),
  volcano: (ink) =>
    path('M-520 30 Q-180 -30 -60 -236 Q-20 -222 40 -240 Q180 -40 520 30 Z', ink.lit) +
    path('M30 30 Q60 -120 10 -230 L40 -240 Q180 -40 520 30 Z', ink.shaded) +
    path(
      'M-40 -240 Q-70 -300 -10 -312 Q10 -350 70 -330 Q60 -290 20 -286 Q10 -256 20 -238 Z',
      ink.light,
      'opacity=".55"',
    ),
  wheel: (ink) =>
    stroke('M0 -190 L-84 0 M0 -190 L84 0', ink.shaded, 11) +
    circle(0, -190, 160, 'none', `stroke="${ink.lit}" stroke-width="8"`) +
    circle(0, -190, 144, 'none', `stroke="${ink.lit}" stroke-width="3"`) +
    repeat(12, (index) => {
      const angle = (index * Math.PI) / 6;
      const [x, y] = [Math.cos(angle) * 160, -190 + Math.sin(angle) * 160];
      return stroke(`M0 -190 L${x} ${y}`, ink.lit, 2) + circle(x, y + 6, 12, ink.light);
    }),
  windmill: (ink) =>
    polygon('-54,0 -32,-176 32,-176 54,0', ink.lit) +
    polygon('14,0 10,-176 32,-176 54,0', ink.shaded) +
    path('M-38 -174 Q0 -246 38 -174 Z', ink.shaded) +
    rect(-12, -44, 24, 44, ink.light) +
    [25, 115, 205, 295]
      .map((angle) =>
        group(
          `translate(0 -196) rotate(${angle})`,
          rect(-3, -150, 6, 150, ink.shaded),
          rect(3, -146, 24, 112, ink.lit, 'opacity=".9"'),
        ),
      )
      .join(''),
};
