import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '../../../platform/LinearGradient';
import { PressableWithFeedback } from '../../../ui/components/buttons/PressableWithFeedback';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';

export const CARD_HEIGHT = 160;
const RADIUS = 16;

type HotelOpenSearchCardItemProps = {
  image?: string;
  cityName: string;
  countryName: string;
  onCardPress: () => void;
  testID?: string;
};

/** A destination with its picture. */
export function HotelOpenSearchCardItem({
  image,
  cityName,
  countryName,
  onCardPress,
  testID,
}: HotelOpenSearchCardItemProps) {
  return (
    <PressableWithFeedback aria-label={`${cityName}, ${countryName}`} testID={testID} onPress={onCardPress}>
      <ShadowView type={ShadowType.shadow6} borderRadius={RADIUS} viewStyle={styles.card}>
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Card}
          source={image || undefined}
          contentFit="cover"
          style={styles.picture}
        />
        {/* Also over the placeholder: the names are white. */}
        <LinearGradient colors={[Color.gradient_end, Color.gradient_start]} style={styles.shade} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.city}>
            {cityName}
          </Text>
          <Text numberOfLines={1} style={styles.country}>
            {countryName}
          </Text>
        </View>
      </ShadowView>
    </PressableWithFeedback>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, backgroundColor: Color.gray0 },
  picture: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, overflow: 'hidden' },
  shade: {
    position: 'absolute',
    top: '50%',
    right: 0,
    bottom: 0,
    left: 0,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  names: {
    position: 'absolute',
    right: LayoutDimensions.spacing4x,
    bottom: LayoutDimensions.spacing3x,
    left: LayoutDimensions.spacing4x,
  },
  city: generateFontStyleWith(FontFamily.ubuntuBold, FontType.large, left, Color.gray0),
  country: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, left, Color.gray0),
});
