import { Circle, Path } from 'react-native-svg';
import { d, dot, glint, many, scatter } from '../forms';
import { Glow, Shaded } from '../shading';

const HORIZON = 148;

/** Houses side by side, each as high as `tallest` allows. */
const skyline = (seed: number, width: number, tallest: number) =>
  many(Math.ceil(310 / width), (index) => {
    const height = tallest * (0.45 + scatter(index, seed) * 0.55);
    const spire = scatter(index, seed + 1) > 0.7 ? d`v-10h2v10` : '';
    return (
      d`M${index * width - 4} ${HORIZON}v${-height}h${width * 0.4}` +
      spire +
      d`H${(index + 1) * width - 5}V${HORIZON}z`
    );
  });
const far = skyline(1, 17, 78);
const middle = skyline(4, 23, 60);
const windows = many(150, (index) => {
  const [x, y] = [
    Math.floor(scatter(index) * 60) * 5 + 1,
    HORIZON - 6 - Math.floor(scatter(index, 1) * 5) * 6,
  ];
  return d`M${x} ${y}h2.2v3h-2.2z`;
});
const trees = many(30, (index) =>
  dot(index * 10.5, HORIZON - 1 - scatter(index) * 3, 4 + scatter(index, 1) * 4),
);
const glitter = many(40, (index) => {
  const depth = index / 40;
  return glint(
    206 + (scatter(index) - 0.5) * (30 + depth * 110),
    156 + depth * 42,
    6 + scatter(index, 1) * 26,
    1 + depth,
  );
});

export function City() {
  return (
    <>
      <Shaded d="M0 0h300v150H0z" colours={['#86b6e3', '#cfdcec', '#ffe2c0', '#ffc797']} />
      <Glow x={206} y={104} radius={110} colour="#fff2cf" />
      <Shaded
        d="M20 44c2-6 9-8 15-6c4-9 18-10 24-2c8-5 18-2 20 4c7-1 12 1 14 4z"
        colours={['#ffffff']}
        fades
      />
      <Shaded d={far} colours={['#bcb4cf', '#f3cdb6']} />
      <Shaded d={middle} colours={['#8d8fb8', '#d0a9ab']} />
      <Path d={windows} fill="#ffe7b8" opacity={0.8} />
      <ClockTower />
      <Path d={trees} fill="#4c7a70" />
      <Path d="M0 148h300v7H0z" fill="#c7a39a" />
      <Shaded d="M0 154h300v46H0z" colours={['#f6c9a0', '#8aa9c4', '#4b7da8']} />
      <Path d={glitter} fill="#fff6dc" opacity={0.8} />
    </>
  );
}

function ClockTower() {
  return (
    <>
      <Path d="M40 148v-34h66v34z" fill="#c98f6f" />
      <Path d="M44 114l5-10l5 10l6-10l5 10l6-10l5 10l6-10l5 10l6-10l5 10z" fill="#8b6374" />
      <Path
        d="M46 121h3v9h-3zM55 121h3v9h-3zM64 121h3v9h-3zM73 121h3v9h-3zM82 121h3v9h-3zM46 135h3v9h-3zM55 135h3v9h-3zM64 135h3v9h-3zM73 135h3v9h-3zM82 135h3v9h-3z"
        fill="#ffe7b8"
      />
      <Path d="M104 148V62h22v86z" fill="#e0a67e" />
      <Path d="M104 148V62h8v86z" fill="#a97372" />
      <Path d="M101 62h28v-4h-3V46h-22v12h-3z" fill="#c98f6f" />
      <Path d="M102 46h26l-9-13l-4-17l-4 17z" fill="#6d5673" />
      <Circle cx={115} cy={73} r={8} fill="#fff6e0" />
      <Path d="M115 68v5l4 2" fill="none" stroke="#6d5673" strokeWidth={1.6} strokeLinecap="round" />
      <Path d="M109 90h3v44h-3zM118 90h3v44h-3z" fill="#c58a6c" />
    </>
  );
}
