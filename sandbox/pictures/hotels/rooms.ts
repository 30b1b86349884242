/*
 * Composes the rooms of a hotel from the shared furniture and some shapes of their own. Each
 * drawing starts with the wall, then adds floor and window, and ends with what stands nearest,
 * because later strings cover earlier ones. Positions are fixed numbers tuned to each other, so
 * moving a bed or a window usually means moving its neighbours too. Random draws vary details such
 * as the picture on the wall, the tiles and the books.
 */
import { dot, leaf, many } from '../../../src/ui/components/illustrations/forms';
import { circle, ellipse, group, mix, path, rect, SHEET, shaded, stroke } from '../svg';
import { armchair, bed, curtain, floor, lamp, plant, sunbeam, wallpaper, window } from './furniture';
import type { Drawing } from './stay';

const { width: WIDTH } = SHEET;

export const bedroom: Drawing = (stay) => {
  const { random, accent } = stay;
  // Both variants hang centred above the bed, whose middle is at 816: one landscape from 690 to
  // 940, or three leaves in frames from 664 to 964. The headboard begins at 330, and the lowest
  // frame ends at 262, so nothing is cut off.
  const picture = random.chance(0.5)
    ? rect(690, 112, 250, 150, '#fffaf2') +
      shaded('M704 126H926V248H704Z', [mix(accent, '#ffffff', 0.6), '#ffe9c8']) +
      path('M704 248V206Q760 170 800 204T926 190V248Z', mix(accent, '#ffffff', 0.1)) +
      circle(866, 164, 16, '#f6b93c')
    : [0, 1, 2]
        .map(
          (index) =>
            rect(664 + index * 106, 130, 88, 116, '#fffaf2') +
            path(leaf(708 + index * 106, 232, 84, 74 + index * 16, 18), mix(accent, '#ffffff', 0.2)),
        )
        .join('');
  // The curtains overlap the window frame on both sides and follow the rod, whose lower edge they
  // touch. The sunbeam comes before rug and bed, which would otherwise be tinted by it. The
  // headboard spans 572 to 1060, right between the two bedside tables, so another bed width needs
  // other lamp positions.
  return (
    wallpaper(stay, 600) +
    floor(stay, 600) +
    window(stay, 110, 110, 300, 380) +
    rect(40, 78, 440, 9, '#7c5f4a') +
    curtain(stay, 40, 86, 520, 1) +
    curtain(stay, 480, 86, 520, -1) +
    sunbeam(stay, 150, 604, 240) +
    picture +
    lamp(stay, 530, 520) +
    lamp(stay, 1104, 520) +
    ellipse(816, 720, 470, 50, mix(accent, '#fff4e4', 0.78)) +
    bed(stay, 816, 500, 440) +
    plant(stay, 74, 690, 120)
  );
};

/** The bed stands before a wall of glass. */
export const suite: Drawing = (stay) => {
  const { accent } = stay;
  // The wallpaper goes down to 640, but the floor begins at 620 and covers the rest, so no gap can
  // show. The bed is painted after the window, because its headboard rises to 382 and stands in
  // front of the glass, which ends at 540.
  return (
    wallpaper(stay, 640) +
    window(stay, 120, 70, 960, 470, 3) +
    floor(stay, 620) +
    rect(40, 40, 1120, 10, '#7c5f4a') +
    curtain(stay, 40, 48, 570, 1) +
    curtain(stay, 1160, 48, 570, -1) +
    ellipse(600, 746, 520, 46, mix(accent, '#fff4e4', 0.78)) +
    lamp(stay, 286, 566) +
    lamp(stay, 914, 566) +
    bed(stay, 600, 552, 470) +
    armchair(stay, 1070, 740) +
    plant(stay, 96, 730, 140)
  );
};

