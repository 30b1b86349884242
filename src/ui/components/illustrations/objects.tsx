import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { type IconShape, iconShapes } from '../icons/iconShapes';
import { box, dot, fronds } from './forms';
import { globeLand } from './globeLand';
import { Paint, Tint } from './paints';
import { Shaded } from './shading';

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

const CLOUD = 'M-30 14a13 13 0 0 1 0-26a17 17 0 0 1 31-7a14 14 0 0 1 22 8a12.5 12.5 0 0 1 5 25z';

export function Cloud({ colours = Tint.cloud }: { colours?: readonly string[] }) {
  return <Shaded d={CLOUD} colours={colours} />;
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
      <Path d={box(-25, 38, 12, 9, 4) + box(13, 38, 12, 9, 4)} fill={Paint.ink} />
      <Shaded d={box(-35, -34, 70, 76, 13)} colours={Tint.blue} />
      <Path
        d="M-35-21a13 13 0 0 1 13-13h3a13 13 0 0 0-9 13v50a13 13 0 0 0 9 13h-3a13 13 0 0 1-13-13z"
        fill={Paint.soft}
        opacity={0.22}
      />
      <Path
        d={box(-17, -28, 4, 64, 2) + box(-2, -28, 4, 64, 2) + box(13, -28, 4, 64, 2)}
        fill={Paint.deep}
        opacity={0.6}
      />
      <Circle cx={1} cy={-7} r={12} fill={Paint.yellow} />
      <Path d="M-5-7l4 4l8-8" fill="none" stroke={Paint.white} strokeWidth={3} strokeLinecap="round" />
      <Path d="M22-34v38" stroke={Paint.white} strokeWidth={1.6} />
      <Shaded d={box(17, 4, 11, 17, 3)} colours={[Paint.white, Paint.pale]} />
    </>
  );
}

export function Plane() {
  return (
    <>
      <Path d="M4-9L-14-35h-9L-12-9z" fill={Paint.soft} />
      <Shaded d="M-39-9L-55-34h12c4 0 6 2 9 5l18 19z" colours={Tint.blue} />
      <Shaded
        d="M-55-6c8-6 22-8 38-8h44c17 0 30 7 30 14S45 13 27 13h-40C-34 13-52 4-55-6z"
        colours={[Paint.white, Paint.white, Tint.shadow]}
      />
      <Path
        d="M-53-2c10 5 22 7 36 7h44c12 0 22-1 29-3C52 9 41 13 27 13h-40c-20 0-36-8-40-15z"
        fill={Paint.soft}
        opacity={0.6}
      />
      <Path d="M40-10c7 2 12 5 14 9H41a3 3 0 0 1-3-3v-3a3 3 0 0 1 2-3z" fill={Paint.ink} />
      <Path d={[-26, -16, -6, 4, 14, 24].map((x) => box(x, -7, 5, 6, 2.4)).join('')} fill={Paint.blue} />
      <Path d="M-20 20h16a5 5 0 0 1 0 10h-14z" fill={Paint.ink} />
      <Shaded d="M14 5L-14 40h-12L-9 5z" colours={[Paint.blue, Paint.deep]} />
      <Path d="M-55-10l-12-10h7l13 8z" fill={Paint.deep} />
    </>
  );
}

/** Seen from its foot. */
export function Bed({ isTaken = false }: { isTaken?: boolean }) {
  return (
    <>
      <Path d={box(-48, 34, 8, 12, 3) + box(40, 34, 8, 12, 3)} fill={Paint.ink} />
      <Shaded d="M-50 36v-58a16 16 0 0 1 16-16h68a16 16 0 0 1 16 16v58z" colours={[Paint.soft, Paint.blue]} />
      <Path d="M-17-36v30M17-36v30" stroke={Paint.blue} strokeWidth={2} opacity={0.5} />
      <Path d="M-46 4a8 8 0 0 1 8-8h76a8 8 0 0 1 8 8v16h-92z" fill={Paint.white} />
      <Shaded d={box(-40, -18, 37, 22, 9)} colours={[Paint.white, Tint.shadow]} />
      <Shaded d={box(3, -18, 37, 22, 9)} colours={[Paint.white, Tint.shadow]} />
      {isTaken && <Sleeper />}
      <Shaded
        d="M-50 15a9 9 0 0 1 9-9h82a9 9 0 0 1 9 9v17a8 8 0 0 1-8 8h-84a8 8 0 0 1-8-8z"
        colours={Tint.blue}
      />
      <Path d="M-50 16a10 10 0 0 1 10-10h80a10 10 0 0 1 10 10c-30 4-70 4-100 0z" fill={Tint.shadow} />
      <Path
        d="M-24 20c2 7 2 13 0 20M14 20c-2 7-2 13 0 20"
        fill="none"
        stroke={Paint.deep}
        strokeWidth={2}
        opacity={0.5}
      />
    </>
  );
}

