import { Path } from 'react-native-svg';
import { dot, many, scatter } from '../forms';
import { At, Cloud, Globe, Plane } from '../objects';
import { Glow, Shaded } from '../shading';

const stars = many(40, (index) =>
  dot(scatter(index) * 300, scatter(index, 1) * 130, 0.4 + scatter(index, 2) * 0.7),
);

export function Anywhere() {
  return (
    <>
      <Shaded d="M0 0h300v200H0z" colours={['#0d4f9c', '#2f86d2', '#a6d4f2', '#ffe7cb']} />
      <Path d={stars} fill="#ffffff" opacity={0.7} />
      <Glow x={150} y={116} radius={130} colour="#eaf6ff" opacity={0.7} />
      <At x={150} y={118} scale={1.55}>
        <Globe />
      </At>
      <Path
        d="M58 152c-24-34 44-96 132-96"
        fill="none"
        stroke="#ffffff"
        strokeWidth={3}
        strokeLinecap="round"
        strokeDasharray={[1, 8]}
      />
      <At x={222} y={50} scale={0.6} turn={-10}>
        <Plane />
      </At>
      <At x={44} y={178} scale={1.1}>
        <Cloud />
      </At>
      <At x={248} y={170} scale={1.3}>
        <Cloud />
      </At>
      <At x={66} y={52} scale={0.5}>
        <Cloud />
      </At>
    </>
  );
}
