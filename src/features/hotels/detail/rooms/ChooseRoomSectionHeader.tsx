/*
 * Heads the alternative rooms in the list with an explanation, and stays empty for the regular
 * ones. It gets both sections and not just its own, because the wording depends on whether regular
 * rooms stand above it.
 */
import { StyleSheet, View } from 'react-native';
import { getLocalisedValueForCount, getLocalizedValueFor } from '../../../../localization/localize';
import { InfoBox } from '../../../../ui/components/alerts/InfoBox';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { type RoomSelectionSection, RoomSelectionSectionType } from './roomSections';

type ChooseRoomSectionHeaderProps = {
  type: RoomSelectionSectionType;
  /**
   * The order counts: the first is read as regular and the second as alternative, whatever their
   * own type says.
   */
  roomsSections: readonly [regular: RoomSelectionSection, alternative: RoomSelectionSection];
};

/** Explains why there are rooms that the traveller didn't search for. */
export function ChooseRoomSectionHeader({
  type,
  roomsSections: [regular, alternative],
}: ChooseRoomSectionHeaderProps) {
  // The list asks for a header for both sections, also when one has no rooms. Without the second
  // check the explanation would stand above nothing.
  if (type === RoomSelectionSectionType.Regular || alternative.data.length === 0) {
    return null;
  }
  // Decides on heading, top margin and text together. With 0 regular rooms the box stands alone
  // and says that there are only alternatives; with 1 or more, the heading and the margin set it
  // apart from the rooms above.
  const regularRooms = regular.data.length;
  return (
    <View style={[styles.header, regularRooms > 0 && styles.afterRegular]}>
      {regularRooms > 0 && (
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('mobile_app.hdp.detail.alternative.rooms.title')}
        </Text>
      )}
      <InfoBox
        informative
        text={getLocalisedValueForCount(regularRooms, {
          zero: 'mobile_app.hdp.detail.alternative.rooms.only',
          one: 'mobile_app.hdp.detail.alternative.rooms',
          many: 'mobile_app.hdp.detail.alternative.rooms',
        })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: LayoutDimensions.spacing4x, marginBottom: LayoutDimensions.spacing4x },
  afterRegular: { marginTop: LayoutDimensions.spacing4x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
});