export const bathroom: Drawing = (stay) => {
  const { random, accent, wall, wood } = stay;
  const tile = mix(accent, '#ffffff', 0.72);
  // Lays 9 rows of 19 tiles, of which `share` is the chance for each to be drawn. A tile is 63
  // wide on a step of 66, so 3 units of the paler wall remain as joints, and odd rows are shifted
  // by 33. Index 20 is column 1 in row 1 and starts at 79, 66.
  const tiles = (share: number) =>
    many(19 * 9, (index) =>
      random.chance(share)
        ? `M${(index % 19) * 66 - 20 + (Math.floor(index / 19) % 2) * 33} ${Math.floor(index / 19) * 66}h63v63h-63z`
        : '',
    );
  // The second pass of tiles uses the same grid as the first, so its stronger colour falls exactly
  // on tiles already there. At the bath the order is tub, foam, rim: the foam sits at 476 to 494,
  // and the rim from 490 on covers its lower edge. The towel follows the rim it hangs over.
  return (
    rect(0, 0, WIDTH, 600, mix(tile, '#ffffff', 0.55)) +
    path(tiles(1), tile) +
    path(tiles(0.22), mix(tile, accent, 0.16)) +
    shaded('M0 594H1200V800H0Z', [mix(wall, '#ffffff', 0.5), mix(wall, '#6b5a5c', 0.14)]) +
    window(stay, 660, 90, 430, 300, 1) +
    sunbeam(stay, 640, 600, 330) +
    circle(290, 226, 190, 'url(#glow)', 'opacity=".5"') +
    circle(290, 226, 128, mix(wood, '#ffffff', 0.1)) +
    shaded(dot(290, 226, 116), ['#eef7fa', '#b9d3de']) +
    path('M206 300L350 142L382 170L238 330Z', '#ffffff', 'opacity=".5"') +
    shaded('M110 452H470V620H110Z', [mix(wood, '#ffffff', 0.16), mix(wood, '#4a3038', 0.14)]) +
    stroke('M290 468V606M270 530v26M310 530v26', mix(wood, '#4a3038', 0.4), 4) +
    rect(94, 432, 392, 22, '#ffffff') +
    shaded('M210 432Q206 388 190 382H390Q374 388 370 432Z', ['#ffffff', '#dfe5ea']) +
    stroke('M290 384V352Q290 340 314 344', '#b98f4e', 9, 'stroke-linecap="round"') +
    path('M410 432v-40h22v40zM414 392v-14h14v14z', accent) +
    ellipse(860, 708, 270, 20, '#3a2c38', 'opacity=".16"') +
    shaded('M596 500H1124Q1120 660 1040 700H680Q600 660 596 500Z', ['#ffffff', '#d5dce4']) +
    path(
      many(15, (index) => dot(660 + index * 28, 494 - random.next() * 18, random.between(14, 30))),
      '#ffffff',
      'opacity=".95"',
    ) +
    rect(582, 490, 556, 22, '#ffffff', 'rx="11"') +
    stroke('M1060 490V420Q1060 396 1032 402', '#b98f4e', 9, 'stroke-linecap="round"') +
    shaded('M640 492h86v104h-86z', [accent, mix(accent, '#2b2438', 0.16)]) +
    rect(640, 574, 86, 8, '#ffffff', 'opacity=".7"') +
    plant(stay, 540, 706, 120)
  );
};

/** A sofa, a fire and somebody at the desk. */
export const lobby: Drawing = (stay) => {
  const { wood, accent, random } = stay;
  const cloth = mix(accent, '#f1e2d0', 0.24);
  // The cords end at 90, where the globes begin, since 124 less 34 is 90. Shelves come before the
  // desk and flowers before their vase, each hidden below by what follows. The cushions turn by
  // -8, 0 and 8 degrees, each around a point at its own `x`, so they lean differently without
  // leaving their places on the sofa.
  return (
    wallpaper(stay, 600) +
    floor(stay, 600) +
    window(stay, 760, 110, 360, 380, 2) +
    sunbeam(stay, 800, 604, 300) +
    shaded('M90 250H470V600H90Z', [mix(wood, '#4a3038', 0.1), mix(wood, '#4a3038', 0.3)]) +
    many(
      3,
      (shelf) =>
        rect(108, 340 + shelf * 88, 344, 8, mix(wood, '#ffffff', 0.3)) +
        many(9, (index) =>
          rect(
            118 + index * 37,
            340 + shelf * 88 - 34 - random.next() * 26,
            22,
            62,
            mix(random.pick([accent, '#e3c08c', '#8fa6a0', '#c9775a']), '#ffffff', 0.14),
          ),
        ),
    ) +
    [340, 600]
      .map(
        (x) =>
          rect(x - 2, 0, 4, 90, '#5b4a44') +
          circle(x, 130, 170, 'url(#glow)', 'opacity=".7"') +
          path(dot(x, 124, 34), '#fff3d2'),
      )
      .join('') +
    shaded('M60 470H520V640H60Z', [mix(wood, '#ffffff', 0.16), mix(wood, '#4a3038', 0.16)]) +
    rect(44, 456, 492, 20, '#fbf5ea') +
    path('M150 456v-20h60v20zM400 456a22 18 0 0 1 44 0z', '#c69a4a') +
    path(
      many(9, (index) =>
        dot(300 + (index % 5) * 12 - 24, 404 - Math.floor(index / 5) * 16 + (index % 2) * 8, 12),
      ),
      '#f08ba8',
    ) +
    path('M286 456l-8-44h40l-8 44z', '#dfe9ee') +
    ellipse(820, 744, 400, 40, mix(accent, '#fff4e4', 0.76)) +
    shaded('M620 640V556q0-36 38-36H982q38 0 38 36V640Z', [mix(cloth, '#ffffff', 0.14), cloth]) +
    shaded('M588 610q0-26 26-26t26 26v30H1000v-30q0-26 26-26t26 26v86H588Z', [
      cloth,
      mix(cloth, '#2b2438', 0.2),
    ]) +
    [680, 800, 910]
      .map((x, index) =>
        group(
          `rotate(${index * 8 - 8} ${x} 610)`,
          rect(x, 576, 62, 58, index === 1 ? '#fff4e0' : mix(accent, '#f6b93c', 0.5), 'rx="12"'),
        ),
      )
      .join('') +
    stroke('M612 696v22M1028 696v22', mix(wood, '#2b2030', 0.3), 9) +
    shaded('M700 730H940L926 750H714Z', [mix(wood, '#ffffff', 0.2), wood]) +
    plant(stay, 1130, 720, 170)
  );
};
