// Writes src/ui/components/icons/iconShapes.ts: the drawings that icons.ts names, taken from the open icon set
// lucide. The package as a whole would add a megabyte to the bundle. Run it after naming a new shape in icons.ts.
import { readFileSync, writeFileSync } from 'node:fs';

const folder = new URL('../src/ui/components/icons/', import.meta.url);
const iconSet = new URL('../node_modules/lucide-react-native/dist/esm/icons/', import.meta.url);

const toPath = {
  path: ({ d }) => startAbsolute(d),
  circle: ({ cx, cy, r }) => ellipse(cx, cy, r, r),
  ellipse: ({ cx, cy, rx, ry }) => ellipse(cx, cy, rx, ry),
  line: ({ x1, y1, x2, y2 }) => `M${x1} ${y1}L${x2} ${y2}`,
  polyline: ({ points }) => `M${points}`,
  polygon: ({ points }) => `M${points}Z`,
  rect: ({ x = 0, y = 0, width, height, rx, ry }) => {
    const [left, top, w, h] = [x, y, width, height].map(Number);
    const radiusX = Number(rx ?? ry ?? 0);
    const radiusY = Number(ry ?? rx ?? 0);
    const corner = (dx, dy) => (radiusX ? `a${radiusX} ${radiusY} 0 0 1 ${dx} ${dy}` : '');
    return [
      `M${left + radiusX} ${top}h${w - 2 * radiusX}${corner(radiusX, radiusY)}`,
      `v${h - 2 * radiusY}${corner(-radiusX, radiusY)}`,
      `h${2 * radiusX - w}${corner(-radiusX, -radiusY)}`,
      `v${2 * radiusY - h}${corner(radiusX, -radiusY)}z`,
    ].join('');
  },
};

// The paths of a shape are joined, so none may start from where the one before it ended.
function startAbsolute(d) {
  const [start, x, y] = /^m\s*(-?(?:\d+\.?\d*|\.\d+))[ ,]*(-?(?:\d+\.?\d*|\.\d+))[ ,]*/i.exec(d);
  const rest = d.slice(start.length);
  return `M${x} ${y}${/^[a-z]/i.test(rest) || !rest ? '' : d[0] === 'm' ? 'l' : 'L'}${rest}`;
}

function ellipse(cx, cy, rx, ry) {
  return `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
}

const registry = readFileSync(new URL('icons.ts', folder), 'utf8');
const calls = registry.matchAll(/\b(?:outline|solid|tinted|badge|duo)\(([^)]*)\)/g);
const names = new Set(
  [...calls].flatMap(([, args]) => [...args.matchAll(/'([a-z0-9-]+)'/g)].map(([, name]) => name)),
);

// The modules of the set import React Native, which Node can't load: take the data out of their text.
function readNodes(name) {
  const source = readFileSync(new URL(`${name}.mjs`, iconSet), 'utf8');
  const [, renamed] = /^export .* from '\.\/(.+)\.mjs'/.exec(source) ?? [];
  if (renamed) {
    return readNodes(renamed);
  }
  const [, data] = /const __iconData = (\{.*?\n\});/s.exec(source);
  return new Function(`return ${data}`)().node;
}

const lines = [...names].sort().map((name) => {
  const paths = readNodes(name).map(([tag, attributes]) => `'${toPath[tag](attributes)}'`);
  return `  '${name}': [${paths.join(', ')}],`;
});

writeFileSync(
  new URL('iconShapes.ts', folder),
  `// Written by scripts/draw-icons.mjs from the icon set lucide (ISC licence, https://lucide.dev/license).
// Each shape is a list of SVG paths on a square of 24 by 24.
// biome-ignore-all format: one shape per line
export const iconShapes = {
${lines.join('\n')}
} as const satisfies Record<string, readonly string[]>;

export type IconShape = keyof typeof iconShapes;
`,
);
console.log(`${names.size} shapes`);
