import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import { Landscape } from '../../ui/components/illustrations/Landscape';
import type { LandscapeName } from '../../ui/components/illustrations/landscapes';
import { flipGameScenes } from './FlipGameScenes';

const landscapes: readonly LandscapeName[] = [
  'beach',
  'exotic',
  'ski',
  'city',
  'spa',
  'anywhere',
  'room',
  'secretHotel',
];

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
    ...landscapes.map((name) => <Landscape key={name} name={name} style={StyleSheet.absoluteFill} />),
  ],
};
