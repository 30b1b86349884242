import { Path } from 'react-native-svg';
import { leaf, many } from '../forms';
import { Glow, Shaded } from '../shading';

const pebble = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}c0-${ry} ${rx * 0.5}-${ry * 1.25} ${rx}-${ry * 1.25}s${rx} ${ry * 0.35} ${rx} ${ry * 1.25}s-${rx * 0.5} ${ry} -${rx} ${ry}s-${rx}-${ry * 0.3}-${rx}-${ry}z`;
const bamboo = (x: number, turn: number) =>
  many(7, (index) =>
    leaf(x + (index % 2 ? 2 : -2), 26 + index * 20, 34, index % 2 ? 18 + turn : 162 - turn, 5),
  );
const petals = (size: number, from: number, step: number, count: number) =>
  many(count, (index) => leaf(66, 164, size, from + index * step, size * 0.34));

export function Spa() {
  return (
    <>
      <Shaded d="M0 0h300v140H0z" colours={['#cfe9df', '#f3f6e6', '#fdeed6']} />
      <Glow x={100} y={50} radius={130} colour="#fffdf0" />
      <Path d="M228 0h9v140h-9zM256 0h7v140h-7zM282 0h10v140h-10z" fill="#8cbf8a" opacity={0.7} />
      <Path
        d="M228 38h9v2h-9zM228 92h9v2h-9zM256 60h7v2h-7zM256 112h7v2h-7zM282 26h10v2h-10zM282 84h10v2h-10z"
        fill="#5f9a72"
      />
      <Path d={bamboo(232, 0) + bamboo(262, 8)} fill="#5fa277" opacity={0.8} />
      <Shaded d="M0 138h300v62H0z" colours={['#d8ecdf', '#8fcfc8', '#4ea6ac']} />
      <Path
        d="M30 168c50-16 190-16 240 0c-50 16-190 16-240 0zm26 0c44 11 144 11 188 0c-44-11-144-11-188 0z"
        fill="#ffffff"
        opacity={0.35}
      />
      <Path d="M84 168c30-9 102-9 132 0c-30 10-102 10-132 0z" fill="#2f7f86" opacity={0.35} />
      <Shaded d={pebble(150, 152, 54, 17)} colours={['#7d8c94', '#3e505c']} />
      <Shaded d={pebble(146, 121, 42, 14)} colours={['#a4aeb1', '#5c6c75']} />
      <Shaded d={pebble(153, 96, 31, 11)} colours={['#d6d4cb', '#8c9596']} />
      <Shaded d={pebble(149, 76, 20, 8)} colours={['#fffdf6', '#c4c2b8']} />
      <Shaded d="M20 168c20-9 74-9 92 0c-20 9-72 9-92 0z" colours={['#5fae86', '#2f7d6c']} />
      <Path d={petals(34, 10, 32, 6)} fill="#f09ab2" />
      <Path d={petals(32, 38, 26, 5)} fill="#ffc6d0" />
      <Path d={petals(24, 62, 28, 3)} fill="#fff0f0" />
      <Candle />
    </>
  );
}

function Candle() {
  return (
    <>
      <Glow x={226} y={130} radius={46} colour="#ffd98a" />
      <Shaded d="M212 146h28v24c-8 4-20 4-28 0z" colours={['#fffaf0', '#f1d3ae']} />
      <Path d="M212 146c8-4 20-4 28 0c-8 4-20 4-28 0z" fill="#fff0d2" />
      <Path d="M226 145c-7-6-3-12 0-20c4 8 7 14 0 20z" fill="#ffab3d" />
      <Path d="M226 145c-3-3-1.500-6 0-10c2 4 3 7 0 10z" fill="#fff6d0" />
    </>
  );
}
