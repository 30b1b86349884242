import { Circle, G, Path } from 'react-native-svg';
import { fronds, glint, many, scatter } from '../forms';
import { Glow, Shaded } from '../shading';

const waves = many(26, (index) =>
  glint(scatter(index) * 300, 88 + scatter(index, 1) ** 1.4 * 40, 10 + scatter(index, 2) * 26, 1.6),
);

export function Beach() {
  return (
    <>
      <Shaded d="M0 0h300v84H0z" colours={['#58b4e6', '#a9dcf3', '#e9f7f6']} />
      <Glow x={236} y={30} radius={80} colour="#fffbe6" />
      <Shaded
        d="M30 62c2-7 10-9 17-7c4-11 20-13 28-3c9-6 20-2 23 5c8-2 14 1 16 5z"
        colours={['#ffffff']}
        fades
      />
      <Shaded
        d="M168 84c8-8 16-8 24-16c8-2 12-10 22-10c12 2 14 10 24 12c14 2 22 8 34 14z"
        colours={['#6fa9ae', '#a9d2cf']}
      />
      <Shaded d="M0 83h300v62H0z" colours={['#2f9dc4', '#35bccb', '#9fe9dc']} />
      <Path d={waves} fill="#ffffff" opacity={0.5} />
      <Path d="M0 132c50-14 96 4 150 2s100-14 150-8v74H0z" fill="#ffffff" opacity={0.75} />
      <Shaded d="M0 138c50-14 96 4 150 2s100-14 150-8v68H0z" colours={['#f6dda8', '#fdecc6', '#f3d093']} />
      <Parasol />
      <Path d="M-6 200c12-50 18-94 42-132l6 3c-20 40-24 84-26 129z" fill="#a4714f" />
      <Path d={fronds(40, 66, 62)} fill="#1f7f63" />
      <Path d={fronds(40, 65, 58, true)} fill="#63b26b" />
    </>
  );
}

function Parasol() {
  return (
    <G transform="translate(168 118)">
      <Path d="M-30 56c24-7 70-7 92 0c-24 8-70 8-92 0z" fill="#c99a5e" opacity={0.35} />
      <Path d="M-1.500-36h3l4 90h-3z" fill="#fff7ea" />
      <Path
        d="M-50-2c4-24 26-38 49-38s45 12 51 35c-9-4-17-3-25 1c-8-5-17-5-25 0c-8-4-17-4-25 1c-8-4-17-4-25 1z"
        fill="#f0604d"
      />
      <Path d="M-25-3c2-18 12-32 24-37c12 4 24 18 26 36c-8-5-17-5-25 0c-8-4-17-4-25 1z" fill="#fff4e4" />
      <Path d="M25-4c-2-18-12-32-26-36c22 0 45 12 51 35c-9-4-17-3-25 1z" fill="#c9453f" />
      <Circle cx={-1} cy={-41} r={2.4} fill="#fff4e4" />
      <Path d="M8 44l40-3l14-14l5 3l-14 17l-42 4z" fill="#fffdf6" />
      <Path d="M14 50l-3 8M46 47l4 8" stroke="#b98454" strokeWidth={2.4} />
      <Path d="M10 43l36-3l13-13l3 2l-13 15l-38 4z" fill="#3aa6b9" />
    </G>
  );
}