function Sleeper() {
  return (
    <>
      <Path d="M-36-7a15 15 0 0 1 30 0l-2 4h-26z" fill={Paint.ink} />
      <Path d="M-33-6c0-4 3-6 6-7c5 2 10 2 15 0c3 2 3 4 3 7c0 9-5 14-12 14s-12-5-12-14z" fill={Tint.skin} />
      <Path
        d="M-29-3q2.500 2 5 0M-18-3q2.500 2 5 0M-23.500 2.500q2.500 2 5 0"
        fill="none"
        stroke={Paint.ink}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </>
  );
}

export function Phone({ children }: { children?: ReactNode }) {
  return (
    <>
      <Shaded d={box(-30, -54, 60, 108, 13)} colours={[Paint.deep, Paint.ink]} />
      <Path d={box(-26, -50, 52, 100, 9)} fill={Paint.white} />
      <Path d={box(-8, -47, 16, 4, 2)} fill={Paint.ink} />
      {children ?? (
        <>
          <Shaded d={box(-20, -36, 40, 30, 5)} colours={[Paint.soft, Tint.cloud[1], Tint.sunlight]} />
          <Circle cx={8} cy={-24} r={4} fill={Paint.white} />
          <Path d="M-20-14l11-10l9 8l7-5l13 9v1a5 5 0 0 1-5 5h-30a5 5 0 0 1-5-5z" fill={Paint.blue} />
          <Path d={box(-20, 0, 30, 5, 2.5)} fill={Paint.blue} />
          <Path d={box(-20, 10, 40, 4, 2) + box(-20, 18, 24, 4, 2)} fill={Paint.pale} opacity={0.6} />
          <Path d={box(-20, 30, 40, 12, 5)} fill={Paint.yellow} />
        </>
      )}
    </>
  );
}

const CALENDAR_DAYS = [-26, -9, 9, 26].flatMap((x) => [-4, 12, 28].map((y) => dot(x, y, 4.5))).join('');

export function Calendar() {
  return (
    <>
      <Shaded d={box(-44, -40, 88, 84, 13)} colours={[Paint.white, Paint.white, Tint.shadow]} />
      <Shaded d="M-44-18v-9a13 13 0 0 1 13-13h62a13 13 0 0 1 13 13v9z" colours={Tint.blue} />
      <Path d="M-20-48v15M20-48v15" stroke={Paint.ink} strokeWidth={6} strokeLinecap="round" />
      <Path d={CALENDAR_DAYS} fill={Paint.pale} />
      <Path d={box(-17, 4, 34, 16, 8)} fill={Paint.yellow} />
      <Path d={dot(-9, 12, 4.5) + dot(9, 12, 4.5)} fill={Paint.white} />
    </>
  );
}

export function Envelope() {
  return (
    <>
      <Path d="M-46-12L-4-42a7 7 0 0 1 8 0l42 30v10h-92z" fill={Paint.deep} />
      <Shaded d={box(-34, -34, 68, 60, 6)} colours={[Paint.white, Tint.shadow]} />
      <Path d="M-22-20h28M-22-9h44" stroke={Paint.pale} strokeWidth={5} strokeLinecap="round" />
      <Shaded d="M-46-12L0 18l46-30v46a8 8 0 0 1-8 8h-76a8 8 0 0 1-8-8z" colours={Tint.blue} />
      <Path
        d="M-42 40L-6 11c4-3 8-3 12 0L42 40a8 8 0 0 1-4 2h-76a8 8 0 0 1-4-2z"
        fill={Paint.soft}
        opacity={0.35}
      />
    </>
  );
}

