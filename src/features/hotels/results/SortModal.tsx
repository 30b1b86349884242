import { StyleSheet, View } from 'react-native';
import type { HotelSortValue } from '../../../core/stores/searchDefaults';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import {
  GenericListAccessorySelectionType,
  GenericTypeWithAccessoryItemList,
} from '../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { ListDivider } from '../../../ui/components/lists/ListDivider';
import { listCardStyles } from '../../../ui/components/lists/listCardStyles';
import { ShadowView } from '../../../ui/components/ShadowView';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { getLocalisedHotelSortValuesMap, type LocalisedSortValues } from './hotelSortValues';

export type SortModalProps<Sort extends string> = {
  values: LocalisedSortValues<Sort>;
  selectedItem: Sort;
  isVisible: boolean;
  /** A line that leads to how results are ranked. */
  isRankingCriteriaVisible: boolean;
  onItemPress: (sort: Sort) => void;
  onActionPress: () => void;
  onDismiss: () => void;
};

/** The orders that a list of results can have. */
export function SortModal<Sort extends string>({
  values,
  selectedItem,
  isVisible,
  isRankingCriteriaVisible,
  onItemPress,
  onActionPress,
  onDismiss,
}: SortModalProps<Sort>) {
  return (
    <DynamicModal isVisible={isVisible} onClose={onDismiss}>
      <ShadowView type={ShadowType.shadow10} viewStyle={styles.header}>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('mobile_app.hdp.filters.sort')}
        </Text>
      </ShadowView>
      <View
        style={[
          listCardStyles.card,
          { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
        ]}
      >
        <GenericTypeWithAccessoryItemList
          type={GenericListAccessorySelectionType.PlainCheckmark}
          itemsToDisplay={[...values.keys()].map((item) => ({ item }))}
          selectedItems={[selectedItem]}
          rowItemToDisplay={(item) => (
            <Text numberOfLines={1} style={styles.item}>
              {getLocalizedValueFor(values.get(item) ?? 'empty')}
            </Text>
          )}
          onPressFeedback
          onItemPress={onItemPress}
        />
        <ListDivider style={listCardStyles.insetDivider} />
        <RankingCriteria isVisible={isRankingCriteriaVisible} onActionPress={onActionPress} />
      </View>
    </DynamicModal>
  );
}

type HotelSortModalProps = Omit<SortModalProps<HotelSortValue>, 'values'> & {
  values: readonly HotelSortValue[];
};

export function HotelSortModal({ values, ...props }: HotelSortModalProps) {
  return <SortModal {...props} values={getLocalisedHotelSortValuesMap(values)} />;
}

type RankingCriteriaProps = { isVisible: boolean; onActionPress: () => void };

export function RankingCriteria({ isVisible, onActionPress }: RankingCriteriaProps) {
  if (!isVisible) {
    return null;
  }
  const link = getLocalizedValueFor('mobile_app.hdp.ranking_criteria_link');
  const sentence = getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.ranking_criteria', [link]);
  const linkStart = sentence.lastIndexOf(link);
  return (
    <Touchable
      accessibilityRole="link"
      aria-label={sentence}
      style={styles.ranking}
      testID="RankingUrl"
      onPress={onActionPress}
    >
      <Text style={styles.rankingText}>{sentence.slice(0, linkStart).trimEnd()}</Text>
      <View style={styles.rankingEnd}>
        <Text style={styles.rankingText}>{`\u00a0${sentence.slice(linkStart)}`}</Text>
        <Icon name="information" size={16} color={Color.gray400} />
      </View>
    </Touchable>
  );
}

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  header: { marginBottom: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, center, Color.gray800),
    marginTop: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing4x,
  },
  item: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  ranking: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
    // The German line just fits a width of 375.
    paddingHorizontal: LayoutDimensions.spacing1Half,
    paddingVertical: LayoutDimensions.spacing2x,
  },
  // The icon stays beside the link: on narrow phones both go to a second line.
  rankingEnd: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  rankingText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, center, Color.gray400),
});
