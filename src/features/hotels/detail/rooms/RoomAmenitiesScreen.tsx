import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailRoom } from '../../hotelDetailRecords';
import type { HotelRoutes } from '../../routes';
import { openRoomGallery } from './openRoomGallery';
import { RoomAmenitiesList } from './RoomAmenities';
import { RoomGallery } from './RoomGallery';

const PICTURE_HEIGHT = 240;

/** Everything known about one room. */
export default function RoomAmenitiesScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<HotelRoutes, 'HotelDetailRoomAmenities'>>();
  const room = hotelDetailStore(({ rooms }) => rooms.data?.rooms.find(({ id }) => id === params.roomId));
  const isVelamaskHotel = hotelDetailStore(
    ({ hotelDetail }) => hotelDetail.data?.staticData.isVelamaskHotel ?? false,
  );

  // New prices came while it was open, and the room is no longer among them.
  const isGone = room === undefined;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isGone && isFocused) {
      navigation.goBack();
    }
  }, [isGone, isFocused, navigation]);

  return room ? (
    <RoomAmenitiesBody room={room} isVelamaskHotel={isVelamaskHotel} />
  ) : (
    <View style={styles.screen} />
  );
}

function RoomAmenitiesBody({ room, isVelamaskHotel }: { room: HotelDetailRoom; isVelamaskHotel: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const { images, descriptions, simpleAmenities, mainAmenities } = room;
  const { name } = room.roomOptions[0];
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom || LayoutDimensions.spacing4x,
        },
      ]}
    >
      <RoomGallery
        images={images}
        height={PICTURE_HEIGHT}
        isVelamaskHotel={isVelamaskHotel}
        onPress={() => openRoomGallery(images, name)}
      />
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          {name}
        </Text>
        <RoomAmenitiesList
          mainAmenities={mainAmenities}
          simpleAmenities={simpleAmenities}
          descriptions={descriptions}
          renderShowDetailsCta={false}
        />
      </View>
      {descriptions.length > 0 && (
        <View style={styles.card}>
          {descriptions.map((description, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs have nothing but their place
            <Text key={index} style={styles.text} testID={`RoomDescription${index + 1}`}>
              {description}
            </Text>
          ))}
        </View>
      )}
      {simpleAmenities.length > 0 && (
        <View style={styles.card}>
          {simpleAmenities.map(({ label }, index) => (
            <View key={label} style={styles.line} testID="SimpleAmenities">
              <View style={styles.bullet} />
              <Text style={styles.text} testID={`SimpleAmenity${index + 1}`}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      )}
    </ScrollView>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { gap: LayoutDimensions.spacing4x, paddingTop: LayoutDimensions.spacing4x },
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
    flexShrink: 1,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  bullet: { width: 4, height: 4, borderRadius: 2, backgroundColor: Color.gray800 },
});
