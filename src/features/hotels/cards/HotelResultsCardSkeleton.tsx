import { StyleSheet, View } from 'react-native';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { PartialHotelProduct } from '../hotelProduct';
import { PHOTO_HEIGHT, USUAL_CARD_HEIGHT } from './cardSize';
import { HotelCardMainDetails } from './HotelCardMainDetails';

type HotelResultsCardSkeletonProps = {
  isLoading: boolean;
  /** A hotel that has been found already; only its price is missing. */
  partialHotelProduct?: PartialHotelProduct;
};

/** Stands where a card will be, as high as most of them. */
export function HotelResultsCardSkeleton({ isLoading, partialHotelProduct }: HotelResultsCardSkeletonProps) {
  const Blocks = isLoading ? Skeleton : View;
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={LayoutDimensions.spacing2x} viewStyle={styles.card}>
      {partialHotelProduct?.image ? (
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Card}
          source={adaptCloudinaryImageToTargetSize(
            partialHotelProduct.image,
            TargetSizeType.CARD,
            EcoCloudinaryConfiguration,
            false,
          )}
          contentFit="cover"
          style={styles.photo}
        />
      ) : (
        <Blocks>
          <SkeletonBar width="100%" height={PHOTO_HEIGHT} style={styles.square} />
        </Blocks>
      )}
      <View style={styles.content}>
        {partialHotelProduct && <FoundHotel {...partialHotelProduct} />}
        <Blocks style={styles.blocks}>
          {!partialHotelProduct && (
            <>
              <SkeletonBar width={100} height={16} />
              <SkeletonBar width={236} height={24} />
              <SkeletonBar width={100} height={16} />
            </>
          )}
          <SkeletonBar width={165} height={16} />
          <SkeletonBar width={104} height={16} style={[styles.right, styles.price]} />
          <SkeletonBar width={126} height={16} style={styles.right} />
        </Blocks>
      </View>
    </ShadowView>
  );
}

const FoundHotel = ({ location, name, lengthOfStay, rating }: PartialHotelProduct) => (
  <HotelCardMainDetails
    location={location}
    name={name}
    lengthOfStay={lengthOfStay}
    stars={rating.stars}
    rating={rating.hotelRating}
    ratingType={rating.hotelReviewClass}
    reviewCount={rating.hotelReviewCount}
  />
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', minHeight: USUAL_CARD_HEIGHT, backgroundColor: Color.gray0 },
  photo: { width: '100%', height: PHOTO_HEIGHT },
  square: { borderRadius: 0 },
  content: { flexGrow: 1, gap: LayoutDimensions.spacing3x, padding: LayoutDimensions.spacing4x },
  blocks: { flexGrow: 1, gap: LayoutDimensions.spacing3x },
  right: { alignSelf: 'flex-end' },
  price: { marginTop: 'auto' },
});
