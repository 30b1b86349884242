import { memo, type ReactElement, type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { isSecretHotel } from '../promotionType';
import { AlternativeDatesSection, type OnDatesUpdated } from './AlternativeDatesSection';
import { FavouriteHeart } from './FavouriteHeart';
import type { HotelCardPriceTexts } from './getHotelCardPriceTexts';
import { HotelCardMainDetails } from './HotelCardMainDetails';
import { HotelCardPromotions } from './HotelCardPromotions';
import { HotelGalleryCarousel } from './HotelGalleryCarousel';
import { HotelPriceDetails } from './HotelPriceDetails';
import { HotelPriceFooter } from './HotelPriceFooter';
import type { HotelCardModel } from './hotelCard';
import { PromotionTimer } from './PromotionTimer';
import { getPromotionTimerStyle } from './promotionStyles';
import { SoldOutLine } from './SoldOutLine';
import { HotelCardLondonEye, USPListView } from './USPListView';

export type HotelCardViewProps = {
  hotelCard: HotelCardModel;
  /** What the price is for, and the line for the whole stay. */
  priceTexts: HotelCardPriceTexts;
  hideFullPrice?: boolean;
  /** Stands before the price; a text is struck through. */
  strikethroughPriceText?: string | ReactElement;
  /** The whole list is about one promotion, so the cards don't name it. */
  isInPromotionSection?: boolean;
  showProductLabel?: boolean;
  onPress: () => void;
  /** Without it, a hotel that is sold out offers no other dates. */
  onDatesUpdated?: OnDatesUpdated;
  /** Inside the `PreferencesContext` of the search whose city the hotel is kept under. */
  showFavourite?: boolean;
  onFavouritePress?: (productId: number) => void;
  testID?: string;
};

/** A hotel or package of a list. */
export const HotelCardView = memo(function HotelCardView(props: HotelCardViewProps) {
  const { hotelCard, onPress, testID = '' } = props;
  const [isPressed, setIsPressed] = useState(false);
  const isAvailable = !hotelCard.soldOut;
  const card = isAvailable ? (
    <ShadowView
      type={ShadowType.shadow6}
      borderRadius={RADIUS}
      viewStyle={[styles.card, isPressed && styles.pressed]}
      testID={testID}
    >
      {/* What has a press of its own lies beside this area or over it, never inside: one tap does one thing. */}
      <Pressable
        accessibilityRole="button"
        testID={`${testID}Clickable`}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        onPress={onPress}
      >
        <Gallery hotelCard={hotelCard} />
        <View style={styles.content}>
          <Details hotelCard={hotelCard} />
          <Price {...props} />
        </View>
      </Pressable>
      <Footer hotelCard={hotelCard} />
      <Overlays {...props} />
    </ShadowView>
  ) : (
    <View style={[styles.card, styles.outline]} testID={testID}>
      <Gallery hotelCard={hotelCard} />
      <View style={styles.content}>
        <View aria-disabled style={styles.soldOutDetails}>
          <Details hotelCard={hotelCard} />
        </View>
        <SoldOut {...props} />
      </View>
      <Overlays {...props} />
    </View>
  );
  return hotelCard.highlight ? <Highlight testID={`${testID}Highlighted`}>{card}</Highlight> : card;
});

/** The hotel that the traveller asked for by name. */
function Highlight({ testID, children }: { testID: string; children: ReactNode }) {
  return (
    <View style={styles.highlight} testID={testID}>
      <View style={styles.highlightTitle}>
        <Icon name="star" size={16} color={Color.primary400} />
        <Text style={styles.highlightText}>{getLocalizedValueFor('mobile_app.search.hotel.highlight')}</Text>
      </View>
      {children}
    </View>
  );
}

type CardProps = Pick<HotelCardViewProps, 'hotelCard'>;

const Gallery = memo(function Gallery({ hotelCard }: CardProps) {
  return (
    <HotelGalleryCarousel
      images={hotelCard.accommodation.gallery}
      isVelamaskHotel={isSecretHotel(hotelCard.promotions)}
    />
  );
});

const Details = memo(function Details({ hotelCard }: CardProps) {
  const { accommodation, hasLondonEye, lengthOfStay, rating, usp } = hotelCard;
  return (
    <View style={styles.details}>
      <HotelCardMainDetails
        location={accommodation.location}
        name={accommodation.name}
        lengthOfStay={lengthOfStay}
        stars={rating.stars}
        rating={rating.hotelRating}
        ratingType={rating.hotelReviewClass}
        reviewCount={rating.hotelReviewCount}
      />
      {hasLondonEye && <HotelCardLondonEye />}
      <USPListView uspList={usp} />
    </View>
  );
});

function Price({
  hotelCard: { priceDetails, productLabel, promotions },
  priceTexts,
  hideFullPrice,
  strikethroughPriceText,
  isInPromotionSection = false,
  showProductLabel,
}: HotelCardViewProps) {
  return (
    <View style={styles.price}>
      {!isInPromotionSection && <HotelCardPromotions promotions={promotions} />}
      {priceDetails.price !== '' && (
        <HotelPriceDetails
          productLabel={productLabel}
          mainPromotionType={promotions[0]?.promotionType}
          isCachedPrice={priceDetails.age > 0}
          price={priceDetails.price}
          priceText={priceTexts.groupedPriceText}
          strikethroughPrice={priceDetails.priceBeforeDiscount}
          strikethroughPriceText={strikethroughPriceText}
          totalPriceDisplayText={priceTexts.totalPriceDisplayText}
          hideFullPrice={hideFullPrice}
          showProductLabel={showProductLabel}
        />
      )}
    </View>
  );
}

const Footer = memo(function Footer({ hotelCard: { priceDetails, productLabel } }: CardProps) {
  return (
    <HotelPriceFooter
      productLabel={productLabel}
      // Beside the taxes of the whole stay stands its whole price.
      price={priceDetails.isPerPerson ? priceDetails.price : priceDetails.priceTotal}
      ageMinutes={priceDetails.age}
      taxes={priceDetails.taxes}
      areTaxesIncluded={priceDetails.areTaxesIncluded}
      rowStyle={styles.footer}
    />
  );
});

function SoldOut({ hotelCard, onDatesUpdated }: HotelCardViewProps) {
  return (
    <>
      <SoldOutLine />
      {onDatesUpdated && (
        <AlternativeDatesSection
          alternativeDates={hotelCard.alternativeDates}
          onDatesUpdated={onDatesUpdated}
        />
      )}
    </>
  );
}

/** In the upper corners of the photos. */
function Overlays({ hotelCard, showFavourite = false, onFavouritePress }: HotelCardViewProps) {
  const [main] = hotelCard.promotions;
  const isTimed = Boolean(main?.expirationTime && getPromotionTimerStyle(main.promotionType));
  return (
    <>
      {isTimed && (
        <View style={styles.timer}>
          <PromotionTimer hotelPromotion={main} />
        </View>
      )}
      {showFavourite && !isSecretHotel(hotelCard.promotions) && (
        <View style={styles.heart}>
          <FavouriteHeart
            productId={hotelCard.productId}
            hotelName={hotelCard.accommodation.name}
            onFavouritePress={onFavouritePress}
          />
        </View>
      )}
    </>
  );
}

const RADIUS = LayoutDimensions.spacing2x;
const PADDING = LayoutDimensions.spacing4x;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, backgroundColor: Color.gray0 },
  outline: { borderWidth: 1, borderColor: Color.gray100 },
  pressed: { opacity: 0.5 },
  content: { gap: LayoutDimensions.spacing3x, padding: PADDING },
  details: { gap: LayoutDimensions.spacing2x },
  price: { alignItems: 'flex-end', gap: LayoutDimensions.spacing2x },
  footer: { marginTop: -LayoutDimensions.spacing2x, paddingHorizontal: PADDING, paddingBottom: PADDING },
  soldOutDetails: { opacity: 0.4 },
  timer: { position: 'absolute', top: PADDING, left: PADDING, pointerEvents: 'none' },
  heart: { position: 'absolute', top: PADDING, right: PADDING },
  highlight: {
    margin: -LayoutDimensions.spacing,
    padding: LayoutDimensions.spacing,
    borderRadius: LayoutDimensions.spacing3x,
    backgroundColor: Color.primary50,
  },
  highlightTitle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing2x,
  },
  highlightText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.primary400),
});
