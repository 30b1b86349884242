import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { ILLUSTRATION_FIELD, type IllustrationName, illustrations } from './illustrations';

type IllustrationProps = {
  name: IllustrationName;
  /** In points; the width follows. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Illustration({ name, height = ILLUSTRATION_FIELD.height, style, testID }: IllustrationProps) {
  const Drawing = illustrations[name];
  const { width: fieldWidth, height: fieldHeight } = ILLUSTRATION_FIELD;
  return (
    <Svg
      width={(height * fieldWidth) / fieldHeight}
      height={height}
      viewBox={`0 0 ${fieldWidth} ${fieldHeight}`}
      style={style}
      testID={testID}
    >
      <Drawing />
    </Svg>
  );
}
