import { StyleSheet, View } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { TravellersRoom } from '../../model/searchRecords';
import { travellerHelper } from '../../model/travellerHelper';
import { RoomTravellers } from './RoomTravellers';
import { changeAdults, changeChildAge, changeChildren } from './roomChanges';

type Props = {
  room: TravellersRoom;
  /** Counted from 1. */
  number: number;
  /** How many travellers the whole search can still take. */
  remainingTravellers: number;
  hasError: boolean;
  onChange: (room: TravellersRoom) => void;
  /** The first room stays. */
  onRemove?: () => void;
};

export function RoomCard({ room, number, remainingTravellers, hasError, onChange, onRemove }: Props) {
  const title = getLocalizedWithPlaceHoldersValueFor('mobile_app.search.room_number', [String(number)]);
  const removeTitle = getLocalizedValueFor('mobile_app.search.remove');
  return (
    <RoomTravellers
      room={room}
      number={number}
      adultsTitleKey="mobile_app.search.adults"
      childrenTitleKey="mobile_app.search.children"
      maximumAdults={travellerHelper.getTotalNumberOfRemainingAdultsPerRoom(room, remainingTravellers)}
      maximumChildren={travellerHelper.getTotalNumberOfAllowedChildrenPerRoom(room, remainingTravellers)}
      shouldHighlightOnError={hasError}
      header={
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {onRemove && (
            <Touchable aria-label={`${removeTitle}: ${title}`} style={styles.remove} onPress={onRemove}>
              <Text style={styles.removeTitle}>{removeTitle}</Text>
            </Touchable>
          )}
        </View>
      }
      onAdultsChange={(step) => onChange(changeAdults(room, step))}
      onChildrenChange={(step) => onChange(changeChildren(room, step))}
      onChildAgeChange={(index, age) => onChange(changeChildAge(room, index, age))}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: LayoutDimensions.spacing11x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  remove: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  removeTitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.right,
    Color.primary400,
  ),
});
