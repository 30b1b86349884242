import { cabinName } from '../flights/fares';
import { isFlight } from '../pages/bought';
import type { Order } from '../pages/orders';
import type { BookedTrip } from './bookedTrip';

/** What somebody has bought, as a trip. Its boarding passes come by themselves. */
export function toTrip({ id, language, contact, travellers, bought }: Order): BookedTrip {
  const ways = isFlight(bought) ? bought.offer.ways : (bought.ways ?? []);
  const trip = { id, language, contact, travellers, ways, services: { checkIn: ways.length > 0 } };
  if (isFlight(bought)) {
    const { offer, search, checkedBags = 0 } = bought;
    return {
      ...trip,
      cabin: cabinName(offer.ways[0].flights[0], search.trip.cabin),
      hasCabinBag: offer.hasCabinBag,
      checkedBags: offer.hasCheckedBag ? travellers.length : checkedBags,
    };
  }
  const { hotel, mealPlan, room, lastDayToCancel, stay, checkedBags = 0 } = bought;
  const { from, to, nights, rooms, adults, children } = stay;
  return {
    ...trip,
    cabin: 'Economy',
    hasCabinBag: true,
    checkedBags,
    stay: { hotel, mealPlan, room, isFinal: !lastDayToCancel, from, to, nights, rooms, adults, children },
  };
}
