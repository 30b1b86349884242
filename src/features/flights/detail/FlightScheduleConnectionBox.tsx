import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { VerticalDashedDivider } from '../../../ui/components/layout/VerticalDashedDivider';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type FlightScheduleConnectionBoxProps = { duration: string; testID?: string };

/** The wait for the next flight. */
export function FlightScheduleConnectionBox({ duration, testID }: FlightScheduleConnectionBoxProps) {
  const [height, setHeight] = useState<number>();
  return (
    <View style={styles.row} testID={testID}>
      <VerticalDashedDivider
        verticalHeight={height}
        marginHorizontal={LayoutDimensions.spacing5x}
        dashesHeight={6}
        dashesTopMargin={1}
        dashColor={Color.gray200}
      />
      <View style={styles.box} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Icon name="clock" size={16} color={Color.gray400} />
        <Text style={styles.text}>
          {getLocalizedValueFor('app.flight.results.connection_time')} {duration}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: LayoutDimensions.spacing2x },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing3x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
