import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalisedValueForCount } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

const FEW_ROOMS = 5;

/** Says when only a few rooms are left. */
export function RoomAvailabilityAlertLabel({
  roomsCount = 0,
  style,
}: {
  roomsCount?: number;
  style?: StyleProp<ViewStyle>;
}) {
  if (!(roomsCount >= 1 && roomsCount <= FEW_ROOMS)) {
    return null;
  }
  return (
    <View style={[styles.row, style]} testID="RoomAvailabilityAlertLabel">
      <Icon name="timer" size={16} color={Color.danger500} />
      <Text style={styles.text}>
        {getLocalisedValueForCount(roomsCount, {
          one: 'mobile_app.hdp.detail.room_left',
          many: 'mobile_app.hdp.detail.rooms_left',
        })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  text: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, FontAlignment.left, Color.danger500),
});
