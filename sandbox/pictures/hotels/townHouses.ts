/*
 * Composes hotels in a city: a grand hotel, a narrow town house and a glass tower. Each drawing
 * first derives floors, columns and the top edge from the stay, then builds grids of openings that
 * are passed to the helpers for panes, balconies and shutters. Heights are counted upwards from
 * `GROUND`, so a smaller `y` means a taller house. Neighbours or a skyline are painted first, then
 * the hotel, and the street after it, with trees or tables in front.
 */
import { many } from '../../../src/ui/components/illustrations/forms';
import { mist, palm, trees } from '../nature';
import { circle, mix, path, polygon, rect, SHEET, shaded, stroke } from '../svg';
import { houses, LAMPLIGHT, skyline } from '../town';
import { awning, balconies, entrance, flowerBoxes, grid, panes, potPlant, shutters } from './facade';
import type { Drawing, Stay } from './stay';

const { width: WIDTH } = SHEET;
const GROUND = 690;
/** Degrees of latitude. */
const PALMS_GROW_UP_TO = 44;

function street({ mood }: Stay): string {
  const stone = mix('#dccbb6', mood.shade, 0.14);
  // Painted after the houses, so it covers whatever reaches below `GROUND`. The last shape is
  // light that widens from 260 at the house to 600 at the lower edge, stronger when the mood is
  // dark.
  return (
    shaded(`M0 ${GROUND}H${WIDTH}V800H0Z`, [stone, mix(stone, mood.shade, 0.26)]) +
    rect(0, GROUND + 30, WIDTH, 5, mix(stone, mood.shade, 0.34)) +
    path(`M470 ${GROUND}H730L900 800H300Z`, LAMPLIGHT, `opacity="${mood.dark ? 0.3 : 0.14}"`)
  );
}

/**
 * The absolute value treats both hemispheres alike, and a latitude of exactly 44 already gets the
 * leafy tree. Palms left and right of 600 lean in opposite directions. For the leafy tree the
 * trunk ends 40 below `GROUND`, on the pavement, and its crown follows so that it covers the upper
 * end.
 */
const streetTree = (stay: Stay, x: number, size: number) =>
  Math.abs(stay.hotel.city.at[0]) < PALMS_GROW_UP_TO
    ? palm(stay.mood, x, GROUND + 44, size * 1.5, x < 600 ? 0.1 : -0.1)
    : rect(x - 6, GROUND - size * 0.5, 12, size * 0.5 + 40, mix('#7a5a48', stay.mood.shade, 0.3)) +
      trees(stay, GROUND - size * 0.62, {
        from: x - size * 0.42,
        to: x + size * 0.42,
        count: 9,
        size: size * 0.22,
      });

