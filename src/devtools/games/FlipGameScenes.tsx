import type { ReactElement } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { dot, glint, many, scatter } from '../../ui/components/illustrations/forms';
import { At, Boat, Cloud } from '../../ui/components/illustrations/objects';
import { Glow, Shaded } from '../../ui/components/illustrations/shading';

// Backgrounds as high as a phone, on a field of 100 by 200. The cards cover their middle.

const SKY = 'M0 0h100v200H0z';
const HILLS = 'M0 172c16-12 34-12 50-4s34 8 50-6v38H0z';
const FRONT_HILLS = 'M0 186c20-10 36-6 54 0s32 4 46-6v20H0z';

const stars = many(46, (index) =>
  dot(scatter(index) * 100, scatter(index, 1) * 150, 0.25 + scatter(index, 2) * 0.5),
);

function Smile({ x, y, size, colour }: { x: number; y: number; size: number; colour: string }) {
  return (
    <Path
      transform={`translate(${x} ${y}) scale(${size})`}
      d="M-4-2v1M4-2v1M-3 3q3 3 6 0"
      fill="none"
      stroke={colour}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
  );
}

function Night() {
  return (
    <>
      <Shaded d={SKY} colours={['#12204f', '#31438c', '#7d6fb0']} />
      <Path d={stars} fill="#fff6d8" />
      <Glow x={80} y={34} radius={26} colour="#fff2c4" opacity={0.5} />
      <Path d="M84 22a12 12 0 1 0 8 18a10 10 0 0 1-8-18z" fill="#ffe9a8" />
      <Path
        d="M77 33q1.500 1.500 3 0M79 38.500q1.500 1 2.500-.5"
        fill="none"
        stroke="#b98a2e"
        strokeWidth={0.9}
      />
      <Shaded d={HILLS} colours={['#283a6d', '#1b2a55']} />
      <Shaded d={FRONT_HILLS} colours={['#17254b', '#0f1a38']} />
    </>
  );
}

function Sunset() {
  return (
    <>
      <Shaded d={SKY} colours={['#5a4a9c', '#e0698a', '#ffb26b', '#ffd98e']} />
      <Circle cx={50} cy={172} r={16} fill="#fff0bd" />
      <Smile x={50} y={164} size={1.2} colour="#e58a4a" />
      <Shaded d="M0 170h100v30H0z" colours={['#d8708a', '#6d4f98']} />
      <Path
        d={many(12, (index) => glint(50 + (scatter(index) - 0.5) * 50, 173 + index * 2, 8 + index, 0.8))}
        fill="#ffe3ad"
        opacity={0.8}
      />
      <At x={18} y={180} scale={0.2}>
        <Boat />
      </At>
    </>
  );
}

function Balloon({ colours }: { colours: [string, string] }) {
  return (
    <>
      <Path d="M-5 19l2 7h6l2-7" fill="none" stroke="#7b5b3e" strokeWidth={0.8} />
      <Path d="M-4 26h8v5a1.500 1.500 0 0 1-1.500 1.500h-5A1.500 1.500 0 0 1-4 31z" fill="#9a6b43" />
      <Path
        d="M0-18a17 17 0 0 1 17 17c0 9-8 14-11 20H-6c-3-6-11-11-11-20A17 17 0 0 1 0-18z"
        fill={colours[0]}
      />
      <Path d="M0-18c10 4 10 28 3 37h-6c-7-9-7-33 3-37z" fill={colours[1]} />
      <Smile x={0} y={0} size={0.9} colour="#5b3a2a" />
    </>
  );
}

function Balloons() {
  return (
    <>
      <Shaded d={SKY} colours={['#3f97dc', '#8accf2', '#d9f1f5']} />
      <At x={14} y={52} scale={0.26}>
        <Cloud />
      </At>
      <At x={88} y={92} scale={0.2}>
        <Cloud />
      </At>
      <At x={84} y={36} scale={0.62}>
        <Balloon colours={['#f0604d', '#ffe7c2']} />
      </At>
      <At x={10} y={118} scale={0.4}>
        <Balloon colours={['#7a5cc4', '#ffd166']} />
      </At>
      <Shaded d={HILLS} colours={['#7cc47f', '#4f9f63']} />
      <Shaded d={FRONT_HILLS} colours={['#4a9a5d', '#2f7a49']} />
    </>
  );
}

function Desert() {
  return (
    <>
      <Shaded d={SKY} colours={['#e9824f', '#f9b972', '#fde3ae']} />
      <Circle cx={18} cy={40} r={8} fill="#fff3cf" />
      <Shaded d={HILLS} colours={['#eeb267', '#d18a45']} />
      <G transform="translate(84 170)">
        <Path
          d="M0 14v-26M0 2h-8v-8M0-2h8v-9"
          fill="none"
          stroke="#3f8f5c"
          strokeWidth={7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Smile x={0} y={-8} size={0.5} colour="#1e5a37" />
        <Path d={dot(0, -16, 1.8)} fill="#f2507b" />
      </G>
      <Shaded d={FRONT_HILLS} colours={['#d99550', '#b66d33']} />
    </>
  );
}

function Sea() {
  return (
    <>
      <Shaded d={SKY} colours={['#38b6cf', '#1583b5', '#0b4b86']} />
      <Path d="M20 0l-18 140h16L34 0zM62 0l4 120h16L74 0z" fill="#ffffff" opacity={0.1} />
      <Path
        d={many(18, (index) =>
          dot(scatter(index, 3) * 100, 20 + scatter(index, 4) * 150, 0.8 + scatter(index) * 1.6),
        )}
        fill="#ffffff"
        opacity={0.4}
      />
      <G transform="translate(70 178)">
        <Path
          d="M-22-2c4-12 30-14 38-2c3-1 5-4 5-8c3 1 4 3 4 5c2-1 4-1 6 1c-2 4-6 6-9 7c0 10-14 13-25 13S-23 8-22-2z"
          fill="#8fd0ee"
        />
        <Path d="M-21 3c8 6 26 8 38 2c-4 8-14 9-20 9S-20 11-21 3z" fill="#e5f6fc" />
        <Smile x={-12} y={0} size={0.7} colour="#0b4b86" />
      </G>
      <Shaded d="M0 194c30-6 70-4 100-1v7H0z" colours={['#e9cf96', '#c9a765']} />
    </>
  );
}

function NorthernLights() {
  return (
    <>
      <Shaded d={SKY} colours={['#0c1838', '#173a5e', '#2b6a7d']} />
      <Path d={stars} fill="#ffffff" opacity={0.8} />
      <Shaded
        d="M0 26c20-18 34 12 54 0s30-14 46-6v72c-18-8-30 12-48 6S18 82 0 98z"
        colours={['#5ff0a8', '#3fc6a0']}
        fades
        opacity={0.55}
      />
      <Shaded
        d="M0 60c24-10 40 10 62 0s26-4 38 0v50c-16-4-30 8-50 4S16 100 0 114z"
        colours={['#a47cf0', '#5ff0a8']}
        fades
        opacity={0.35}
      />
      <Shaded d={HILLS} colours={['#dcecf6', '#9dbdd4']} />
      <G transform="translate(22 180)">
        <Path d={dot(0, 4, 7) + dot(0, -6, 5)} fill="#ffffff" />
        <Smile x={0} y={-6} size={0.5} colour="#35546d" />
      </G>
      <Shaded d={FRONT_HILLS} colours={['#ffffff', '#c8dceb']} />
    </>
  );
}

export const flipGameScenes: readonly (() => ReactElement)[] = [
  Night,
  Sunset,
  Balloons,
  Desert,
  Sea,
  NorthernLights,
];
