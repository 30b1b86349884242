import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import { Landscape } from '../../ui/components/illustrations/Landscape';
import { landscapeNames } from '../../ui/components/illustrations/landscapeNames';
import { flipGameScenes } from './FlipGameScenes';

/** Pictures that fill the whole screen of the game. */
export const FlipGameBackgrounds: { backgrounds: readonly ReactElement[] } = {
  backgrounds: [
    ...flipGameScenes.map((Scene) => (
      <Svg
        key={Scene.name}
        width="100%"
        height="100%"
        viewBox="0 0 100 200"
        preserveAspectRatio="xMidYMid slice"
        style={StyleSheet.absoluteFill}
      >
        <Scene />
      </Svg>
    )),
    ...landscapeNames.map((name) => <Landscape key={name} name={name} style={StyleSheet.absoluteFill} />),
  ],
};