/** Stone, a roof of slate and flags: a house from the time of the first trains. */
export const grandHotel: Drawing = (stay) => {
  const { mood, random, wall, accent, hotel } = stay;
  // Stars are limited to 3 to 5 floors, so a house with one star still gets 3. With 5 floors the
  // wall begins at 192, with 3 at 344.
  const floors = Math.min(5, Math.max(3, hotel.stars));
  // Both choices are odd, so one column stands almost exactly above the door at 600. Seven columns
  // make the house 656 wide from 272, nine make it 832 wide from 184.
  const columns = random.pick([7, 9]);
  const width = columns * 88 + 40;
  const left = 600 - width / 2;
  const storey = 76;
  const top = GROUND - 118 - floors * storey;
  const slate = mix('#6b7c92', mood.shade, 0.25);
  const stone = mix('#ffffff', wall, 0.4);
  const windows = grid({
    x: left + 44,
    y: top + 16,
    width: 38,
    height: 46,
    columns,
    floors,
    stepX: 88,
    stepY: storey,
  });
  // Starts one step further right than the windows and has two columns fewer, so the dormers line
  // up with the inner windows and leave the sloping ends of the roof free.
  const dormers = grid({
    x: left + 132,
    y: top - 52,
    width: 30,
    height: 34,
    columns: columns - 2,
    floors: 1,
    stepX: 88,
    stepY: 0,
  });
  const shops = grid({
    x: left + 30,
    y: GROUND - 92,
    width: 64,
    height: 92,
    columns,
    floors: 1,
    stepX: 88,
    stepY: 0,
  });
  // Measures from the middle of a shop window, which is 64 wide, to the door. The middles nearest
  // to 600 are 510, 598 and 686, at distances of 90, 2 and 86, so these three are dropped. The
  // comparison has to stay strict, or the one at exactly 90 would return beside the entrance.
  const isBesideDoor = ({ x }: { x: number }) => Math.abs(x + 32 - 600) > 90;
  // The roof comes before the dormers and the stone cornice, which covers the seam between roof
  // and wall. For the awnings, the second filter counts the shops left by the first one, not the
  // columns: with 7 columns four shops remain, and the first and third of them get an awning.
  return (
    houses(stay, GROUND, { distance: 0.3, scale: 2, to: left - 70 }) +
    houses(stay, GROUND, { distance: 0.3, scale: 2, from: left + width + 10 }) +
    mist(GROUND, 300, 0.35) +
    shaded(`M${left} ${top}H${left + width}V${GROUND}H${left}Z`, [wall, mix(wall, mood.shade, 0.16)]) +
    rect(left + width * 0.86, top, width * 0.14, GROUND - top, mood.shade, 'opacity=".12"') +
    shaded(`M${left - 8} ${top}L${left + 34} ${top - 82}H${left + width - 34}L${left + width + 8} ${top}Z`, [
      mix(slate, mood.sky[2], 0.3),
      slate,
    ]) +
    path(
      dormers
        .map(({ x, y }) => `M${x - 10} ${y}L${x + 15} ${y - 20}L${x + 40} ${y}V${y + 40}H${x - 10}Z`)
        .join(''),
      stone,
    ) +
    panes(stay, dormers) +
    rect(left - 14, top - 8, width + 28, 14, stone) +
    rect(left - 8, GROUND - 118, width + 16, 12, stone) +
    rect(left, top + storey * 2 - 6, width, 6, stone) +
    panes(stay, windows) +
    balconies(stay, windows.slice(0, columns), mix('#3a4356', mood.shade, 0.3)) +
    panes(stay, shops.filter(isBesideDoor), true) +
    shops
      .filter(isBesideDoor)
      .filter((_, index) => index % 2 === 0)
      .map(({ x }) => awning(stay, x - 6, GROUND - 100, 76))
      .join('') +
    entrance(stay, 600, GROUND, 116) +
    flags(accent, top - 82) +
    street(stay) +
    streetTree(stay, Math.max(80, left - 46), 210) +
    streetTree(stay, Math.min(1120, left + width + 46), 230)
  );
};

function flags(colour: string, y: number): string {
  return [520, 600, 680]
    .map(
      (x, index) =>
        rect(x, y - 62, 3, 62, '#e9e2d4') +
        path(`M${x + 3} ${y - 60}q12-8 24 0t24 0v24q-12 8-24 0t-24 0z`, index === 1 ? '#fff8ec' : colour),
    )
    .join('');
}

