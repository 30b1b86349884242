import { mergeTables } from '../mergeTables';
import { account } from './main/account';
import { bookingStatus } from './main/bookingStatus';
import { bookings } from './main/bookings';
import { bookingsAncillaries } from './main/bookingsAncillaries';
import { bookingWidget } from './main/bookingWidget';
import { chat } from './main/chat';
import { checkout } from './main/checkout';
import { consent } from './main/consent';
import { corvantaDeals } from './main/corvantaDeals';
import { favourites } from './main/favourites';
import { flashSales } from './main/flashSales';
import { flight } from './main/flight';
import { general } from './main/general';
import { hdp } from './main/hdp';
import { hdpDetail } from './main/hdpDetail';
import { home } from './main/home';
import { inspireWidget } from './main/inspireWidget';
import { notifications } from './main/notifications';
import { profile } from './main/profile';
import { search } from './main/search';
import { support } from './main/support';
import { tripDetails } from './main/tripDetails';

export const FrenchMain = mergeTables(
  general,
  account,
  profile,
  support,
  chat,
  checkout,
  favourites,
  flashSales,
  corvantaDeals,
  hdp,
  hdpDetail,
  bookings,
  bookingsAncillaries,
  search,
  flight,
  home,
  inspireWidget,
  tripDetails,
  bookingStatus,
  bookingWidget,
  consent,
  notifications,
);
