import type { IconName } from '../../../ui/components/icons/icons';
import type { CVProduct } from '../search/client/cvProduct';
import { getUSP } from './getUSP';
import type { HotelUsp } from './hotelCard';
import type { HotelCardsConfiguration } from './hotelCardsConfiguration';
import type { HotelCardsDictionary } from './hotelCardsDictionary';
import { USPType } from './uspType';

/** What a card may show. */
const uspIcons: Readonly<Partial<Record<USPType, IconName>>> = {
  [USPType.LengthOfStay]: 'moon',
  [USPType.Beach]: 'beach',
  [USPType.SkiLift]: 'ski',
  [USPType.FreeCancellation]: 'shield',
  [USPType.MealPlan]: 'breakfast',
  [USPType.TravelExtraPack]: 'check-ol',
  [USPType.FlightIncluded]: 'flight',
  [USPType.AdultsOnly]: 'adults_only',
  [USPType.FreeWifi]: 'free_wifi',
  [USPType.SwimmingPool]: 'pool',
  [USPType.SeaFront]: 'sea_front',
  [USPType.Spa]: 'spa',
  [USPType.Parking]: 'parking',
  [USPType.Children]: 'children',
  [USPType.Entertainment]: 'entertainment',
};

/** The hotel's selling points, its length of stay first. A hotel that is sold out has none. */
export const adaptHotelUsp = (
  product: CVProduct,
  dictionary: HotelCardsDictionary,
  configuration: HotelCardsConfiguration,
): HotelUsp[] =>
  getUSP({ product, dictionary, configuration }).flatMap(({ icon: type, text }) => {
    const icon = type && uspIcons[type];
    return icon ? [{ type, icon, text }] : [];
  });
