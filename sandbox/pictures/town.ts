import { many } from '../../src/ui/components/illustrations/forms';
import { landmarks, stones } from './landmarks';
import { atDistance } from './moods';
import type { Scene } from './nature';
import { group, mix, path, polygon, rect, SHEET } from './svg';

const { width } = SHEET;
export const LAMPLIGHT = '#ffd88a';

export function monument(
  { mood, random, landmark }: Scene,
  x: number,
  y: number,
  scale: number,
  distance = 0.2,
): string {
  if (!landmark) {
    return '';
  }
  // Two places that are known by the same kind of landmark built it of other stone.
  const stone = mix(stones[landmark], random.pick(['#fff1d6', '#b9826a', '#8fa9c0', stones[landmark]]), 0.24);
  const sunlit = mix(stone, mood.sun, 0.12);
  const ink = {
    lit: atDistance(mood, distance, sunlit),
    shaded: atDistance(mood, distance, mix(stone, mood.shade, 0.36)),
    light: mood.dark ? LAMPLIGHT : atDistance(mood, distance, mix(stone, mood.shade, 0.62)),
  };
  return group(`translate(${x} ${y}) scale(${scale})`, landmarks[landmark](ink));
}

const facades = ['#c3cfdd', '#d8cfc6', '#a9bccf', '#e2d6c8', '#b9c0d2', '#cbb8ae'];

/** Towers and blocks, one side in the sun. */
export function skyline({ mood, random }: Scene, y: number, tallest: number, distance: number): string {
  const light = mood.dark ? LAMPLIGHT : mix(mood.sky[2], '#ffffff', 0.4);
  let blocks = '';
  let panes = '';
  for (let x = -20; x < width; ) {
    const w = random.between(48, 104);
    const h = random.between(0.35, 1) * tallest;
    const wall = atDistance(mood, distance, random.pick(facades));
    const top = y - h;
    blocks +=
      rect(x, top, w, h + 40, wall) + rect(x + w * 0.66, top, w * 0.34, h + 40, mood.shade, 'opacity=".13"');
    if (random.chance(0.4)) {
      blocks += rect(x + w * 0.2, top - 22, w * 0.5, 24, wall);
    }
    if (random.chance(0.22)) {
      blocks += path(`M${x + w * 0.44} ${top}L${x + w * 0.46} ${top - 64}L${x + w * 0.48} ${top}Z`, wall);
    }
    if (distance < 0.6) {
      const [columns, floors] = [Math.floor((w - 10) / 14), Math.floor((h - 12) / 19)];
      panes += many(columns * floors, (index) =>
        random.chance(mood.dark ? 0.45 : 0.8)
          ? `M${(x + 8 + (index % columns) * 14).toFixed(1)} ${(top + 12 + Math.floor(index / columns) * 19).toFixed(1)}h7v10h-7z`
          : '',
      );
    }
    x += w + random.between(-6, 12);
  }
  return blocks + path(panes, light, `opacity="${(mood.dark ? 0.85 : 0.5) * (1 - distance * 0.6)}"`);
}

const plaster = ['#f6d08f', '#efab7c', '#fbe8c4', '#e78f74', '#f8dcae', '#dfc2a8', '#f0bd97', '#f7f0e2'];
const bricks = ['#c8604a', '#e3ac67', '#58798c', '#a94a45', '#e4d3b0', '#7a9c80', '#d97f52', '#8f6459'];

interface Row {
  distance: number;
  scale: number;
  /** Stepped gables in place of tiled roofs. */
  gables?: boolean;
  from?: number;
  to?: number;
}

/** A row of houses, wall by wall. */
export function houses({ mood, random }: Scene, y: number, row: Row): string {
  const { distance, scale, gables = false, from = -30, to = width } = row;
  let walls = '';
  let panes = '';
  let litPanes = '';
  for (let x = from; x < to; ) {
    const w = random.between(62, 104) * scale;
    const h = random.between(90, 170) * scale;
    const top = y - h;
    const wall = atDistance(mood, distance, random.pick(gables ? bricks : plaster));
    const tiles = atDistance(
      mood,
      distance,
      gables ? '#6d463e' : random.pick(['#cf6a48', '#bd5a40', '#d97c54']),
    );
    walls +=
      rect(x, top, w, h + 30, wall) + rect(x + w * 0.7, top, w * 0.3, h + 30, mood.shade, 'opacity=".16"');
    walls += gables
      ? path(steppedGable(x, top, w, scale), wall)
      : polygon(
          `${x - 5 * scale},${top} ${x + w * 0.12},${top - 30 * scale} ${x + w * 0.88},${top - 30 * scale} ${x + w + 5 * scale},${top}`,
          tiles,
        ) + rect(x - 3 * scale, top, w + 6 * scale, 5 * scale, mood.shade, 'opacity=".22"');
    const columns = gables ? 3 : 2;
    for (let floor = 18 * scale; floor < h - 22 * scale; floor += 36 * scale) {
      for (let column = 0; column < columns; column += 1) {
        const pane = `M${x + (w * (column + 0.62)) / (columns + 0.4)} ${top + floor}h${11 * scale}v${20 * scale}h${-11 * scale}z`;
        if (mood.dark && random.chance(0.6)) {
          litPanes += pane;
        } else {
          panes += pane;
        }
      }
    }
    x += w;
  }
  return walls + path(panes, atDistance(mood, distance, '#5b6480')) + path(litPanes, LAMPLIGHT);
}

function steppedGable(x: number, y: number, w: number, scale: number): string {
  const step = w * 0.17;
  const rise = 17 * scale;
  return `M${x} ${y}v${-rise * 0.4}h${step}v${-rise}h${step}v${-rise}h${w - 4 * step}v${rise}h${step}v${rise}h${step}v${rise * 0.4}Z`;
}
