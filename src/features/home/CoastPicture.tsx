import { memo } from 'react';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { Glow, Shaded } from '../../ui/components/illustrations/shading';
import { type CoastMood, coastMoods } from './coastMoods';
import * as shapes from './coastShapes';

const { width, height } = shapes.COAST_FIELD;
const { HORIZON, SUN } = shapes;

/** A bay in a low sun. Its middle fills a phone; wide windows see more to both sides. */
export const CoastPicture = memo(function CoastPicture({ mood }: { mood: CoastMood }) {
  const paint = coastMoods[mood];
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="xMidYMid slice">
      <Shaded d={`M0 0h${width}v${HORIZON + 2}H0z`} colours={paint.sky} />
      <Shaded
        d="M330 132c4-10 16-14 28-12c4-14 22-20 36-12c8-18 36-22 48-6c14-8 30-2 34 10c14-6 28 0 32 10c20-6 40 0 52 10z"
        colours={paint.cloud}
        fades
      />
      <Shaded d="M170 104c4-8 14-10 22-7c6-11 24-12 30-1c10-5 20 0 26 8z" colours={paint.cloud} fades />
      <Glow {...SUN} radius={210} colour={paint.glow} />
      <Circle cx={SUN.x} cy={SUN.y} r={15} fill={paint.sun} />
      <Shaded
        d="M0 226c24-10 44-8 62-20c12-4 22-18 36-16c16 4 22 16 40 20c20 2 32 12 54 16c26 6 50 10 78 8c34-2 48-18 74-22c16-6 30-18 46-16c20 6 30 0 50 10l160 10v44H0z"
        colours={paint.farHills}
      />
      <Shaded
        d="M0 212c44-2 62-4 86 4c28 4 34 14 52 18c16 0 28 6 44 12c20 2 26 6 48 12H0z"
        colours={paint.hills}
      />

      <Shaded d={`M0 ${HORIZON}h${width}V${height}H0z`} colours={paint.sea} />
      <Glow x={SUN.x} y={HORIZON + 20} radius={130} colour={paint.glow} opacity={0.5} />
      <Path d={shapes.mirrored} fill={paint.mirrored} opacity={0.3} />
      <Path d={shapes.glitter} fill={paint.sun} opacity={0.85} />

      <Shaded
        d="M318 260c14-22 36-34 62-56c16-8 28-30 52-42c14-12 26-22 50-26c20-14 50-12 118-24v160H318z"
        colours={paint.ridge}
      />
      <Shaded d={shapes.slope} colours={paint.slope} />
      <Shaded
        d="M264 262c30-2 50 0 70 3c60 4 160 10 266 19v20c-30 2-40-2-60 0c-20-6-32 0-50-4c-20 2-34-8-60-8c-24 0-36-10-58-10c-20 2-30-8-50-8c-24-2-40-6-58-12z"
        colours={paint.shore}
      />
      <Path d={shapes.terraces} fill="none" stroke={paint.tree} strokeWidth={1.6} opacity={0.3} />
      <Path d={shapes.trees} fill={paint.tree} />
      <Path d={shapes.treesLit} fill={paint.treeLit} />
      <Path d="M420 200v-52h13v52z" fill={paint.wall} />
      <Path d="M428 200v-52h5v52zM424 153h2.6v8h-2.6z" fill={paint.wallShade} opacity={0.7} />
      <Path d="M418 149h17v-2.5h-2c0-9-4-10-6.5-15c-2.5 5-6.5 6-6.5 15h-2z" fill={paint.roof} />
      {shapes.village.map((row) => (
        <G key={row.height}>
          <Path d={row.walls} fill={paint.wall} />
          <Path d={row.tinted} fill={paint.wallTinted} />
          <Path d={row.shade} fill={paint.wallShade} opacity={0.55} />
          <Path d={row.windows} fill={paint.window} opacity={0.85} />
          <Path d={row.roofs} fill={paint.roof} />
        </G>
      ))}
      <Path d={shapes.cypresses} fill={paint.tree} />
      <Lighthouse paint={paint} />
      <Sail paint={paint} />

      <Shaded d={shapes.pine} colours={paint.near} />
      <Path d={shapes.pineLit} fill={paint.nearLit} opacity={0.35} />
      <Shaded d={shapes.spikes} colours={paint.near} />
      <Path d={shapes.spikesLit} fill={paint.nearLit} opacity={0.5} />
      <Shaded d={shapes.hedge} colours={paint.near} />
      <Path d={shapes.hedgeLit} fill={paint.nearLit} opacity={0.35} />
      <Path d={shapes.blossom} fill={paint.blossom} />
      <Path d={shapes.blossomLit} fill={paint.blossomLit} />
    </Svg>
  );
});

type PartProps = { paint: (typeof coastMoods)[CoastMood] };

function Lighthouse({ paint }: PartProps) {
  return (
    <>
      <Path d="M283 263l2-27h7l2 27z" fill={paint.wall} />
      <Path d="M284 246h9l.5 7h-10zM284 236h9v-2h-1.5v-5l-3-3l-3 3v5H284z" fill={paint.roof} />
    </>
  );
}

function Sail({ paint }: PartProps) {
  return (
    <>
      <Path d="M244 330c-2-26 4-52 10-70c14 20 22 44 24 70c-12 3-24 3-34 0z" fill={paint.wall} />
      <Path d="M240 331c-8 2-16 2-22-1c10-14 18-32 24-54c-3 18-4 36-2 55z" fill={paint.wallTinted} />
      <Path d="M214 335c22 3 46 3 70-2c-2 8-8 13-18 13h-34c-9 0-15-4-18-11z" fill={paint.hull} />
      <Path
        d="M222 350h52l-6 3h-38zM232 357h36l-8 3h-22zM238 365h22l-6 2h-10z"
        fill={paint.wall}
        opacity={0.6}
      />
    </>
  );
}
