import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { type IconShape, iconShapes } from '../icons/iconShapes';
import { Paint } from './paints';

// The things that illustrations are made of. Each is drawn around its centre and about 100 points large.

type AtProps = { x: number; y: number; scale?: number; turn?: number; children: ReactNode };

export function At({ x, y, scale = 1, turn = 0, children }: AtProps) {
  return <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>{children}</G>;
}

/** A shape of the icon set in a filled circle, which tells what an illustration is about. */
export function Badge({ shape, paint = Paint.yellow }: { shape: IconShape; paint?: string }) {
  return (
    <>
      <Circle r={25} fill={Paint.white} />
      <Circle r={21} fill={paint} />
      <G
        transform="scale(1.05) translate(-12 -12)"
        fill="none"
        stroke={Paint.white}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d={iconShapes[shape].join('')} />
      </G>
    </>
  );
}

export function Cloud({ paint = Paint.white }: { paint?: string }) {
  return (
    <Path d="M-30 14a13 13 0 0 1 0-26a17 17 0 0 1 31-7a14 14 0 0 1 22 8a12.5 12.5 0 0 1 5 25z" fill={paint} />
  );
}

export function Suitcase() {
  return (
    <>
      <Path
        d="M-13-32v-11a5 5 0 0 1 5-5h16a5 5 0 0 1 5 5v11"
        fill="none"
        stroke={Paint.ink}
        strokeWidth={5}
      />
      <Rect x={-25} y={38} width={12} height={9} rx={4} fill={Paint.ink} />
      <Rect x={13} y={38} width={12} height={9} rx={4} fill={Paint.ink} />
      <Rect x={-35} y={-34} width={70} height={76} rx={13} fill={Paint.blue} />
      <Path d="M-17-34h6v76h-6zM11-34h6v76h-6z" fill={Paint.deep} />
      <Circle cx={0} cy={-8} r={11} fill={Paint.yellow} />
      <Path d="M-5-8l4 4l7-8" fill="none" stroke={Paint.white} strokeWidth={3} strokeLinecap="round" />
      <Rect x={20} y={14} width={11} height={16} rx={3} fill={Paint.pale} />
    </>
  );
}

export function Plane() {
  return (
    <>
      <Path d="M-6-8L-22-34h11L20-8z" fill={Paint.soft} />
      <Path d="M-46-6L-58-30h13l20 20z" fill={Paint.blue} />
      <Path
        d="M-52-2C-46-11-30-12-14-12h42c15 0 28 6 28 13s-12 11-28 11h-44C-36 12-50 8-52-2z"
        fill={Paint.white}
      />
      <Path d="M-50 3C-44 10-30 12-16 12h44c13 0 24-3 27-9z" fill={Paint.blue} />
      <Path d="M39-9c7 2 12 5 14 8H39a3 3 0 0 1-3-3v-2a3 3 0 0 1 3-3z" fill={Paint.ink} />
      <Path
        d="M-24-5h0M-12-5h0M0-5h0M12-5h0M24-5h0"
        stroke={Paint.ink}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M12 4L-14 38h-13L-12 4z" fill={Paint.deep} />
    </>
  );
}

export function Bed({ isTaken = false }: { isTaken?: boolean }) {
  return (
    <>
      <Rect x={-54} y={-34} width={9} height={70} rx={4} fill={Paint.ink} />
      <Rect x={45} y={-8} width={9} height={44} rx={4} fill={Paint.ink} />
      <Rect x={-48} y={6} width={96} height={20} rx={5} fill={Paint.pale} />
      <Rect x={-43} y={-12} width={30} height={18} rx={8} fill={Paint.white} />
      {isTaken && (
        <>
          <Circle cx={-22} cy={-17} r={12} fill={Paint.sand} />
          <Path d="M-34-19a12 12 0 0 1 22-6c-6 3-14 2-22 6z" fill={Paint.ink} />
          <Path d="M-19-14q3 2 5 0" fill="none" stroke={Paint.ink} strokeWidth={1.8} strokeLinecap="round" />
        </>
      )}
      <Path
        d={
          isTaken
            ? 'M-14 8c2-18 14-24 30-22c18 2 29 8 29 18v8h-59z'
            : 'M-8 8v-8a9 9 0 0 1 9-9h35a9 9 0 0 1 9 9v8z'
        }
        fill={Paint.blue}
      />
      <Path d="M-14 6h59v9h-59z" fill={Paint.deep} />
    </>
  );
}

