import { use, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { followFocus } from '../../../platform/followFocus';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { travellerHelper } from '../../search/model/travellerHelper';
import { FavouriteHeart } from '../cards/FavouriteHeart';
import { getHotelCardPriceTexts } from '../cards/getHotelCardPriceTexts';
import { HotelCardPromotions } from '../cards/HotelCardPromotions';
import { HotelPriceDetails } from '../cards/HotelPriceDetails';
import { HotelPriceFooter } from '../cards/HotelPriceFooter';
import { HotelRatingReviewSection } from '../cards/HotelRatingReviewSection';
import type { HotelCardModel } from '../cards/hotelCard';
import { SoldOutLine } from '../cards/SoldOutLine';
import { isSecretHotel } from '../promotionType';
import { PreferencesContext } from '../results/PreferencesContext';
import { mapShadow } from './markerStyles';

export type HotelMapCardProps = {
  hotelCard: HotelCardModel;
  showFavourite?: boolean;
  onFavouritePress?: (productId: number) => void;
  onPress: () => void;
};

/** The hotel whose marker was tapped. */
export function HotelMapCard({
  hotelCard,
  showFavourite = false,
  onFavouritePress,
  onPress,
}: HotelMapCardProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { accommodation, priceDetails, productLabel, promotions, rating, soldOut = false } = hotelCard;
  const [mainPromotion] = promotions;
  const button = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another marker leads here again.
  useEffect(() => followFocus(button.current), [hotelCard.productId]);
  const rooms = use(PreferencesContext)?.searchPreferences?.rooms ?? [];
  const { groupedPriceText, totalPriceDisplayText } = getHotelCardPriceTexts({
    price: priceDetails.priceTotal,
    nights: accommodation.accNights,
    rooms: rooms.length,
    travellers: travellerHelper.getTotalNumber(rooms),
    isPerPerson: priceDetails.isPerPerson,
  });
  const press = {
    onPressIn: () => setIsPressed(true),
    onPressOut: () => setIsPressed(false),
    onPress,
    disabled: soldOut,
  };
  return (
    <View style={[styles.card, isPressed && styles.pressed]} testID="HotelMapCard">
      <Pressable {...press} accessible={false} aria-hidden tabIndex={-1} style={styles.picture}>
        <Thumbnail key={hotelCard.productId} picture={accommodation.gallery[0]} />
      </Pressable>
      {/* The taxes have a press of their own, so they lie beside this area. */}
      <View style={styles.content}>
        <Pressable
          {...press}
          ref={button}
          accessibilityRole="button"
          style={styles.details}
          testID="HotelMapCardClickable"
        >
          <Text numberOfLines={2} style={styles.name}>
            {accommodation.name}
          </Text>
          <HotelRatingReviewSection
            stars={rating.stars}
            rating={rating.hotelRating}
            ratingType={rating.hotelReviewClass}
            reviewCount={rating.hotelReviewCount}
            shortLabel
            style={styles.rating}
          />
          {soldOut ? (
            <SoldOutLine />
          ) : (
            <View style={styles.price}>
              <HotelCardPromotions promotions={promotions.slice(0, 1)} />
              <HotelPriceDetails
                productLabel={productLabel}
                mainPromotionType={mainPromotion?.promotionType}
                isCachedPrice={priceDetails.age > 0}
                price={priceDetails.price}
                priceText={groupedPriceText}
                strikethroughPrice={priceDetails.priceBeforeDiscount}
                totalPriceDisplayText={totalPriceDisplayText}
              />
            </View>
          )}
        </Pressable>
        {!soldOut && (
          <HotelPriceFooter
            key={hotelCard.productId}
            productLabel={productLabel}
            // Beside the taxes of the whole stay stands its whole price.
            price={priceDetails.isPerPerson ? priceDetails.price : priceDetails.priceTotal}
            ageMinutes={priceDetails.age}
            taxes={priceDetails.taxes}
            areTaxesIncluded={priceDetails.areTaxesIncluded}
          />
        )}
      </View>
      {showFavourite && !isSecretHotel(promotions) && (
        <View style={styles.heart}>
          <FavouriteHeart
            productId={hotelCard.productId}
            hotelName={hotelCard.accommodation.name}
            onFavouritePress={onFavouritePress}
          />
        </View>
      )}
    </View>
  );
}

function Thumbnail({ picture }: { picture?: string }) {
  const [source] = useState(() =>
    adaptCloudinaryImageToTargetSize(picture, TargetSizeType.THUMBNAIL, EcoCloudinaryConfiguration),
  );
  return (
    <FastImageWithPlaceholder
      type={FastImageWithPlaceholderType.Thumbnail}
      source={source}
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}

const PICTURE_WIDTH = 100;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
    boxShadow: mapShadow,
  },
  pressed: { opacity: 0.5 },
  picture: { width: PICTURE_WIDTH },
  content: { flex: 1, padding: LayoutDimensions.spacing3x },
  details: { gap: LayoutDimensions.spacing },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  // On small phones what guests think stands below the stars.
  rating: { flexWrap: 'wrap', rowGap: LayoutDimensions.spacing },
  price: { alignItems: 'flex-end', gap: LayoutDimensions.spacing },
  heart: { position: 'absolute', top: LayoutDimensions.spacing2x, left: LayoutDimensions.spacing2x },
});
