import type { Random } from '../world/random';

/** Every picture is drawn on this sheet and then cut to the size that was asked for. */
export const SHEET = { width: 1200, height: 800 } as const;

export function rect(x: number, y: number, width: number, height: number, fill: string, more = ''): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
}

export function circle(x: number, y: number, radius: number, fill: string, more = ''): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
}

export function ellipse(x: number, y: number, rx: number, ry: number, fill: string, more = ''): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
}

/** The points as SVG writes them: "0,0 10,0 10,20". */
export function polygon(points: string, fill: string, more = ''): string {
  return `<polygon points="${points}" fill="${fill}" ${more}/>`;
}

export function path(d: string, fill: string, more = ''): string {
  return `<path d="${d}" fill="${fill}" ${more}/>`;
}

export function stroke(d: string, colour: string, width: number, more = ''): string {
  return `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" ${more}/>`;
}

export function group(transform: string, ...content: string[]): string {
  return `<g transform="${transform}">${content.join('')}</g>`;
}

/** From top to bottom; the stops are spread evenly. */
export function gradient(id: string, colours: readonly string[]): string {
  const stops = colours.map(
    (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
  );
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>`;
}

/** Light that fades all around. */
export function glow(id: string, colour: string): string {
  const stops = [
    [0, 0.95],
    [0.2, 0.6],
    [0.5, 0.2],
    [1, 0],
  ].map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`);
  return `<radialGradient id="${id}">${stops.join('')}</radialGradient>`;
}

/** From nothing at one end to the colour at the other. */
export function fade(id: string, colour: string, end: 'top' | 'foot'): string {
  const [top, foot] = end === 'top' ? [0.95, 0] : [0, 1];
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colour}" stop-opacity="${top}"/><stop offset="1" stop-color="${colour}" stop-opacity="${foot}"/></linearGradient>`;
}

/** A path in colours that run from its top to its foot. */
export function shaded(d: string, colours: readonly string[], more = ''): string {
  const id = colours.join('').replaceAll('#', '-');
  return gradient(id, colours) + path(d, `url(#${id})`, more);
}

/** Between two colours written as "#rrggbb". */
export function mix(from: string, to: string, share: number): string {
  const channel = (colour: string, index: number) =>
    Number.parseInt(colour.slice(1 + index * 2, 3 + index * 2), 16);
  const mixed = [0, 1, 2].map((index) => {
    const value = channel(from, index) + (channel(to, index) - channel(from, index)) * share;
    return Math.round(value).toString(16).padStart(2, '0');
  });
  return `#${mixed.join('')}`;
}

/** A soft line of hills from the left edge to the right one, filled down to `bottom`. */
export function hills(
  random: Random,
  y: number,
  height: number,
  steps: number,
  bottom: number,
  fill: string,
): string {
  const width = SHEET.width / steps;
  let d = `M0 ${bottom} L0 ${y - random.between(0, height)}`;
  for (let step = 1; step <= steps; step += 1) {
    const x = step * width;
    d += ` S${x - width / 2} ${y - random.between(0, height)} ${x} ${y - random.between(0, height)}`;
  }
  return path(`${d} L${SHEET.width} ${bottom} Z`, fill);
}

export interface Size {
  width: number;
  height: number;
}

/** A whole picture; another shape than the sheet's cuts what is outside, as a photo is cropped. */
export function picture(definitions: string, content: string, size: Size, sheet: Size = SHEET): string {
  const drawing = `<defs>${definitions}</defs>${content}`.replace(/(\.\d\d)\d+/g, '$1');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${sheet.width} ${sheet.height}" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`;
}