export function Phone({ children }: { children?: ReactNode }) {
  return (
    <>
      <Rect x={-30} y={-54} width={60} height={108} rx={12} fill={Paint.ink} />
      <Rect x={-25} y={-49} width={50} height={98} rx={8} fill={Paint.white} />
      <Rect x={-8} y={-46} width={16} height={4} rx={2} fill={Paint.ink} />
      {children ?? (
        <>
          <Rect x={-19} y={-34} width={38} height={26} rx={5} fill={Paint.pale} />
          <Path d="M-19-14l11-10l9 8l7-6l11 9v0a5 5 0 0 1-5 5h-28a5 5 0 0 1-5-5z" fill={Paint.soft} />
          <Rect x={-19} y={0} width={30} height={5} rx={2.5} fill={Paint.blue} />
          <Rect x={-19} y={10} width={38} height={4} rx={2} fill={Paint.ground} />
          <Rect x={-19} y={18} width={24} height={4} rx={2} fill={Paint.ground} />
          <Rect x={-19} y={30} width={38} height={11} rx={4} fill={Paint.yellow} />
        </>
      )}
    </>
  );
}

const CALENDAR_DAYS = [-24, -8, 8, 24].flatMap((x) => [-4, 12, 28].map((y) => ({ x, y })));

export function Calendar() {
  return (
    <>
      <Rect x={-44} y={-40} width={88} height={84} rx={12} fill={Paint.white} />
      <Path d="M-44-18v-10a12 12 0 0 1 12-12h64a12 12 0 0 1 12 12v10z" fill={Paint.blue} />
      <Path d="M-20-48v15M20-48v15" stroke={Paint.ink} strokeWidth={6} strokeLinecap="round" />
      {CALENDAR_DAYS.map(({ x, y }) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={4.5} fill={Paint.pale} />
      ))}
      <Rect x={-15} y={5} width={30} height={14} rx={7} fill={Paint.yellow} />
    </>
  );
}

export function Envelope() {
  return (
    <>
      <Path d="M-46-12L-4-42a7 7 0 0 1 8 0l42 30v10h-92z" fill={Paint.deep} />
      <Rect x={-34} y={-34} width={68} height={60} rx={6} fill={Paint.white} />
      <Path d="M-22-20h28M-22-9h44" stroke={Paint.pale} strokeWidth={5} strokeLinecap="round" />
      <Path d="M-46-12L0 18l46-30v46a8 8 0 0 1-8 8h-76a8 8 0 0 1-8-8z" fill={Paint.blue} />
      <Path d="M-42 40L-8 13M42 40L8 13" stroke={Paint.deep} strokeWidth={3} strokeLinecap="round" />
    </>
  );
}

export function Passport() {
  return (
    <>
      <Rect x={-12} y={-46} width={50} height={74} rx={5} fill={Paint.white} transform="rotate(10)" />
      <Path d="M12-30l22 4M10-20l22 4" stroke={Paint.pale} strokeWidth={4} strokeLinecap="round" />
      <Rect x={-34} y={-42} width={60} height={84} rx={8} fill={Paint.blue} />
      <Path d="M-34-34a8 8 0 0 1 8-8h3v84h-3a8 8 0 0 1-8-8z" fill={Paint.deep} />
      <G fill="none" stroke={Paint.yellow} strokeWidth={3}>
        <Circle cx={2} cy={-8} r={15} />
        <Path d="M-13-8h30M2-23c-9 9-9 21 0 30c9-9 9-21 0-30" />
      </G>
      <Rect x={-10} y={20} width={24} height={5} rx={2.5} fill={Paint.yellow} />
    </>
  );
}

export function Globe() {
  return (
    <>
      <Circle r={42} fill={Paint.soft} />
      <Path d="M-34-24c8-12 22-18 34-18c4 7-2 10-8 13s-2 10-9 12s-6 9-12 8s-8-8-5-15z" fill={Paint.white} />
      <Path
        d="M6-14c8-6 22-4 33 0c6 14 3 28-5 38c-8-1-8-10-14-13s-18-3-20-11s1-11 6-14z"
        fill={Paint.white}
      />
      <Path d="M-32 10c10-3 18 2 20 9s-3 14-8 18c-9-6-15-15-17-24c0-2 2-2 5-3z" fill={Paint.white} />
      <Circle r={42} fill="none" stroke={Paint.blue} strokeWidth={5} />
    </>
  );
}

export function Person() {
  return (
    <>
      <Path d="M-36 44a36 34 0 0 1 72 0z" fill={Paint.blue} />
      <Path d="M-10 4h20v12a10 8 0 0 1-20 0z" fill={Paint.orange} />
      <Circle cy={-14} r={21} fill={Paint.sand} />
      <Path d="M-22-12c-3-22 10-28 23-27s23 9 20 27c-5-5-8-9-9-13c-10 7-24 5-34 13z" fill={Paint.ink} />
      <Path d="M-6-4q6 6 12 0" fill="none" stroke={Paint.ink} strokeWidth={2.5} strokeLinecap="round" />
    </>
  );
}

