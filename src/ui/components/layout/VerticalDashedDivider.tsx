import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';

const DOT_SIZE = 10;

export type VerticalDashedDividerProps = {
  /** Usually the measured height of what stands beside the line; the dashes fill it to the point. */
  verticalHeight?: number;
  dashesHeight: number;
  /** Above and below every dash. */
  dashesTopMargin: number;
  dashColor: string;
  marginHorizontal?: number;
  withInitialDot?: boolean;
  withFinalDot?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function VerticalDashedDivider({
  verticalHeight = 0,
  dashesHeight,
  dashesTopMargin,
  dashColor,
  marginHorizontal,
  withInitialDot = false,
  withFinalDot = false,
  style,
}: VerticalDashedDividerProps) {
  const period = dashesHeight + 2 * dashesTopMargin;
  const fullDashes = Math.floor(verticalHeight / period);
  const rest = verticalHeight % period;
  return (
    <View style={[styles.column, Boolean(marginHorizontal) && { marginHorizontal }, style]}>
      {withInitialDot && <View style={styles.dot} />}
      {Array.from({ length: fullDashes }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the dashes are all alike
          key={index}
          style={[
            styles.dash,
            { height: dashesHeight, marginVertical: dashesTopMargin, backgroundColor: dashColor },
          ]}
        />
      ))}
      {rest > 0 && <View style={[styles.dash, { height: rest, backgroundColor: dashColor }]} />}
      {withFinalDot && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    width: 2,
    height: '100%',
  },
  dash: {
    width: '100%',
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: Color.gray800,
  },
});
