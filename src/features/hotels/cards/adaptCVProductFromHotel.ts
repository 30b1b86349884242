import type { HotelPlace, HotelProduct, NearbyPlace } from '../hotelProduct';
import type { CVProduct } from '../search/client/cvProduct';

const adaptDistance = (place?: NearbyPlace) =>
  place && { distanceM: place.distanceInMeters, name: place.name };

const adaptPlace = ({ cityId, distanceUsp, tagId, ...place }: HotelPlace): CVProduct['geo'] => ({
  cityDisplayName: place.cityDisplayName,
  cityName: place.cityName,
  countryName: place.countryName,
  distanceUsp: distanceUsp && {
    nearestBeach: adaptDistance(distanceUsp.beach),
    nearestSkiLift: adaptDistance(distanceUsp.skiLift),
  },
  origin: place.origin,
  tagId: tagId ?? 0,
  internalIdCity: cityId,
});

/** The one place where a hotel changes into the words of the card rules. Packages add their transport themselves. */
export function adaptCVProductFromHotel({
  accommodation,
  dates,
  geo,
  promotions,
  rate,
}: HotelProduct): CVProduct {
  const { facilities, reviewsCount, starsCount, ...rest } = accommodation;
  const { disabledGuest, seaFront, ...otherFacilities } = facilities;
  const { velaMaskHotel, ...flags } = rate.flags;
  return {
    accommodation: {
      ...rest,
      facilities: { ...otherFacilities, disableGuest: disabledGuest, seafront: seaFront },
      reviewsNum: reviewsCount,
      stars: starsCount,
    },
    dates,
    geo: adaptPlace(geo),
    promotions,
    rate: {
      features: rate.features,
      offers: rate.offers,
      price: rate.price,
      pricePlus: rate.pricePlus,
      tep: rate.tep,
      flags: { ...flags, vmh: velaMaskHotel },
    },
  };
}