export function Bubbles() {
  return (
    <>
      <Path
        d="M-42-40h58a12 12 0 0 1 12 12v22a12 12 0 0 1-12 12h-38l-16 14v-14h-4a12 12 0 0 1-12-12v-22a12 12 0 0 1 12-12z"
        fill={Paint.blue}
      />
      <Path d="M-32-17h0M-14-17h0M4-17h0" stroke={Paint.white} strokeWidth={8} strokeLinecap="round" />
      <Path
        d="M4 0h38a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10h-2v12l-13-12h-23a10 10 0 0 1-10-10v-18a10 10 0 0 1 10-10z"
        fill={Paint.white}
      />
      <Path d="M7 14h30M7 24h18" stroke={Paint.pale} strokeWidth={5} strokeLinecap="round" />
    </>
  );
}

export function Island() {
  return (
    <>
      <Circle cx={26} cy={-26} r={16} fill={Paint.yellow} />
      <Path d="M-54 34c10-14 32-20 54-20s44 6 54 20z" fill={Paint.sand} />
      <Path d="M-8 20c4-18 2-34-6-48l7-2c9 15 12 32 9 50z" fill={Paint.orange} />
      <Path
        d="M-12-28c-12-12-26-10-34 0c12-4 22-3 34 0c-14 0-22 8-22 20c6-10 13-16 22-20c2 12 10 18 20 18c-7-6-13-11-20-18c12-4 22 0 28 8c0-14-14-20-28-8c4-10 12-14 20-14c-10-8-20 0-20 14z"
        fill={Paint.green}
      />
      <Path d="M-58 34h116a58 20 0 0 1-116 0z" fill={Paint.soft} />
      <Path d="M-40 42h22M6 44h30" stroke={Paint.white} strokeWidth={3.5} strokeLinecap="round" />
    </>
  );
}

export function CityMap() {
  return (
    <>
      <Path d="M-50-28l32-12v72l-32 12z" fill={Paint.white} />
      <Path d="M-18-40l36 12v72l-36-12z" fill={Paint.pale} />
      <Path d="M18-28l32-12v72l-32 12z" fill={Paint.white} />
      <Path
        d="M-40 24c8-10 16-4 22-12s12-14 24-8s18 0 26-10"
        fill="none"
        stroke={Paint.blue}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray={[1, 8]}
      />
      <Path d="M32 0c-14-14-17-20-17-28a17 17 0 0 1 34 0c0 8-3 14-17 28z" fill={Paint.red} />
      <Circle cx={32} cy={-28} r={6.5} fill={Paint.white} />
      <Circle cx={-40} cy={24} r={6} fill={Paint.yellow} />
    </>
  );
}

/** Three arcs over a dot; `part` draws one of them alone, from the inside out. */
export function Signal({ part }: { part: 0 | 1 | 2 | 3 }) {
  const arcs = ['M0 14h0', 'M-7 5a10 10 0 0 1 14 0', 'M-13-2a19 19 0 0 1 26 0', 'M-19-9a28 28 0 0 1 38 0'];
  return <Path d={arcs[part]} fill="none" stroke={Paint.blue} strokeWidth={5} strokeLinecap="round" />;
}

export function Waves() {
  return (
    <Path
      d="M-60 0q7.5-7 15 0t15 0t15 0t15 0t15 0t15 0t15 0t15 0"
      fill="none"
      stroke={Paint.soft}
      strokeWidth={4.5}
      strokeLinecap="round"
    />
  );
}

export function Boat() {
  return (
    <>
      <Path d="M-2-44v56" stroke={Paint.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M4-42c20 12 32 28 34 46H4z" fill={Paint.white} />
      <Path d="M-8-32c-14 10-22 22-26 36h26z" fill={Paint.pale} />
      <Path d="M-48 12h96c-4 18-16 28-32 28h-34c-16 0-26-10-30-28z" fill={Paint.blue} />
      <Path d="M-46 18h92" stroke={Paint.yellow} strokeWidth={4} />
    </>
  );
}

export function Gift() {
  return (
    <>
      <Rect x={-36} y={-8} width={72} height={50} rx={7} fill={Paint.blue} />
      <Rect x={-42} y={-22} width={84} height={20} rx={6} fill={Paint.deep} />
      <Rect x={-7} y={-22} width={14} height={64} fill={Paint.yellow} />
      <Path
        d="M0-22c-8-2-26-2-26-14s18-10 26 14c8-24 26-26 26-14s-18 12-26 14z"
        fill="none"
        stroke={Paint.yellow}
        strokeWidth={6}
        strokeLinejoin="round"
      />
    </>
  );
}

/** Rests on the ground under an object. */
export function Shade({ width = 46 }: { width?: number }) {
  return <Ellipse rx={width} ry={5} fill={Paint.pale} opacity={0.7} />;
}
