/** How much of its speed a released drag still travels, in seconds. */
const PROJECTION_FACTOR = 0.3;

type DragEvent = {
  translationX: number;
  translationY: number;
  velocityX: number;
  velocityY: number;
};

const project = (translation: number, velocity: number) => {
  'worklet';
  return translation + PROJECTION_FACTOR * velocity;
};

/** Whether a drag that begins is meant to move the picture up or down, and not to turn the page. */
export function isVerticalDrag({ translationX, translationY, velocityX, velocityY }: DragEvent): boolean {
  'worklet';
  return Math.abs(project(translationX, velocityX)) < Math.abs(project(translationY, velocityY));
}

/** Only a drag that would end below the middle of the screen closes the viewer. */
export function isClosingDrag(
  { translationY, velocityY }: Pick<DragEvent, 'translationY' | 'velocityY'>,
  screenHeight: number,
): boolean {
  'worklet';
  return project(translationY, velocityY) > screenHeight / 2;
}

/** How many pages a sideways drag turns: one forwards, one backwards or none. */
export function getTurnedPages(
  { translationX, velocityX }: Pick<DragEvent, 'translationX' | 'velocityX'>,
  pageWidth: number,
): -1 | 0 | 1 {
  'worklet';
  const projected = project(translationX, velocityX);
  if (Math.abs(projected) < pageWidth / 2) {
    return 0;
  }
  return projected < 0 ? 1 : -1;
}
