import type { ReactElement } from 'react';
import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Color } from '../../tokens/color';
import { At, Bed, Cloud, Globe, Plane } from './objects';
import { Paint } from './paints';

/** Landscapes fill their box and may lose a part at its edges: what matters stands in the middle. */
export const LANDSCAPE_FIELD = { width: 300, height: 200 };

function Sky({ id, top, bottom }: { id: string; top: string; bottom: string }) {
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={top} />
          <Stop offset="1" stopColor={bottom} />
        </LinearGradient>
      </Defs>
      <Rect width={300} height={200} fill={`url(#${id})`} />
    </>
  );
}

function Palm({ paint }: { paint: string }) {
  return (
    <>
      <Path d="M-4 60c5-22 4-44-3-62l7-2c10 20 11 42 8 64z" fill={paint} />
      <Path
        d="M-2-2c-14-16-34-14-44 0c16-5 30-3 44 0c-18 0-30 12-30 28c9-14 19-22 30-28c2 16 14 26 28 26c-10-8-19-16-28-26c16 6 32 2 40 12c0-18-20-28-40-12c6-14 18-20 30-20c-14-11-30-1-30 20z"
        fill={paint}
      />
    </>
  );
}

function Beach() {
  return (
    <>
      <Sky id="beach" top={Paint.soft} bottom={Paint.ground} />
      <Circle cx={222} cy={44} r={20} fill={Paint.yellow} />
      <At x={84} y={46} scale={0.8}>
        <Cloud />
      </At>
      <Path d="M0 92h300v60H0z" fill={Paint.sea} />
      <Path d="M0 112q38 10 75 0t75 0t75 0t75 0v50H0z" fill={Paint.soft} opacity={0.5} />
      <Path d="M0 140c60-18 120 8 180-6s90-10 120-4v70H0z" fill={Paint.white} />
      <Path d="M0 148c60-18 120 8 180-6s90-10 120-4v62H0z" fill={Paint.sand} />
      <G transform="translate(150 116) rotate(-12)">
        <Path d="M0-44v98" stroke={Paint.ink} strokeWidth={4} strokeLinecap="round" />
        <Path d="M-52-2a52 46 0 0 1 104 0z" fill={Paint.red} />
        <Path d="M-20-2a22 46 0 0 1 20-46a22 46 0 0 1 20 46z" fill={Paint.white} />
      </G>
      <Path d="M176 168l58-6l8 12l-60 7z" fill={Paint.blue} />
    </>
  );
}

function Exotic() {
  return (
    <>
      <Sky id="exotic" top={Paint.orange} bottom={Paint.sand} />
      <Circle cx={150} cy={116} r={44} fill={Paint.white} opacity={0.55} />
      <Path d="M0 124h300v76H0z" fill={Paint.deep} />
      <Path d="M118 136h64M106 148h88M124 160h52" stroke={Paint.sand} strokeWidth={4} strokeLinecap="round" />
      <Path d="M0 172c50-24 92-16 124 6c50-8 110-14 176 6v16H0z" fill={Paint.ink} />
      <At x={64} y={104} scale={1.15} turn={-6}>
        <Palm paint={Paint.ink} />
      </At>
      <At x={226} y={116} scale={0.95} turn={10}>
        <Palm paint={Paint.ink} />
      </At>
    </>
  );
}

