import { StyleSheet, View } from 'react-native';
import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../../core/config/featureFlags/isFeatureFlagEnabled';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { GenericListFilterSection } from '../../../../ui/components/lists/GenericListFilterSection';
import { GenericListAccessorySelectionType } from '../../../../ui/components/lists/GenericTypeWithAccessoryItemList';
import { TitleAndContentSection } from '../../../../ui/components/lists/TitleAndContentSection';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { AvailableFilters } from '../../hotelFilters';
import {
  HotelDealsFiltersTextWithIconMap,
  HotelDealsFiltersType,
  type TextWithIcon,
} from '../filterVocabulary';
import { MarkdownSwitchItem } from '../MarkdownSwitchItem';
import { isDisabled, toChoices } from '../toChoices';

type DealsFilterSectionProps = {
  isLoading: boolean;
  dealsToDisplay: readonly HotelDealsFiltersType[];
  selectedDeals: readonly HotelDealsFiltersType[];
  availablePromotions?: AvailableFilters['commonFilters']['promotions'];
  onChange: (selectedDeals: HotelDealsFiltersType[]) => void;
};

export function DealsFilterSection({
  isLoading,
  dealsToDisplay,
  selectedDeals,
  availablePromotions,
  onChange,
}: DealsFilterSectionProps) {
  return (
    <GenericListFilterSection
      title={getLocalizedValueFor('mobile_app.hdp.filters.deals')}
      type={GenericListAccessorySelectionType.Switch}
      itemsToDisplay={toChoices(dealsToDisplay, availablePromotions).map((deal) =>
        // Nobody counts the prices that only the app has.
        deal.item === HotelDealsFiltersType.AppOnlyPrice ? { item: deal.item } : deal,
      )}
      selectedItems={selectedDeals}
      disabled={isLoading}
      showBottomDivider
      rowItemToDisplay={(deal) => <TextWithIconItem textWithIcon={getDealsFiltersTextWithIcon(deal)} />}
      onChange={onChange}
    />
  );
}

/** Where the brand has deals of its own, these are its flash sales. */
const getDealsFiltersTextWithIcon = (deal: HotelDealsFiltersType): TextWithIcon =>
  deal === HotelDealsFiltersType.FlashSales && isFeatureFlagEnabled(FeatureFlagKey.CorVantaDeals)
    ? { textKey: 'mobile_app.hdp.filters.deals.corvanta_deals', icon: 'corvantaDeals' }
    : HotelDealsFiltersTextWithIconMap[deal];

function TextWithIconItem({ textWithIcon: { icon, textKey } }: { textWithIcon: TextWithIcon }) {
  return (
    <View style={styles.item}>
      <Icon name={icon} size={16} color={Color.primary400} />
      <Text style={styles.text}>{getLocalizedValueFor(textKey)}</Text>
    </View>
  );
}

type SwitchSectionProps = { isLoading: boolean };

type FreeCancellationFilterSectionProps = SwitchSectionProps & {
  freeCancellation: boolean;
  counter?: number;
  onPress: (freeCancellation: boolean) => void;
};

export function FreeCancellationFilterSection({
  isLoading,
  freeCancellation,
  counter,
  onPress,
}: FreeCancellationFilterSectionProps) {
  return (
    <TitleAndContentSection title={getLocalizedValueFor('mobile_app.hdp.filters.free_cancellation')}>
      <MarkdownSwitchItem
        title={getLocalizedValueFor('mobile_app.hdp.filters.free_cancellation.text')}
        value={freeCancellation}
        counter={counter}
        disabled={isLoading || isDisabled(counter)}
        onPress={onPress}
      />
    </TitleAndContentSection>
  );
}

type DirectFlightsFilterSectionProps = SwitchSectionProps & {
  directFlights: boolean;
  onPress: (direct: boolean) => void;
};

/** Only for packages. */
export function DirectFlightsFilterSection({
  isLoading,
  directFlights,
  onPress,
}: DirectFlightsFilterSectionProps) {
  return (
    <TitleAndContentSection title={getLocalizedValueFor('app.my_bookings.timeline.flight')}>
      <MarkdownSwitchItem
        title={getLocalizedValueFor('mobile_app.search.cards.flight.direct')}
        value={directFlights}
        disabled={isLoading}
        onPress={onPress}
      />
    </TitleAndContentSection>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
    flexShrink: 1,
  },
});
