import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { LandscapeName } from './landscapeNames';
import { LANDSCAPE_FIELD, landscapes } from './landscapes';

export type LandscapeProps = { name: LandscapeName; style?: StyleProp<ImageStyle>; testID?: string };

/** A drawn view that covers its box like a photograph. */
export function Landscape({ name, style, testID }: LandscapeProps) {
  const Drawing = landscapes[name];
  return (
    <View style={[styles.box, style]} testID={testID}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${LANDSCAPE_FIELD.width} ${LANDSCAPE_FIELD.height}`}
        preserveAspectRatio="xMidYMid slice"
      >
        <Drawing />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
