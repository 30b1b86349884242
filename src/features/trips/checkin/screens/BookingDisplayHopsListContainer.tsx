import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NetworkAssets } from '../../../../core/networking/networkAssets';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Illustration } from '../../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import { type FindFlightsListItem, getHopsListToBeShown } from './getHopsListToBeShown';
import { TappableTitleSection } from './TappableTitleSection';

const PICTURE_HEIGHT = 132;

type Props = {
  bookingId: number;
  /** Without one the flights of all legs are listed. */
  legId?: string;
  description: string;
  image: IllustrationName;
  onPress: (item: FindFlightsListItem) => void;
};

/** The flights that are checked in one by one. */
export function BookingDisplayHopsListContainer({ bookingId, legId, description, image, onPress }: Props) {
  const tripDetails = bookingsStore(tripDetailsSelectorById(bookingId));
  const { bottom } = useSafeAreaInsets();
  if (!tripDetails) {
    return null;
  }
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom + LayoutDimensions.spacing4x,
        },
      ]}
      testID="BookingTripFindFlightsContainer"
    >
      <Illustration name={image} height={PICTURE_HEIGHT} style={styles.picture} />
      <Text style={styles.text}>{description}</Text>
      {getHopsListToBeShown(tripDetails, legId).map((item) => (
        <TappableTitleSection
          key={`${item.legId}-${item.procedureHopId}`}
          title={<BookingTripFindFlightsCardTitle item={item} />}
          subtitle={item.airlineName}
          icon={`${NetworkAssets.airlineIcons}${item.airlineCode}.png`}
          onPress={() => onPress(item)}
        />
      ))}
    </ScrollView>
  );
}

function BookingTripFindFlightsCardTitle({ item }: { item: FindFlightsListItem }) {
  const { departure, arrival, legId, procedureHopId = '' } = item;
  return (
    <View style={styles.route} testID={`${legId}-${procedureHopId}`}>
      <Text style={styles.place}>{departure}</Text>
      <Icon name="flight" size={16} color={Color.gray800} />
      <Text style={styles.place}>{arrival}</Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { gap: LayoutDimensions.spacing4x, paddingTop: LayoutDimensions.spacing4x },
  picture: { alignSelf: 'center' },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  place: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
});
