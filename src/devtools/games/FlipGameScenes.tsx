import type { ReactElement } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { dot, glint, many, scatter } from '../../ui/components/illustrations/forms';
import { At, Boat } from '../../ui/components/illustrations/objects';
import { Glow, Shaded } from '../../ui/components/illustrations/shading';

// Backgrounds as high as a phone, on a field of 100 by 200. The cards cover their middle; what
// matters stands between the two scores at the top, or beside the button at the foot.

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
      <Glow x={50} y={20} radius={24} colour="#fff2c4" opacity={0.5} />
      <Path d="M52 11a9 9 0 1 0 7 14a8 8 0 0 1-7-14z" fill="#ffe9a8" />
      <Path
        d="M46 19q1.200 1.200 2.400 0M48 23.500q1.500 1 2.500-.3"
        fill="none"
        stroke="#b98a2e"
        strokeWidth={0.8}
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
      <Circle cx={20} cy={180} r={14} fill="#fff0bd" />
      <Smile x={20} y={173} size={0.9} colour="#e58a4a" />
      <Shaded d="M0 180h100v20H0z" colours={['#d8708a', '#6d4f98']} />
      <Path
        d={many(12, (index) => glint(20 + (scatter(index) - 0.5) * 30, 182 + index * 1.4, 6 + index, 0.6))}
        fill="#ffe3ad"
        opacity={0.8}
      />
      <At x={80} y={177} scale={0.2}>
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
      <At x={50} y={16} scale={0.5}>
        <Balloon colours={['#f0604d', '#ffe7c2']} />
      </At>
      <Shaded d={HILLS} colours={['#7cc47f', '#4f9f63']} />
      <Shaded d={FRONT_HILLS} colours={['#4a9a5d', '#2f7a49']} />
      <At x={84} y={176} scale={0.34}>
        <Balloon colours={['#7a5cc4', '#ffd166']} />
      </At>
    </>
  );
}

function Desert() {
  return (
    <>
      <Shaded d={SKY} colours={['#e9824f', '#f9b972', '#fde3ae']} />
      <Circle cx={50} cy={20} r={8} fill="#fff3cf" />
      <Smile x={50} y={20} size={0.9} colour="#e9824f" />
      <Shaded d={HILLS} colours={['#eeb267', '#d18a45']} />
      <G transform="translate(84 181) scale(0.62)">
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
      <G transform="translate(80 184) scale(0.75)">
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
      <G transform="matrix(1 0 0 -1 0 124)">
        <Shaded
          d="M0 20c20-12 34 14 54 4s30-12 46-4v104H0z"
          colours={['#5ff0a8', '#3fc6a0', '#7d6fe0']}
          fades
          opacity={0.7}
        />
      </G>
      <Shaded d={HILLS} colours={['#dcecf6', '#9dbdd4']} />
      <G transform="translate(22 178)">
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
