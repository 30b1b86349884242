import { Color } from '../../tokens/color';
import { type IconShape, iconShapes } from './iconShapes';
import type { IconDrawing } from './icons';

const TINT_OPACITY = 0.24;

/** One path of an icon, on a square of 24 by 24. */
export type IconPath = {
  d: string;
  fill?: string;
  fillOpacity?: number;
  stroke: string;
  strokeWidth: number;
  place?: { x: number; y: number; scale: number };
};

export function getIconPaths(
  { shape, look, companion }: IconDrawing,
  tint: string,
  size: number,
): readonly IconPath[] {
  const line = { stroke: tint, strokeWidth: getStrokeWidth(size) };
  if (look === 'badge') {
    const [outer, ...inner] = iconShapes[shape];
    const badge = { ...line, d: outer, fill: tint };
    return inner.length > 0 ? [badge, { ...line, d: inner.join(''), stroke: Color.gray0 }] : [badge];
  }
  if (look === 'duo' && companion) {
    return [
      { ...line, d: joinPaths(shape), fill: tint, place: { x: 9.5, y: -0.5, scale: 0.6 } },
      { stroke: tint, strokeWidth: 2.6, d: joinPaths(companion), place: { x: 0, y: 8.5, scale: 0.66 } },
    ];
  }
  const isFilled = look === 'solid' || look === 'tinted';
  return [
    {
      ...line,
      d: joinPaths(shape),
      fill: isFilled ? tint : undefined,
      fillOpacity: look === 'tinted' ? TINT_OPACITY : 1,
    },
  ];
}

/** Small icons need heavier lines to stay readable, large ones lighter lines to stay calm. */
function getStrokeWidth(size: number): number {
  if (size >= 32) {
    return 1.5;
  }
  return size >= 24 ? 1.75 : 2;
}

const joinPaths = (shape: IconShape) => iconShapes[shape].join('');
