import { Circle, Path } from 'react-native-svg';
import { fronds, glint, many, scatter } from '../forms';
import { Glow, Shaded } from '../shading';

const glitter = many(34, (index) => {
  const depth = index / 34;
  return glint(
    150 + (scatter(index) - 0.5) * (26 + depth * 90),
    117 + depth ** 1.3 * 62,
    5 + scatter(index, 1) * 34 * (0.3 + depth),
    0.8 + depth * 1.6,
  );
});

export function Exotic() {
  return (
    <>
      <Shaded d="M0 0h300v116H0z" colours={['#5a4b96', '#c8668f', '#ff9a6b', '#ffd28a']} />
      <Glow x={150} y={96} radius={120} colour="#ffe9a8" />
      <Circle cx={150} cy={98} r={22} fill="#fff3cd" />
      <Shaded
        d="M0 40c30-6 52-2 80-6c20 2 40 0 56 5c-40 7-100 8-136 1zM190 58c26-6 70-8 110-4v8c-40 3-80 3-110-4z"
        colours={['#ffd0b0', '#e88a94']}
        opacity={0.6}
      />
      <Shaded
        d="M0 116V88c20-4 26-16 42-18c14 4 22 18 36 22c12 4 20 16 40 24z"
        colours={['#9a5b93', '#d9807f']}
      />
      <Shaded d="M300 116V76c-16 0-22 12-34 16c-16 2-20 14-58 24z" colours={['#7c4f91', '#c97482']} />
      <Shaded d="M0 115h300v85H0z" colours={['#ffb67c', '#d1698c', '#5b428c', '#33306d']} />
      <Path d={glitter} fill="#fff0c0" opacity={0.85} />
      <Bungalow />
      <Path d="M0 200v-20c40-14 84-14 122 2c40 6 70 4 96 0c30-10 56-12 82-10v28z" fill="#22214e" />
      <Path
        d="M40 200c4-50 4-86 18-128l5 2c-12 42-12 80-11 126zM256 200c-2-40-6-68-20-98l4-2c18 30 24 62 26 100z"
        fill="#22214e"
      />
      <Path d={fronds(61, 70, 58) + fronds(238, 98, 44)} fill="#22214e" />
      <Path d={fronds(61, 69, 54, true) + fronds(238, 97, 41, true)} fill="#5d3f7c" />
    </>
  );
}

function Bungalow() {
  return (
    <>
      <Path d="M176 140h3v16h-3zM198 140h3v16h-3zM214 140h3v16h-3zM160 138h90v4h-90z" fill="#3d2c5e" />
      <Path d="M176 122h42v17h-42z" fill="#5f3c67" />
      <Path d="M182 126h9v12h-9zM200 126h12v7h-12z" fill="#ffd27d" />
      <Path d="M168 124c12-6 20-14 24-22h10c4 8 12 16 24 22z" fill="#2f2655" />
    </>
  );
}
