/*
 * Turns the rooms of a search into the traveller fields of an analytics event: totals of adults
 * and children, plus a description of the rooms for products that allow several.
 */
import { canHandleMultiRooms } from '../model/canHandleMultiRooms';
import type { TravellersRoom } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { travellerHelper } from '../model/travellerHelper';

/** "2,2-3,10" are two adults and two children, aged 3 and 10. */
function describeRoom({ adultsNumber, children }: TravellersRoom): string {
  // Without children the dash is left out too, so one adult gives '1,0'.
  const ages = children.length > 0 ? `-${children.map(({ age }) => age).join(',')}` : '';
  return `${adultsNumber},${children.length}${ages}`;
}

export const TravellersTrackingHelper = {
  getTravellersParams(productType: SearchProductType, rooms: readonly TravellersRoom[]) {
    // Holiday events get no traveller fields from here; the empty object spreads to nothing.
    if (productType === SearchProductType.holiday) {
      return {};
    }
    // The traveller helper totals children and infants separately, so both are added up for
    // pax_child_qty. When canHandleMultiRooms is false, the room fields are absent rather than
    // empty.
    return {
      pax_adult_qty: travellerHelper.getTotalAdultsNumber(rooms),
      pax_child_qty:
        travellerHelper.getTotalChildrenNumber(rooms) + travellerHelper.getTotalInfantNumber(rooms),
      ...(canHandleMultiRooms(productType) && {
        room_details: rooms.map(describeRoom).join('#'),
        room_qty: travellerHelper.getRoomsNumber(rooms),
      }),
    };
  },
};
