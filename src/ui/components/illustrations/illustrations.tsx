import type { ReactElement } from 'react';
import { Circle } from 'react-native-svg';
import type { IconShape } from '../icons/iconShapes';
import { dot } from './forms';
import {
  At,
  Badge,
  Bed,
  Boat,
  Bubbles,
  Calendar,
  CityMap,
  Cloud,
  Couple,
  Envelope,
  Gift,
  Globe,
  Island,
  Passport,
  Person,
  Phone,
  Plane,
  Shade,
  Suitcase,
} from './objects';
import { Paint, Tint } from './paints';
import { Shaded } from './shading';

/** Every illustration is drawn on a field of this size. */
export const ILLUSTRATION_FIELD = { width: 200, height: 160 };

export const THING = { x: 100, y: 84 };
export const BADGE = { x: 146, y: 112, scale: 0.95 };

/** One thing on a round ground between clouds, with a badge that tells what happened to it. */
function scene(thing: ReactElement, badge?: IconShape, badgePaint?: string) {
  return () => (
    <>
      <Backdrop />
      <At {...THING}>{thing}</At>
      {badge && (
        <At {...BADGE}>
          <Badge shape={badge} paint={badgePaint} />
        </At>
      )}
    </>
  );
}

export function Backdrop() {
  return (
    <>
      <Shaded d={dot(100, 80, 74)} colours={Tint.ground} />
      <At x={36} y={50} scale={0.62}>
        <Cloud colours={Tint.paleCloud} />
      </At>
      <At x={170} y={36} scale={0.46}>
        <Cloud colours={Tint.paleCloud} />
      </At>
      <Circle cx={48} cy={22} r={3.5} fill={Paint.yellow} />
      <At x={100} y={134}>
        <Shade />
      </At>
    </>
  );
}

const drawings = {
  // Nothing found, nothing there
  hotelNoResults: scene(<Bed />, 'search'),
  hotelNoResultsAfterFilters: scene(<Bed />, 'sliders-horizontal'),
  hotelSoldOut: scene(<Bed />, 'calendar-x', Paint.red),
  flightNoResults: scene(<Plane />, 'search'),
  flightNoResultsAfterFilters: scene(<Plane />, 'sliders-horizontal'),
  flightSessionExpired: scene(<Plane />, 'refresh-cw'),

  // Trips and account
  bookingsUnauthenticated: scene(<Suitcase />, 'lock'),
  noBookingsAuthenticated: scene(<Suitcase />, 'mail'),
  manageTrips: scene(<Suitcase />, 'calendar-days'),
  noTrips: scene(<Boat />),
  validateEmail: scene(<Envelope />, 'check', Paint.green),
  personalDetails: scene(<Person />, 'pencil'),
  signOut: scene(<Person />, 'log-out'),
  deleteAccount: scene(<Person />, 'trash-2', Paint.red),
  changeLanguage: scene(<Globe />, 'languages'),
  inspireWidget: scene(
    <Phone>
      <At x={0} y={-14} scale={0.38}>
        <Island />
      </At>
    </Phone>,
    'layout-grid',
  ),
  bookingsWidget: scene(
    <Phone>
      <At x={0} y={-14} scale={0.42}>
        <Suitcase />
      </At>
    </Phone>,
    'layout-grid',
  ),
  travelBuddies: scene(<Couple />, 'luggage'),
  couple: scene(<Couple />, 'plus'),
  passport: scene(<Passport />),
  credentials: scene(<Passport />, 'lock'),

  // Dates of the search
  calendar: scene(<Calendar />),
  flexibleDates: scene(<Calendar />, 'refresh-cw'),
  wishlistHotel: scene(<Bed />, 'heart', Paint.red),

  // Favourites
  favouritesBedWithHeart: scene(<Bed />, 'heart', Paint.red),
  favouritesManInBed: scene(<Bed isTaken />, 'heart', Paint.red),

  // Help, consent and notifications
  prioritySupport: scene(<Bubbles />, 'headset'),
  consent: scene(<Phone />, 'shield-check', Paint.green),
  notifications: scene(<Phone />, 'bell'),
  updateApp: scene(<Phone />, 'download'),
  storeRating: scene(<Phone />, 'star'),

  hotelCheckout: scene(<Bed />, 'credit-card'),

  // Fares of a flight, from the plainest to the best
  fareClassic: scene(<Plane />),
  fareFlexible: scene(<Plane />, 'calendar-days'),
  farePremium: scene(<Plane />, 'star'),

  // Offers
  hotelDiscount: scene(<Bed />, 'percent'),
  voucher: scene(<Gift />),
  luggage: scene(<Suitcase />, 'plus'),
  planner: scene(<CityMap />),
  search_product_usp_to: scene(<Island />),
  search_product_usp_hotel: scene(<Bed />, 'sun'),
  frenchToBanner: scene(<Island />),
};

export type IllustrationName = keyof typeof drawings;

export const illustrations: Record<IllustrationName, () => ReactElement> = drawings;
