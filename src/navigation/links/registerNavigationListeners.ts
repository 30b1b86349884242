import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import type { FlightFunnelNavigationHelper } from '../../features/flights/flightFunnelNavigationHelper';
import { ChatScreenEntryPoint } from '../../features/support/chatScreenEntryPoint';
import type { BookingNavigationHelper } from '../helpers/bookingNavigationHelper';
import type { ChatNavigationHelper } from '../helpers/chatNavigationHelper';
import type { FlashSalesNavigationHelper } from '../helpers/flashSalesNavigationHelper';
import type { SearchNavigationHelper } from '../helpers/searchNavigationHelper';
import { keepEarlyLinks } from './getInitialLink';
import { linkLookups } from './linkLookups';
import { type LinkEvent, LinkPathTypesKeys } from './linkPathTypesKeys';
import { readBookingId } from './readBookingId';
import './publishLinkEvent';

type EventBus = Pick<typeof publisherSubscriberService, 'subscribe'>;

/** A new link replaces one that is still being looked up. */
function listen(events: EventBus, key: LinkPathTypesKeys, follow: (event: LinkEvent) => void): void {
  events.subscribe(key, (event) => {
    linkLookups.leaveBehind();
    follow(event);
  });
}

const registerChatNavigationListener = withDependencies(
  (events: EventBus, chat: typeof ChatNavigationHelper) =>
    listen(events, LinkPathTypesKeys.Chat, () => chat.navigateToChat(ChatScreenEntryPoint.NeedHelp)),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.ChatNavigatorHelper,
);

const registerDealsNavigationListeners = withDependencies(
  (events: EventBus, deals: typeof FlashSalesNavigationHelper) =>
    listen(events, LinkPathTypesKeys.DealsHubFlashSales, () => deals.navigateToDealsHub()),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.FlashSalesNavigationHelper,
);

const registerFlightNavigationListener = withDependencies(
  (events: EventBus, flights: typeof FlightFunnelNavigationHelper) =>
    listen(
      events,
      LinkPathTypesKeys.FlightResults,
      (event) => void flights.handleFlightResultsDeepLink(event),
    ),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.FlightFunnelNavigationHelper,
);

const registerProductSearchNavigationListener = withDependencies(
  (events: EventBus, search: SearchNavigationHelper) =>
    listen(events, LinkPathTypesKeys.Hotel, (event) => void search().handleHotelSearchDeeplink(event)),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.SearchNavigationHelper,
);

const registerMyBookingsNavigationListener = withDependencies(
  (events: EventBus, bookings: typeof BookingNavigationHelper) =>
    listen(events, LinkPathTypesKeys.Bookings, () => bookings.navigateToBookingsScreen()),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.BookingNavigationHelper,
);

const registerBookingDetailsNavigationListener = withDependencies(
  (events: EventBus, bookings: typeof BookingNavigationHelper) =>
    listen(events, LinkPathTypesKeys.BookingsDetails, ({ params }) => {
      bookings.navigateToBookingsScreen();
      const bookingId = readBookingId(params?.bookingId);
      if (bookingId !== undefined) {
        bookings.navigateToBookingTimeline(bookingId);
      }
    }),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.BookingNavigationHelper,
);

/** Lets links open their screens. Called once per launch: a second call would open each screen twice. */
export function registerNavigationListeners(): void {
  keepEarlyLinks();
  registerChatNavigationListener();
  registerDealsNavigationListeners();
  registerFlightNavigationListener();
  registerProductSearchNavigationListener();
  registerMyBookingsNavigationListener();
  registerBookingDetailsNavigationListener();
}
