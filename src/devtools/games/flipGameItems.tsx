import type { ReactElement } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Color } from '../../ui/tokens/color';

export type FlipGameItem = {
  /** Two cards of one type are a pair. */
  type: string;
  /** White on the card's colour, on a field of 48 by 48. */
  image: ReactElement;
  backColor: string;
  /** Of a dealt card. */
  id: string;
};

const WHITE = Color.gray0;

type FaceProps = {
  x: number;
  y: number;
  colour: string;
  size?: number;
  /** Asleep. */
  closed?: boolean;
};

/** Everything here has a good day. */
function Face({ x, y, colour, size = 1, closed = false }: FaceProps) {
  return (
    <G
      transform={`translate(${x} ${y}) scale(${size})`}
      fill="none"
      stroke={colour}
      strokeWidth={1.8}
      strokeLinecap="round"
    >
      <Path d={closed ? 'M-6.5-1q2 2 4 0M2.5-1q2 2 4 0' : 'M-4.5-1.600v1.200M4.5-1.600v1.2'} />
      <Path d="M-3.5 3.500q3.5 3.5 7 0" />
    </G>
  );
}

type Draw = (colour: string) => ReactElement;

const draw: Record<string, Draw> = {
  /** In a hurry. */
  FlashSales: (colour) => (
    <>
      <Path
        d="M30 1L9 27h10l-5 20L41 18H28z"
        fill={WHITE}
        stroke={WHITE}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Face x={24} y={22} colour={colour} size={0.9} />
      <Path d="M2 16h7M1 22h5M4 34h6" stroke={WHITE} strokeWidth={2.2} strokeLinecap="round" />
    </>
  ),
  /** Coming towards you. */
  Flight: (colour) => (
    <>
      <Path d="M22 14l1-11h2l1 11zM1 27q0-2 3-2.500l20-3.500l20 3.500q3 .5 3 2.500l-23 4z" fill={WHITE} />
      <Path
        d="M6 31a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0M35 31a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0"
        fill={WHITE}
      />
      <Circle cx={24} cy={25} r={12.5} fill={WHITE} />
      <Path d="M16 19q8-5 16 0l-1 3q-7-3-14 0z" fill={colour} />
      <Face x={24} y={27} colour={colour} />
    </>
  ),
  /** Fast asleep, like its guests. */
  Hotel: (colour) => (
    <>
      <Path d="M6 46V14a4 4 0 0 1 4-4h22a4 4 0 0 1 4 4v32z" fill={WHITE} />
      <Path d="M12 15h5v5h-5zM25 15h5v5h-5zM17 46v-7a4 4 0 0 1 8 0v7z" fill={colour} />
      <Face closed x={21} y={27} colour={colour} />
      <Path
        d="M36 8h5l-5 5h5M42 1h4l-4 4h4"
        fill="none"
        stroke={WHITE}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
  /** The sun itself needs sunglasses. */
  Beach: (colour) => (
    <>
      <Path
        d="M24 2v5M24 35v5M5 21h5M38 21h5M10.6 7.600l3.5 3.500M33.9 30.900l3.5 3.500M10.6 34.400l3.5-3.500M33.9 11.100l3.5-3.5"
        stroke={WHITE}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={24} cy={21} r={11.5} fill={WHITE} />
      <Path d="M13 16h22v2l-1.5.5q-.5 5-4.5 5t-4.5-4.500h-1q-.5 4.5-4.5 4.500t-4.5-5L13 18z" fill={colour} />
      <Path d="M20 26.500q4 3.5 8 0" fill="none" stroke={colour} strokeWidth={1.8} strokeLinecap="round" />
      <Path
        d="M3 45q5-4 10.5 0t10.5 0t10.5 0t10.5 0"
        fill="none"
        stroke={WHITE}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
    </>
  ),
  /** Downhill, and never melting. */
  Ski: (colour) => (
    <>
      <Circle cx={24} cy={30} r={11} fill={WHITE} />
      <Circle cx={24} cy={15} r={8.5} fill={WHITE} />
      <Path
        d="M16 9h16M19 9l1-7h8l1 7z"
        fill={WHITE}
        stroke={WHITE}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M16.5 8.900h15" stroke={colour} strokeWidth={1.2} />
      <Face x={24} y={15} colour={colour} size={0.8} />
      <Path
        d="M16 23q8 4 16 0M29 24l4 8"
        fill="none"
        stroke={colour}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
      <Path
        d="M35 27l8-4M13 27l-8-4M4 44h34q6 0 8-5"
        fill="none"
        stroke={WHITE}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
    </>
  ),
  /** Can't wait. */
  Travel: (colour) => (
    <>
      <Path d="M17 11V6a3 3 0 0 1 3-3h8a3 3 0 0 1 3 3v5" fill="none" stroke={WHITE} strokeWidth={3} />
      <Path d="M11 10h26a5 5 0 0 1 5 5v18a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V15a5 5 0 0 1 5-5z" fill={WHITE} />
      <Path d="M12.5 10v28M35.5 10v28" stroke={colour} strokeWidth={1.6} />
      <Face x={24} y={22} colour={colour} size={1.2} />
      <Path
        d="M17 38l-3 7h-4M31 38l3 7h5"
        fill="none"
        stroke={WHITE}
        strokeWidth={2.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
  /** On time. */
  Train: (colour) => (
    <>
      <Path d="M10 14A12 12 0 0 1 22 2h4a12 12 0 0 1 12 12v19a5 5 0 0 1-5 5H15a5 5 0 0 1-5-5z" fill={WHITE} />
      <Path d="M15 13a5 5 0 0 1 5-5h8a5 5 0 0 1 5 5v4H15z" fill={colour} />
      <Path d="M24 8v9" stroke={WHITE} strokeWidth={1.6} />
      <Face x={24} y={25} colour={colour} size={1.2} />
      <Path d="M15 40l-5 6M33 40l5 6M13 43.500h22" stroke={WHITE} strokeWidth={2.6} strokeLinecap="round" />
    </>
  ),
  /** Its chimney is in love. */
  Cruise: (colour) => (
    <>
      <Path d="M12 14h24v10H12zM17 8h7v6h-7z" fill={WHITE} />
      <Path d="M33 10q-4.5-3.5-4.5-6a2.3 2.3 0 0 1 4.5-.8a2.3 2.3 0 0 1 4.5.8q0 2.5-4.5 6z" fill={WHITE} />
      <Path
        d="M16 19h.1M21.3 19h.1M26.6 19h.1M32 19h.1"
        stroke={colour}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M3 24h42l-6 15a4 4 0 0 1-4 2H13a4 4 0 0 1-4-2z" fill={WHITE} />
      <Face x={24} y={31} colour={colour} />
      <Path
        d="M2 46q4.5-3 9 0t9 0t9 0t9 0t8 0"
        fill="none"
        stroke={WHITE}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
    </>
  ),
  /** With beret and moustache. */
  City: (colour) => (
    <>
      <Path d="M19 10h10l2 12l4 11l7 13h-9q-1-8-9-8t-9 8H6l7-13l4-11z" fill={WHITE} />
      <Path d="M13 9q-1-6 10-6.500l1-2l1.5 2Q36 3 35 9q-11 2.5-22 0z" fill={WHITE} />
      <Path d="M16 10.700q8 1.5 16 0M12 34h24" stroke={colour} strokeWidth={1.5} fill="none" />
      <Path d="M20.5 16v1.200M27.5 16v1.2" stroke={colour} strokeWidth={1.8} strokeLinecap="round" />
      <Path
        d="M24 21q-3-1.5-5 .5q-1.5 1.5-3.5.5q2 4.5 8.5 1.500q6.5 3 8.5-1.500q-2 1-3.5-.5q-2-2-5-.5z"
        fill={colour}
      />
      <Path d="M21.5 28q2.5 2 5 0" stroke={colour} strokeWidth={1.7} fill="none" strokeLinecap="round" />
    </>
  ),
  /** Knows that it is one. */
  Star: (colour) => (
    <>
      <Path
        d="M24 4l6 12.500l14 2l-10 9.700l2.4 13.800L24 35.500L11.6 42L14 28.200L4 18.500l14-2z"
        fill={WHITE}
        stroke={WHITE}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M17 21l4 1.500M31 20v3" stroke={colour} strokeWidth={2} strokeLinecap="round" />
      <Path d="M19 27q5 6 10 0z" fill={colour} stroke={colour} strokeWidth={1.6} strokeLinejoin="round" />
    </>
  ),
  /** A little giddy. */
  LondonEye: (colour) => (
    <>
      <Path d="M24 22L13 46M24 22l11 24M9 46h30" stroke={WHITE} strokeWidth={2.8} strokeLinecap="round" />
      <Circle cx={24} cy={21} r={16} fill="none" stroke={WHITE} strokeWidth={2} />
      <Path
        d="M24 5h.1M35.3 9.700h.1M40 21h.1M35.3 32.300h.1M12.7 32.300h.1M8 21h.1M12.7 9.700h.1M24 37h.1"
        stroke={WHITE}
        strokeWidth={6.5}
        strokeLinecap="round"
      />
      <Circle cx={24} cy={21} r={10} fill={WHITE} />
      <Path
        d="M18.5 18l3 3m0-3l-3 3M26.5 18l3 3m0-3l-3 3"
        stroke={colour}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
      <Path
        d="M19.5 25.500q1.5-2 3 0t3 0t3 0"
        fill="none"
        stroke={colour}
        strokeWidth={1.7}
        strokeLinecap="round"
      />
    </>
  ),
};

const backColors = {
  FlashSales: '#ff9700',
  Flight: '#0063BE',
  Hotel: '#00d284',
  Beach: '#FFCA80',
  Ski: '#00b7d2',
  Travel: '#F2007D',
  Train: '#F55050',
  Cruise: '#A084DC',
  City: '#7B8FA1',
  Star: '#458751',
  LondonEye: '#765341',
};

/** The motifs of the cards. */
export const FlipGameItems: { items: readonly FlipGameItem[] } = {
  items: Object.entries(backColors).map(([type, backColor]) => ({
    type,
    image: draw[type](backColor),
    backColor,
    id: '',
  })),
};
