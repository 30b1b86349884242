import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import type { IconName } from '../../../ui/components/icons/icons';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { RecentSearch } from '../../search/model/recentSearch';
import type { SearchProductType } from '../../search/model/searchVocabulary';
import { travellerHelper } from '../../search/model/travellerHelper';
import { getFormattedTripDates } from '../../trips/list/getFormattedTripDates';
import { CircleButton } from './CircleButton';
import { formatTitle } from './formatTitle';
import { RecentSearchPicture } from './RecentSearchPicture';

const productIcons: Readonly<Record<SearchProductType, IconName>> = {
  flight: 'flight',
  hotel: 'hotel',
  'hotel-sunrise': 'hotel',
  dp: 'flightHotel',
  holiday: 'package',
  'french-to': 'package',
};

type Props = {
  recentSearch: RecentSearch;
  onPress: () => void;
  onRemovePress: () => void;
  /** The position of the card. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function RecentSearchesListItem({ recentSearch, onPress, onRemovePress, testID = '', style }: Props) {
  const { image, searchMask, searchProductType } = recentSearch;
  const { origin, destination, departureDate, returnDate, travellers } = searchMask;
  const title = destination ? formatTitle(origin, destination) : '';
  const dates = getFormattedTripDates(departureDate, returnDate ?? undefined) ?? '';
  const count = travellerHelper.getTotalNumber(travellers);
  return (
    <ShadowView
      type={ShadowType.shadow6}
      borderRadius={LayoutDimensions.spacing2x}
      marginsStyle={styles.margins}
      viewStyle={[styles.card, style]}
    >
      <Touchable
        aria-label={[title, dates].join(', ')}
        style={styles.content}
        testID={`RecentSearchesCard#${testID}`}
        onPress={onPress}
      >
        <RecentSearchPicture image={image} testID={`RecentSearchesCardImage#${testID}`} />
        <View style={styles.column}>
          <View>
            <Text numberOfLines={2} style={styles.title} testID={`RecentSearchesCardTitle#${testID}`}>
              {title}
            </Text>
            <Text numberOfLines={1} style={styles.dates} testID={`RecentSearchesCardDates#${testID}`}>
              {dates}
            </Text>
          </View>
          <View style={styles.chips}>
            <ChipWithIconsAndLabels
              type={ChipWithIconAndLabelType.light}
              iconsAndLabels={[{ icon: productIcons[searchProductType] }]}
              testID={`RecentSearchProduct${searchProductType}`}
              touchableDisabled
            />
            <ChipWithIconsAndLabels
              type={ChipWithIconAndLabelType.light}
              iconsAndLabels={[{ icon: 'aIconsAccount', label: String(count) }]}
              testID={`RecentSearchTravellers#${count}`}
              touchableDisabled
            />
          </View>
        </View>
      </Touchable>
      <View style={styles.remove}>
        <CircleButton
          image="close"
          label={`${getLocalizedValueFor('app.general.delete')}: ${title}`}
          testID={`RecentSearchesCardCloseCTA#${testID}`}
          onPress={onRemovePress}
        />
      </View>
    </ShadowView>
  );
}

const PADDING = LayoutDimensions.spacing2x;
const REMOVE_WIDTH = LayoutDimensions.spacing6x;

const styles = StyleSheet.create({
  margins: { marginTop: LayoutDimensions.spacing3x, marginBottom: LayoutDimensions.spacing4x },
  card: { backgroundColor: Color.gray0 },
  content: { flexDirection: 'row', padding: PADDING },
  column: { flex: 1, justifyContent: 'space-between', marginLeft: LayoutDimensions.spacing3x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
    marginRight: REMOVE_WIDTH + LayoutDimensions.spacing2x,
  },
  dates: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
  },
  chips: { flexDirection: 'row', gap: LayoutDimensions.spacing2x },
  remove: { position: 'absolute', top: PADDING, right: PADDING },
});
