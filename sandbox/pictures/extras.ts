/*
 * Draws a car and two marks from fixed shapes and offers them in a table, each with its natural
 * size. The natural sizes keep the proportions of the sheets they are drawn on: 480 by 280 is
 * twice the car's 240 by 140.
 */
import { circle, path, picture, rect, type Size } from './svg';

const CAR = { width: 240, height: 140 };
const MARK = { width: 100, height: 100 };

/**
 * Centred on y 104, the lower edge of the body, the tyre reaches down to 121 and so stands in the
 * shadow between 118 and 124.
 */
const wheel = (x: number) => circle(x, 104, 17, '#2b3038') + circle(x, 104, 8, '#c6ccd4');

function drawCar(size: Size): string {
  const body =
    'M18 100 Q14 78 34 72 L64 66 Q84 40 112 40 H148 Q170 40 186 66 Q214 70 220 84 Q224 94 218 104 H22 Q18 104 18 100 Z';
  return picture(
    '',
    rect(20, 118, 204, 6, '#0000001a', 'rx="3"') +
      path(body, '#2f78c4') +
      path('M76 66 Q92 48 112 48 H124 V66 Z M132 48 H148 Q162 48 174 66 H132 Z', '#dcebf8') +
      rect(136, 74, 16, 4, '#1d5592', 'rx="2"') +
      rect(206, 78, 12, 8, '#ffe08a', 'rx="4"') +
      wheel(62) +
      wheel(180),
    size,
    CAR,
  );
}

function drawRentalMark(size: Size): string {
  return picture(
    '',
    rect(0, 0, 100, 100, '#12805c', 'rx="22"') +
      circle(50, 50, 28, '#ffffff') +
      circle(50, 50, 17, '#12805c') +
      circle(50, 50, 6, '#ffffff'),
    size,
    MARK,
  );
}

/**
 * The even-odd rule turns the second outline of the letter, from x 46 to 61, into a hole.
 */
function drawParkingMark(size: Size): string {
  return picture(
    '',
    rect(0, 0, 100, 100, '#0d3b66', 'rx="22"') +
      path(
        'M34 22 H54 A17 17 0 0 1 54 60 H46 V78 H34 Z M46 33 V49 H53 A8 8 0 0 0 53 33 Z',
        '#ffffff',
        'fill-rule="evenodd"',
      ),
    size,
    MARK,
  );
}

/** What is bought beside flights and hotels, and the marks of those who sell it. */
export const extras: Readonly<Record<string, { natural: Size; draw: (size: Size) => string }>> = {
  car: { natural: { width: 480, height: 280 }, draw: drawCar },
  'car-rental': { natural: { width: 128, height: 128 }, draw: drawRentalMark },
  parking: { natural: { width: 128, height: 128 }, draw: drawParkingMark },
};