export function Passport() {
  return (
    <>
      <G transform="rotate(10)">
        <Shaded d={box(-12, -46, 50, 74, 5)} colours={[Paint.white, Tint.shadow]} />
        <Path d="M14-34h16M14-24h16M14-14h10" stroke={Paint.pale} strokeWidth={4} strokeLinecap="round" />
      </G>
      <Shaded d={box(-34, -42, 60, 84, 8)} colours={Tint.blue} />
      <Path d="M-34-34a8 8 0 0 1 8-8h3v84h-3a8 8 0 0 1-8-8z" fill={Paint.deep} opacity={0.7} />
      <G fill="none" stroke={Paint.yellow} strokeWidth={2.6}>
        <Circle cx={2} cy={-8} r={15} />
        <Path d="M-13-8h30M2-23c-9 9-9 21 0 30c9-9 9-21 0-30" />
      </G>
      <Path d={box(-10, 20, 24, 5, 2.5)} fill={Paint.yellow} />
    </>
  );
}

export function Globe() {
  return (
    <>
      <Shaded d={dot(0, 0, 42)} colours={[Paint.pale, Paint.soft, Paint.blue]} />
      <Path d={globeLand} fill={Paint.white} stroke={Paint.white} strokeWidth={0.8} strokeLinejoin="round" />
      <Path d="M30-30a42 42 0 0 1-60 60a48 48 0 0 0 60-60z" fill={Paint.deep} opacity={0.16} />
      <Circle r={42} fill="none" stroke={Paint.blue} strokeWidth={2.5} />
    </>
  );
}

export function Person() {
  return (
    <>
      <Shaded d="M-38 46c0-20 10-30 26-33h24c16 3 26 13 26 33z" colours={Tint.blue} />
      <Path d="M-12 13L0 26l12-13l5 2L2 38h-4l-15-23z" fill={Paint.white} />
      <Path d="M-9 2H9v12L0 24l-9-10z" fill={Tint.skinShade} />
      <Path d="M-22-18a22 23 0 0 1 44 0c1 4 1 9-1 13h-42c-2-4-2-9-1-13z" fill={Paint.ink} />
      <Path d="M-18-14c8 0 16-4 20-10c4 6 9 9 16 10v4C18 4 10 11 0 11S-18 4-18-10z" fill={Tint.skin} />
      <Path d={dot(-7, -7, 1.9) + dot(7, -7, 1.9)} fill={Paint.ink} />
      <Path
        d="M-5.500 1.500q5.500 5 11 0"
        fill="none"
        stroke={Paint.ink}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </>
  );
}

/** Two who travel together. */
export function Couple() {
  return (
    <>
      <At x={-20} y={0} scale={0.86}>
        <Person />
      </At>
      <At x={22} y={6} scale={0.86}>
        <Path d="M-25-14a25 27 0 0 1 50 0c0 18 3 26 5 36h-60c2-10 5-18 5-36z" fill={Tint.wood} />
        <Shaded d="M-34 40c0-19 9-28 23-31h22c14 3 23 12 23 31z" colours={[Paint.yellow, Paint.orange]} />
        <Path d="M-9 2H9v9q-9 9-18 0z" fill={Tint.skinShade} />
        <Path d="M-18-14c12 0 20-5 24-12c2 7 6 11 12 12v4C18 4 10 11 0 11S-18 4-18-10z" fill={Tint.skin} />
        <Path d={dot(-7, -7, 1.9) + dot(7, -7, 1.9)} fill={Paint.ink} />
        <Path
          d="M-5.500 1.500q5.500 5 11 0"
          fill="none"
          stroke={Paint.ink}
          strokeWidth={2}
          strokeLinecap="round"
        />
      </At>
    </>
  );
}

export function Bubbles() {
  return (
    <>
      <Shaded
        d="M-42-40h58a12 12 0 0 1 12 12v22a12 12 0 0 1-12 12h-38l-16 14v-14h-4a12 12 0 0 1-12-12v-22a12 12 0 0 1 12-12z"
        colours={Tint.blue}
      />
      <Path d={dot(-32, -17, 4) + dot(-14, -17, 4) + dot(4, -17, 4)} fill={Paint.white} />
      <Shaded
        d="M4 0h38a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10h-2v12l-13-12h-23a10 10 0 0 1-10-10v-18a10 10 0 0 1 10-10z"
        colours={[Paint.white, Tint.shadow]}
      />
      <Path d="M7 14h30M7 24h18" stroke={Paint.pale} strokeWidth={5} strokeLinecap="round" />
    </>
  );
}

