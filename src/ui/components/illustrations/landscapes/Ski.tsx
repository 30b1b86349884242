import { Path } from 'react-native-svg';
import { d, many, scatter } from '../forms';
import { Glow, Shaded } from '../shading';

const pine = (x: number, y: number, size: number) =>
  many(4, (tier) => {
    const half = size * (0.27 - tier * 0.055);
    const foot = y - tier * size * 0.21;
    return d`M${x - half} ${foot}L${x} ${foot - size * 0.37}L${x + half} ${foot}q${-half} ${size * 0.07} ${-2 * half} 0`;
  });
/** Snow lies on the side of the light. */
const snowOnPine = (x: number, y: number, size: number) =>
  many(4, (tier) => {
    const half = size * (0.27 - tier * 0.055);
    const foot = y - tier * size * 0.21;
    return d`M${x - half} ${foot}L${x} ${foot - size * 0.37}q${-half * 0.1} ${size * 0.24} ${-half} ${size * 0.37}`;
  });

const grove = [
  [18, 176, 62],
  [42, 186, 78],
  [70, 180, 46],
  [262, 180, 64],
  [286, 188, 84],
  [238, 174, 40],
] as const;
const forest = many(34, (index) =>
  pine(
    index * 9 + scatter(index) * 6,
    146 + scatter(index, 1) * 6 - Math.sin(index / 5) * 5,
    13 + scatter(index, 2) * 8,
  ),
);

export function Ski() {
  return (
    <>
      <Shaded d="M0 0h300v150H0z" colours={['#4f93d8', '#a8d2f2', '#fbe6dc']} />
      <Glow x={60} y={40} radius={110} colour="#fff3dc" />
      <Shaded
        d="M0 150V96l26-18l20 12l30-34l24 26l22-12l36 34l30-22l28 24l34-30l50 40v34z"
        colours={['#a9c3e6', '#dfe4f0']}
      />
      <Shaded d="M60 152l38-44l14 6l52-82l26 34l14-8l56 66l40 28z" colours={['#6f92c4', '#a7bfdf']} />
      <Path d="M164 32l-52 82l-14-6l-38 44h60l20-34l12 8l10-40l8 12z" fill="#fdf3ee" />
      <Path d="M164 32l26 34l14-8l14 18l-14-4l-10 10l-12-12l-8 8z" fill="#e3ecf8" />
      <Path d={forest} fill="#3f6e8d" />
      <Shaded d="M0 154c50-14 90-14 140-4s110 4 160-8v58H0z" colours={['#ffffff', '#dbe8f7']} />
      <Path d="M300 146c-60 26-120 12-170 26c-30 8-40 18-46 28h216z" fill="#c5d9f0" opacity={0.7} />
      <Path
        d="M206 200c-10-14-50-14-40-24s50-8 42-20M214 200c-10-16-50-16-40-25s46-8 41-19"
        fill="none"
        stroke="#9fbde0"
        strokeWidth={1.6}
      />
      <Chalet />
      <Path d={grove.map(([x, y, size]) => pine(x, y, size)).join('')} fill="#1f5468" />
      <Path d={grove.map(([x, y, size]) => snowOnPine(x, y, size)).join('')} fill="#f4f9ff" opacity={0.9} />
    </>
  );
}

function Chalet() {
  return (
    <>
      <Path d="M102 148h46v24h-46z" fill="#8a5a44" />
      <Path d="M98 150l27-22l27 22z" fill="#6f4537" />
      <Path d="M108 154h8v8h-8zM121 154h8v18h-8zM134 154h8v8h-8zM121 139h8v7h-8z" fill="#ffd27d" />
      <Path d="M92 152l33-28l33 28l-4 2l-29-22l-29 22z" fill="#ffffff" />
    </>
  );
}