function Pine({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) {
  return (
    <At x={x} y={y} scale={scale}>
      <Path d="M0-30l12 18h-6l10 16h-7l11 16h-40l11-16h-7l10-16h-6z" fill={Paint.deep} />
      <Path d="M0-30l6 9c-4 3-8 3-12 0z" fill={Paint.white} />
    </At>
  );
}

function Ski() {
  return (
    <>
      <Sky id="ski" top={Paint.blue} bottom={Paint.pale} />
      <Path d="M-20 160L70 44l48 62l34-42l110 130z" fill={Paint.soft} />
      <Path
        d="M70 44l24 31l-12 10l-14-9l-16 10l-9-10zM152 64l24 29l-14 8l-12-8l-14 8l-7-13z"
        fill={Paint.white}
      />
      <Path d="M140 180L236 58l84 110z" fill={Paint.deep} />
      <Path d="M236 58l26 34l-14 10l-14-9l-14 11l-10-13z" fill={Paint.white} />
      <Path d="M0 150c70-22 130 22 190 4s80-14 110-8v54H0z" fill={Paint.white} />
      <Path d="M60 200c30-14 50-18 92-20s56-14 66-26" fill="none" stroke={Paint.pale} strokeWidth={4} />
      <Pine x={38} y={146} />
      <Pine x={70} y={158} scale={0.75} />
      <Pine x={252} y={150} scale={0.9} />
    </>
  );
}

const TOWERS = [
  { x: 20, top: 96, width: 40, paint: Paint.soft },
  { x: 56, top: 66, width: 36, paint: Paint.blue },
  { x: 98, top: 88, width: 34, paint: Paint.deep },
  { x: 170, top: 80, width: 38, paint: Paint.deep },
  { x: 212, top: 56, width: 34, paint: Paint.blue },
  { x: 250, top: 92, width: 36, paint: Paint.soft },
];

function City() {
  return (
    <>
      <Sky id="city" top={Paint.pale} bottom={Color.warning50} />
      <Circle cx={150} cy={74} r={30} fill={Paint.yellow} opacity={0.8} />
      {TOWERS.map(({ x, top, width, paint }) => (
        <G key={x}>
          <Rect x={x} y={top} width={width} height={120} rx={3} fill={paint} />
          <Path
            d={`M${x + 10} ${top + 14}v70M${x + width - 10} ${top + 14}v70`}
            stroke={Paint.yellow}
            strokeWidth={5}
            strokeDasharray={[6, 8]}
          />
        </G>
      ))}
      <Path d="M150 34l7 46h-14zM138 82h24v80h-24z" fill={Paint.ink} />
      <Circle cx={150} cy={100} r={8} fill={Paint.white} />
      <Path d="M150 95v5l4 2" fill="none" stroke={Paint.ink} strokeWidth={2} strokeLinecap="round" />
      <Path d="M0 162h300v38H0z" fill={Paint.soft} />
      <Path d="M0 158h300v7H0z" fill={Paint.ink} />
      <Path d="M28 180h44M120 186h60M222 178h48" stroke={Paint.white} strokeWidth={4} strokeLinecap="round" />
    </>
  );
}

function Spa() {
  return (
    <>
      <Sky id="spa" top={Color.success50} bottom={Paint.pale} />
      <Ellipse cx={150} cy={166} rx={128} ry={22} fill={Paint.sea} opacity={0.35} />
      <Ellipse cx={150} cy={164} rx={90} ry={14} fill={Paint.sea} opacity={0.45} />
      <Path d="M212 160c-18-30-10-66 16-92c12 36 8 70-16 92z" fill={Paint.green} />
      <Path d="M216 160c4-28 22-46 48-52c-2 28-20 48-48 52z" fill={Paint.leaf} />
      <Ellipse cx={146} cy={150} rx={52} ry={16} fill={Paint.ink} />
      <Ellipse cx={150} cy={122} rx={40} ry={14} fill={Paint.deep} />
      <Ellipse cx={146} cy={97} rx={29} ry={12} fill={Paint.soft} />
      <Ellipse cx={149} cy={76} rx={19} ry={9} fill={Paint.white} />
      <G transform="translate(74 150)">
        <Path
          d="M0 0c-18-2-28-12-30-26c14 0 26 8 30 26c-6-18-2-32 8-42c10 12 10 28-2 42c6-14 16-20 30-20c-2 14-14 22-36 20z"
          fill={Paint.red}
          opacity={0.75}
        />
        <Circle cx={3} cy={-6} r={5} fill={Paint.yellow} />
      </G>
    </>
  );
}

function Anywhere() {
  return (
    <>
      <Sky id="anywhere" top={Paint.deep} bottom={Paint.soft} />
      <At x={150} y={112} scale={1.5}>
        <Globe />
      </At>
      <Path
        d="M44 146c-16-30 50-74 128-92"
        fill="none"
        stroke={Paint.white}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeDasharray={[1, 9]}
      />
      <At x={214} y={48} scale={0.62} turn={-16}>
        <Plane />
      </At>
      <At x={52} y={50} scale={0.7}>
        <Cloud />
      </At>
      <At x={262} y={150} scale={0.8}>
        <Cloud />
      </At>
    </>
  );
}

function Room() {
  return (
    <>
      <Rect width={300} height={200} fill={Paint.ground} />
      <Rect y={158} width={300} height={42} fill={Paint.pale} />
      <Rect x={112} y={26} width={76} height={52} rx={4} fill={Paint.white} />
      <Path d="M118 72l18-22l14 14l12-12l20 20z" fill={Paint.soft} />
      <Path d="M244 158V96" stroke={Paint.ink} strokeWidth={4} />
      <Path d="M230 98l6-24h16l6 24z" fill={Paint.yellow} />
      <At x={140} y={120} scale={1.3}>
        <Bed />
      </At>
    </>
  );
}

function SecretHotel() {
  return (
    <>
      <Sky id="secretHotel" top={Color.velamask_hotel} bottom={Color.flash_sales_secondary} />
      <Path
        d="M40 40h0M82 66h0M246 36h0M268 84h0M206 62h0M30 104h0"
        stroke={Paint.sand}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Rect x={98} y={52} width={104} height={148} rx={8} fill={Paint.white} opacity={0.16} />
      <Path
        d="M116 74h0M150 74h0M184 74h0M116 158h0M184 158h0"
        stroke={Paint.sand}
        strokeWidth={12}
        strokeLinecap="round"
      />
      <Path
        d="M132 106a18 17 0 1 1 26 15c-6 4-8 6-8 13M150 150h0"
        fill="none"
        stroke={Paint.white}
        strokeWidth={9}
        strokeLinecap="round"
      />
    </>
  );
}

const drawings = {
  anywhere: Anywhere,
  beach: Beach,
  exotic: Exotic,
  ski: Ski,
  city: City,
  spa: Spa,
  /** Stands in for the missing picture of a room. */
  room: Room,
  /** Stands in for the pictures of a hotel whose name is told after booking. */
  secretHotel: SecretHotel,
};

export type LandscapeName = keyof typeof drawings;

export const landscapes: Record<LandscapeName, () => ReactElement> = drawings;
