import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { LiveRegion } from '../../../ui/components/LiveRegion';
import { Spinner } from '../../../ui/components/Spinner';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export function HotelCheckoutLoader() {
  return (
    <ImageTitleDescriptionLoader
      image="hotelCheckout"
      title={getLocalizedValueFor('mobile_app.hdp.detail.checkout.loader.title')}
      description={getLocalizedValueFor('mobile_app.hdp.detail.checkout.loader.description')}
    />
  );
}

type Props = { image: IllustrationName; title: string; description: string };

/** Covers its parent while something takes longer than a moment. */
function ImageTitleDescriptionLoader({ image, title, description }: Props) {
  return (
    <LiveRegion text={`${title} ${description}`} style={styles.layer}>
      <Illustration name={image} height={PICTURE_HEIGHT} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      <Spinner size={SPINNER_SIZE} />
    </LiveRegion>
  );
}

const PICTURE_HEIGHT = 168;
const SPINNER_SIZE = 40;
const { center } = FontAlignment;

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: LayoutDimensions.spacing8x,
    backgroundColor: Color.gray0,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, center, Color.gray800),
    marginTop: LayoutDimensions.spacing4x,
  },
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.gray400),
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing8x,
  },
});
