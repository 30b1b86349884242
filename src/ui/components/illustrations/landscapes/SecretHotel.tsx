import { Circle, Path } from 'react-native-svg';
import { box, d, dot, fronds, many, scatter } from '../forms';
import { Glow, Shaded } from '../shading';

const stars = many(46, (index) =>
  dot(scatter(index) * 300, scatter(index, 1) ** 1.5 * 120, 0.5 + scatter(index, 2) * 0.9),
);
const panes = (isLit: boolean) =>
  many(30, (index) => {
    const [x, y] = [91 + (index % 6) * 21, 66 + Math.floor(index / 6) * 21];
    const isBehindSign = Math.abs(x - 144) < 28;
    return scatter(index, 3) > 0.45 === isLit && !isBehindSign ? d`M${x} ${y}h12v13h-12z` : '';
  });

export function SecretHotel() {
  return (
    <>
      <Shaded d="M0 0h300v200H0z" colours={['#2a1250', '#5b2a86', '#b6599a', '#f59c86']} />
      <Path d={stars} fill="#ffffff" opacity={0.8} />
      <Circle cx={246} cy={36} r={13} fill="#ffeecb" />
      <Circle cx={240} cy={32} r={12} fill="#3a1a63" />
      <Shaded d="M0 176c40-34 80-30 120-18s120-14 180 8v34H0z" colours={['#7a3b85', '#4c2168']} />
      <Shaded d={box(82, 56, 136, 150, 5)} colours={['#5a2c82', '#371656']} />
      <Path d="M76 52h148v8H76z" fill="#8a4a9c" />
      <Path d={panes(true)} fill="#ffcf7a" />
      <Path d={panes(false)} fill="#7b4a9e" opacity={0.6} />
      <Glow x={150} y={96} radius={74} colour="#ffc27a" opacity={0.8} />
      <Path
        d="M133 82a17 16 0 1 1 25 14c-6 4-8 6-8 13M150 124h0"
        fill="none"
        stroke="#fff6e2"
        strokeWidth={9}
        strokeLinecap="round"
      />
      <Shaded d="M136 200v-30a14 14 0 0 1 28 0v30z" colours={['#ffdf9a', '#f5a35c']} />
      <Path d="M0 200v-8c60-8 240-8 300 0v8z" fill="#220c3f" />
      <Path
        d="M44 196c2-30 0-52-6-74l4-1c9 24 12 48 9 75zM252 196c-2-26 0-44 5-62l4 1c-5 20-6 38-4 61z"
        fill="#220c3f"
      />
      <Path d={fronds(39, 122, 44) + fronds(259, 134, 36)} fill="#220c3f" />
      <Path d={fronds(39, 121, 40, true) + fronds(259, 133, 33, true)} fill="#5b2f78" />
    </>
  );
}
