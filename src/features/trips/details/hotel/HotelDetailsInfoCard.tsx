import { StyleSheet, View } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { StarClassification } from '../../../../ui/components/classification/StarClassification';
import { describePhoto } from '../../../../ui/components/images/describePhoto';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../../ui/components/images/FastImageWithPlaceholder';
import { ImageCounter } from '../../../../ui/components/images/ImageCounter';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { type BookingHotel, EMPTY_PROP_STR } from '../../bookingRecords';
import { ConfirmationCodeBox } from '../ActionItem';
import { CheckTimesDetail } from '../CheckTimesDetail';
import { detailStyles } from '../detailStyles';
import { LabeledLink } from './LabeledLink';

export type HotelDetailsInfoCardProps = {
  hotel: BookingHotel;
  navigateToGallery: () => void;
  onDescriptionPress?: () => void;
  onMapsPress: () => void;
  onMapsLongPress: () => void;
  onContactPress: () => void;
  onContactLongPress: () => void;
  onEmailPress: () => void;
  onEmailLongPress: () => void;
  onConfirmationCopyPress: () => void;
};

const PICTURE_HEIGHT = 160;
const LINK_HIT_SLOP = { top: 12, bottom: 12 };

/** The booked hotel, and how to reach it. */
export function HotelDetailsInfoCard({ hotel, navigateToGallery, ...actions }: HotelDetailsInfoCardProps) {
  const { name, description, checkTimes, contact, confirmationCode, providerName } = hotel;
  const title = name ?? getLocalizedValueFor('app.my_bookings.timeline.stay');
  return (
    <View style={detailStyles.card}>
      <HotelPicture title={title} images={hotel.images} onPress={navigateToGallery} />
      <Text role="heading" style={[detailStyles.cardTitle, styles.title]}>
        {title}
      </Text>
      <StarClassification stars={hotel.rating} />
      {description ? (
        <Touchable
          accessibilityRole="link"
          disabled={!actions.onDescriptionPress}
          hitSlop={LINK_HIT_SLOP}
          style={styles.description}
          onPress={actions.onDescriptionPress}
        >
          <Text style={[detailStyles.text, detailStyles.underlined]}>
            {getLocalizedValueFor('app.my_bookings.details.hotel.description')}
          </Text>
        </Touchable>
      ) : null}
      <CheckTimesDetail
        departureDate={hotel.startDate}
        returnDate={hotel.endDate}
        checkIn={checkTimes.checkIn}
        checkOut={checkTimes.checkOut}
      />
      <LabeledLink
        label={getLocalizedValueFor('app.my_bookings.details.hotel.address')}
        content={hotel.address.fullAddress}
        iconSource="location"
        onPress={actions.onMapsPress}
        onLongPress={actions.onMapsLongPress}
      />
      {contact.phoneNumber ? (
        <LabeledLink
          label={getLocalizedValueFor('app.my_bookings.details.hotel.contact')}
          content={contact.phoneNumber}
          iconSource="phone"
          onPress={actions.onContactPress}
          onLongPress={actions.onContactLongPress}
        />
      ) : null}
      {contact.email ? (
        <LabeledLink
          label={getLocalizedValueFor('app.my_bookings.details.hotel.email')}
          content={contact.email}
          iconSource="mail"
          onPress={actions.onEmailPress}
          onLongPress={actions.onEmailLongPress}
        />
      ) : null}
      <ConfirmationCodeBox
        label={getLocalizedValueFor('app.my_bookings.details.hotel.confirmation_code')}
        content={confirmationCode || EMPTY_PROP_STR}
        disabled={!confirmationCode}
        onPress={actions.onConfirmationCopyPress}
      />
      {providerName ? (
        <Text style={[detailStyles.smallText, styles.provider]}>
          {getLocalizedWithPlaceHoldersValueFor('app.my_bookings.details.hotel.provided_by', [providerName])}
        </Text>
      ) : null}
    </View>
  );
}

type HotelPictureProps = { title: string; images: BookingHotel['images']; onPress: () => void };

/** One picture is shown already: only more of them make a gallery. */
function HotelPicture({ title, images, onPress }: HotelPictureProps) {
  const address = images[0]?.url;
  const picture = (
    <ShadowView type={ShadowType.shadow1Image} borderRadius={LayoutDimensions.spacing2x}>
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Card}
        // Addresses of pictures are kept without their scheme.
        source={address && `https:${address}`}
        style={styles.picture}
      />
      {images.length > 1 && <ImageCounter maxCount={images.length} containerStyle={styles.counter} />}
    </ShadowView>
  );
  return images.length > 1 ? (
    <Touchable aria-label={`${title}, ${describePhoto(0, images.length)}`} onPress={onPress}>
      {picture}
    </Touchable>
  ) : (
    picture
  );
}

const styles = StyleSheet.create({
  picture: { height: PICTURE_HEIGHT, borderRadius: LayoutDimensions.spacing2x },
  counter: { top: LayoutDimensions.spacing2x, opacity: 0.6 },
  title: { marginTop: LayoutDimensions.spacing4x },
  description: { alignSelf: 'flex-start', marginTop: LayoutDimensions.spacing2x },
  provider: { marginTop: LayoutDimensions.spacing3x },
});