export function Island() {
  return (
    <>
      <Circle cx={28} cy={-24} r={15} fill={Paint.yellow} />
      <Shaded d="M-60 33h120c-6 14-30 20-60 20s-54-6-60-20z" colours={[Paint.soft, Paint.blue]} />
      <Shaded
        d="M-50 34c10-13 30-18 50-18s40 5 50 18c-16 5-84 5-100 0z"
        colours={[Tint.sunlight, Paint.sand]}
      />
      <Path d="M-9 24c4-18 3-34-5-48l5-1c10 15 13 32 10 50z" fill={Tint.wood} />
      <Path d={fronds(-12, -25, 34)} fill={Tint.leaf} />
      <Path d={fronds(-12, -26, 31, true)} fill={Tint.leafLit} />
      <Path d="M-38 42h20M8 44h28" stroke={Paint.white} strokeWidth={3} strokeLinecap="round" opacity={0.8} />
    </>
  );
}

export function CityMap() {
  return (
    <>
      <Shaded d="M-50-28l32-12v72l-32 12z" colours={[Paint.white, Tint.shadow]} />
      <Shaded d="M-18-40l36 12v72l-36-12z" colours={[Paint.pale, Paint.soft]} />
      <Shaded d="M18-28l32-12v72l-32 12z" colours={[Paint.white, Tint.shadow]} />
      <Path d="M-50-6l32-10v12l-32 10zM22 22l28-10v12L22 34z" fill={Tint.leafLit} opacity={0.5} />
      <Path
        d="M-40 24c8-10 16-4 22-12s12-14 24-8s18 0 26-10"
        fill="none"
        stroke={Paint.blue}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray={[1, 8]}
      />
      <Ellipse cx={32} cy={2} rx={8} ry={3} fill={Paint.ink} opacity={0.2} />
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
      <Path d="M0-48v60" stroke={Paint.ink} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M0-48l14 4l-14 5z" fill={Paint.red} />
      <Shaded d="M5-38c20 10 33 26 35 44c-12 3-23 3-35 1z" colours={[Paint.white, Tint.shadow]} />
      <Shaded d="M-5-32c-14 10-26 22-30 38c10 3 20 3 30 1z" colours={[Paint.pale, Paint.soft]} />
      <Shaded d="M-50 12c34 5 66 5 100-2c-4 20-15 30-32 30h-36c-16 0-27-10-32-28z" colours={Tint.blue} />
      <Path d="M-49 17c34 5 66 4 98-2l-1.500 5c-32 6-62 7-95 2z" fill={Paint.yellow} />
    </>
  );
}

export function Gift() {
  return (
    <>
      <Shaded d={box(-36, -8, 72, 50, 7)} colours={Tint.blue} />
      <Path d="M-36-4h72v8h-72z" fill={Paint.ink} opacity={0.25} />
      <Shaded d={box(-42, -22, 84, 20, 6)} colours={[Paint.soft, Paint.blue]} />
      <Shaded d="M-7-22h14v64H-7z" colours={[Paint.yellow, Paint.orange]} />
      <Path
        d="M0-22c-8-2-26-2-26-14s18-10 26 14c8-24 26-26 26-14s-18 12-26 14z"
        fill="none"
        stroke={Paint.yellow}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Circle cy={-22} r={5} fill={Paint.orange} />
    </>
  );
}

/** Rests on the ground under an object. */
export function Shade({ width = 46 }: { width?: number }) {
  return <Ellipse rx={width} ry={5} fill={Paint.soft} opacity={0.5} />;
}

/** A bug without harm. */
export function Ladybird() {
  return (
    <>
      <Path
        d="M40-2q4-16 14-18M46 0q9-11 18-10M-24 32l-5 8M0 33v8M24 32l5 8"
        fill="none"
        stroke={Paint.ink}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={43} cy={14} r={18} fill={Paint.ink} />
      <Shaded
        d="M-44 33c0-32 18-52 42-52s42 20 42 52q-42 6-84 0z"
        colours={['#ff5b6b', Paint.red, '#c40a1d']}
      />
      <Path d={dot(-22, 6, 7) + dot(2, -5, 6) + dot(-6, 21, 7) + dot(22, 10, 6)} fill={Paint.ink} />
      <Path d={dot(49, 9, 4.5)} fill={Paint.white} />
      <Path d={dot(50.5, 9, 2)} fill={Paint.ink} />
      <Path d="M46 20q5 5 10-1" fill="none" stroke={Paint.white} strokeWidth={2} strokeLinecap="round" />
    </>
  );
}