/** Narrow, among neighbours, with shutters and a café in front. */
export const townHouse: Drawing = (stay) => {
  const { mood, random, wall, accent } = stay;
  const floors = random.whole(3, 4);
  const storey = 98;
  // The 122 above the ground are for the café floor, so three upper floors put the top at 274 and
  // four at 176.
  const top = GROUND - 122 - floors * storey;
  const tiles = mix(random.pick(['#c9674a', '#b65a45', '#6b7384']), mood.shade, 0.12);
  const windows = grid({
    x: 404,
    y: top + 26,
    width: 46,
    height: 64,
    columns: 4,
    floors,
    stepX: 116,
    stepY: storey,
  });
  // Rows and columns of windows follow from the size: 400 wide gives 4 columns, and heights from
  // 340 to 500 give 2 or 3 floors. The 120 subtracted from the height keeps the windows clear of
  // the street.
  const house = (x: number, width: number, height: number, colour: string) => {
    const openings = grid({
      x: x + 34,
      y: GROUND - height + 34,
      width: 40,
      height: 58,
      columns: Math.floor((width - 30) / 92),
      floors: Math.floor((height - 120) / 100),
      stepX: 92,
      stepY: 100,
    });
    return (
      shaded(`M${x} ${GROUND - height}h${width}V${GROUND}H${x}Z`, [colour, mix(colour, mood.shade, 0.2)]) +
      polygon(
        `${x - 8},${GROUND - height} ${x + 26},${GROUND - height - 54} ${x + width - 26},${GROUND - height - 54} ${x + width + 8},${GROUND - height}`,
        mix(tiles, mood.sky[2], 0.2),
      ) +
      panes(stay, openings)
    );
  };
  // The six colours differ, so taking the first two after shuffling gives the neighbours two
  // different ones, which two separate picks would not ensure.
  const others = random.shuffled(['#f2c58e', '#e9a98a', '#bcd0c4', '#f3e2c4', '#c7b4c9', '#e8cf9c']);
  // The neighbours end at 360 and begin again at 840, flush with the hotel. The veil of sky colour
  // lies over them but is painted before the hotel, so they recede and the hotel keeps its full
  // colour. The chain of lights comes last and appears for a dark mood alone.
  return (
    house(-40, 400, random.between(360, 500), others[0]) +
    house(840, 400, random.between(340, 480), others[1]) +
    rect(0, 0, WIDTH, GROUND, mood.sky[2], 'opacity=".14"') +
    shaded(`M360 ${top}H840V${GROUND}H360Z`, [wall, mix(wall, mood.shade, 0.16)]) +
    rect(800, top, 40, GROUND - top, mood.shade, 'opacity=".12"') +
    polygon(`346,${top} 396,${top - 74} 804,${top - 74} 854,${top}`, tiles) +
    rect(346, top, 508, 9, mix(tiles, mood.shade, 0.4)) +
    rect(440, top - 112, 34, 60, mix(wall, mood.shade, 0.2)) +
    panes(stay, windows) +
    shutters(stay, windows) +
    flowerBoxes(stay, windows) +
    rect(360, GROUND - 124, 480, 8, mix('#ffffff', wall, 0.3)) +
    panes(stay, [
      { x: 384, y: GROUND - 92, width: 96, height: 66 },
      { x: 720, y: GROUND - 92, width: 96, height: 66 },
    ]) +
    awning(stay, 372, GROUND - 112, 120) +
    awning(stay, 708, GROUND - 112, 120) +
    entrance(stay, 600, GROUND, 76) +
    street(stay) +
    cafeTable(stay, 250, 728) +
    cafeTable(stay, 930, 730) +
    potPlant(stay, 400, 712, 36) +
    potPlant(stay, 806, 712, 36) +
    (mood.dark ? lightChain(accent) : '')
  );
};

function cafeTable({ mood, accent }: Stay, x: number, y: number): string {
  const iron = mix('#4c5566', mood.shade, 0.3);
  // `side` mirrors the lines of the two chairs, but a rectangle needs its left edge in both cases.
  // Hence the two starting points: the seats cover 42 to 76 on the right and -76 to -42 on the
  // left of `x`.
  return (
    stroke(`M${x} ${y}V${y - 40}M${x - 16} ${y}H${x + 16}`, iron, 4) +
    path(`M${x - 38} ${y - 42}h76v6h-76z`, '#fff8ec') +
    [-1, 1]
      .map(
        (side) =>
          stroke(`M${x + side * 44} ${y}v-28h${side * 30}v28M${x + side * 74} ${y - 28}v-38`, iron, 4) +
          rect(side === 1 ? x + 42 : x - 76, y - 32, 34, 7, accent),
      )
      .join('') +
    circle(x, y - 48, 5, '#f2b134')
  );
}

function lightChain(colour: string): string {
  // The square keeps the offset positive, so the wire hangs below 330 in three equal arcs and
  // never rises above it. Index 0 and 20 lie at 330, index 10 at 376.
  const at = (index: number) => [index * 60, 330 + Math.sin((index / 20) * Math.PI * 3) ** 2 * 46];
  return (
    stroke(`M0 330${many(21, (index) => `L${at(index).join(' ')}`)}`, '#3a3450', 2) +
    many(21, (index) => {
      // Bulbs use the same points as the wire and hang 6 below it. Every third one, starting with
      // the first, takes the tinted colour.
      const [x, y] = at(index);
      return (
        circle(x, y + 6, 16, 'url(#glow)') +
        circle(x, y + 6, 5, index % 3 ? LAMPLIGHT : mix(colour, '#ffffff', 0.5))
      );
    })
  );
}

