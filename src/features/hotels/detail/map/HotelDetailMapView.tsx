import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapCircles, MapMarker, MapProps } from '../../../../platform/map/mapTypes';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Color } from '../../../../ui/tokens/color';
import { getShadowStyle, ShadowType } from '../../../../ui/tokens/shadows';
import type { Coordinates } from '../../hotelDetailRecords';
import { CityMap } from '../../map/CityMap';
import { getCircleRadius, getShiftedCentre } from './secretArea';

const OPENING_ZOOM = 13;
const DEEPEST_ZOOM = 20;

type HotelDetailMapViewProps = {
  coordinates: Coordinates;
  isVelamaskHotel: boolean;
  /** For those who don't see the map. */
  address?: string;
};

/** A pin; for a secret hotel only the area that it lies in. */
export function HotelDetailMapView({ coordinates, isVelamaskHotel, address }: HotelDetailMapViewProps) {
  const { latitude, longitude } = coordinates;
  const content = useMemo(() => {
    const place = { latitude, longitude };
    const region: MapProps['region'] = { center: [longitude, latitude], zoom: OPENING_ZOOM };
    return isVelamaskHotel
      ? { region, circles: [describeArea(place)] }
      : { region, markers: [describePin(place)] };
  }, [latitude, longitude, isVelamaskHotel]);
  return <CityMap {...content} label={address} minZoom={1} maxZoom={DEEPEST_ZOOM} />;
}

function describeArea(hotel: Coordinates): MapCircles {
  const centre = getShiftedCentre(hotel);
  return {
    id: 'radiusCircle',
    at: [[centre.longitude, centre.latitude]],
    paint: {
      'circle-color': Color.velamask_hotel_radius_circle,
      'circle-stroke-width': 1,
      'circle-stroke-color': Color.primary400,
      'circle-radius': getCircleRadius(centre),
    },
  };
}

const describePin = ({ latitude, longitude }: Coordinates): MapMarker => ({
  id: 'hotel',
  at: [longitude, latitude],
  view: (
    <View style={styles.pin} testID="HotelDetailMarker">
      <View style={styles.head}>
        <Icon name="hotel" size={20} color={Color.gray0} />
      </View>
      <View style={styles.tip} />
    </View>
  ),
});

const HEAD = 40;
const TIP = 8;

const styles = StyleSheet.create({
  // The tip stands on the hotel: as much room below it as the pin is high.
  pin: { alignItems: 'center', marginBottom: HEAD + TIP, pointerEvents: 'none' },
  head: {
    alignItems: 'center',
    justifyContent: 'center',
    width: HEAD,
    height: HEAD,
    borderRadius: HEAD / 2,
    borderWidth: 2,
    borderColor: Color.gray0,
    backgroundColor: Color.primary400,
    ...getShadowStyle(ShadowType.shadow1Image),
  },
  tip: {
    width: 0,
    height: 0,
    // Into the white edge, which would part it from the head.
    marginTop: -3,
    borderLeftWidth: TIP - 1,
    borderRightWidth: TIP - 1,
    borderTopWidth: TIP,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: Color.primary400,
  },
});
