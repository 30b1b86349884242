import { Path } from 'react-native-svg';
import { box, fronds } from '../forms';
import { Glow, Shaded } from '../shading';

/** Evening light falls on a made bed. */
export function Room() {
  return (
    <>
      <Shaded d="M0 0h300v150H0z" colours={['#f4ece1', '#ecdfd0']} />
      <Shaded d="M0 148h300v52H0z" colours={['#c99f78', '#b3855f']} />
      <Path d="M0 145h300v4H0z" fill="#fffaf2" />
      <Window />
      <Shaded d={box(118, 66, 138, 72, 9)} colours={['#5c8a97', '#3f6b7b']} />
      <Path d="M152 66v60M187 66v60M222 66v60" stroke="#35596a" strokeWidth={1.5} opacity={0.6} />
      <Shaded d="M112 118c20-8 130-8 150 0v52H112z" colours={['#ffffff', '#e6e4e6']} />
      <Shaded d={box(124, 94, 58, 30, 11)} colours={['#ffffff', '#dfe1e8']} />
      <Shaded d={box(192, 94, 58, 30, 11)} colours={['#ffffff', '#dfe1e8']} />
      <Shaded d={box(168, 104, 38, 22, 7)} colours={['#f0a468', '#d97f4d']} />
      <Shaded d="M108 146c30-8 128-8 158 0v30h-158z" colours={['#4f8796', '#2f5d6e']} />
      <Path d="M108 146c30-8 128-8 158 0v5c-30-8-128-8-158 0z" fill="#9cc3c6" />
      <Path d="M114 176h8v10h-8zM252 176h8v10h-8z" fill="#7c543a" />
      <Shaded d="M266 134h30v44h-30z" colours={['#a8744c', '#8a5a3a']} />
      <Glow x={281} y={98} radius={54} colour="#ffe3a0" />
      <Path d="M279 112h4v22h-4z" fill="#7c543a" />
      <Shaded d="M270 112l5-26h12l5 26z" colours={['#fff7dd', '#ffd98c']} />
      <Plant />
    </>
  );
}

function Window() {
  return (
    <>
      <Path d="M22 22h78v106H22z" fill="#ffffff" />
      <Shaded d="M27 27h68v58H27z" colours={['#7cc0e8', '#d7eef6', '#ffeccb']} />
      <Shaded d="M27 84h68v39H27z" colours={['#bfe6e2', '#3fa5bb']} />
      <Path d="M27 85c8-2 12-10 22-10s14 8 26 10z" fill="#8fb9b6" />
      <Path d="M59 22h4v106h-4z" fill="#ffffff" />
      <Shaded d="M12 14h18c4 40 0 84-10 122H8z" colours={['#f8f1e8', '#dccab6']} opacity={0.95} />
      <Shaded d="M110 14H92c-4 40 0 84 10 122h12z" colours={['#f8f1e8', '#dccab6']} opacity={0.95} />
      <Path d="M4 12h114v4H4z" fill="#8a5a3a" />
      <Path d="M40 200l24-50h46l-12 50z" fill="#ffe9c4" opacity={0.45} />
    </>
  );
}

function Plant() {
  return (
    <>
      <Path d={fronds(48, 140, 34)} fill="#3f7f62" />
      <Path d={fronds(48, 139, 31, true)} fill="#79b078" />
      <Path d="M46 138h4v26h-4z" fill="#5b7f52" />
      <Shaded d="M34 160h28l-4 26H38z" colours={['#f3efe8', '#cfc3b4']} />
    </>
  );
}