/** Glass that mirrors the sky, over a hall with trees. */
export const cityTower: Drawing = (stay) => {
  const { mood, random, accent, wall } = stay;
  const left = random.pick([390, 430, 470]);
  const floors = 11;
  const top = 158;
  const frame = mix(mix(wall, '#ffffff', 0.4), mood.sky[2], 0.16);
  const strips = grid({
    x: left,
    y: top + 26,
    width: 250,
    height: 24,
    columns: 1,
    floors,
    stepX: 0,
    stepY: 38,
  });
  const wing = grid({
    x: left + 270,
    y: 316,
    width: 44,
    height: 34,
    columns: 4,
    floors: 6,
    stepX: 54,
    stepY: 46,
  });
  // Throws 40 times and lights a random cell of the 12 by 11 grid when the chance succeeds, about
  // 34 times in the dark and 10 by day. A cell may be hit twice; as the cells share one path with
  // one opacity, it gets no brighter. The step of 20.8 puts each light between two of the mullions
  // drawn later.
  const lit = many(40, () =>
    random.chance(mood.dark ? 0.85 : 0.25)
      ? `M${left + random.whole(0, 11) * 20.8 + 2} ${top + 26 + random.whole(0, floors - 1) * 38}h17v24h-17z`
      : '',
  );
  // Two skylines with mist between them make the distance, the taller one behind. Lights follow
  // the glass and precede the mullions, which cut them into panes. The wing has 4 columns and 6
  // floors, both even, so taking every second opening sets the balconies in straight lines and not
  // in a checkerboard. The glass hall comes after tower and wing and joins their feet.
  return (
    skyline(stay, GROUND, 420, 0.6) +
    mist(GROUND, 380, 0.6) +
    skyline(stay, GROUND, 240, 0.34) +
    shaded(`M${left - 10} ${top}h270V${GROUND}h-270z`, [frame, mix(frame, mood.shade, 0.14)]) +
    path(
      strips.map(({ x, y, width, height }) => `M${x} ${y}h${width}v${height}h${-width}z`).join(''),
      'url(#glass)',
    ) +
    path(lit, LAMPLIGHT, `opacity="${mood.dark ? 0.95 : 0.6}"`) +
    path(`M${left} ${top + 26}h90l-70 480h-20z`, '#ffffff', 'opacity=".2"') +
    stroke(
      many(11, (index) => `M${left + (index + 1) * 20.8} ${top + 20}V${top + 26 + floors * 38}`),
      frame,
      2.4,
    ) +
    rect(left + 200, top, 60, GROUND - top, mood.shade, 'opacity=".16"') +
    rect(left - 20, top - 14, 290, 16, accent) +
    rect(left + 20, top - 40, 150, 28, mix(LAMPLIGHT, frame, mood.dark ? 0 : 0.6)) +
    shaded(`M${left + 258} 292h232V${GROUND}h-232z`, [
      mix(wall, mood.sky[2], 0.1),
      mix(wall, mood.shade, 0.2),
    ]) +
    panes(stay, wing) +
    balconies(
      stay,
      wing.filter((_, index) => index % 2 === 0),
      frame,
    ) +
    rect(left + 250, 282, 248, 12, accent) +
    rect(left - 40, GROUND - 96, 560, 100, mix(LAMPLIGHT, '#7a8b9a', mood.dark ? 0.1 : 0.5)) +
    stroke(
      many(13, (index) => `M${left - 40 + index * 46} ${GROUND - 96}v96`),
      frame,
      4,
    ) +
    rect(left - 60, GROUND - 112, 600, 18, frame) +
    entrance(stay, left + 125, GROUND, 100) +
    street(stay) +
    trees(stay, GROUND - 14, { from: left + 260, to: left + 560, count: 8, size: 26 }) +
    streetTree(stay, left - 110, 240) +
    streetTree(stay, Math.min(1130, left + 600), 200)
  );
};
