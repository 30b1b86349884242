/** Codes under which the back end counts and filters. */
export const Facility = {
  FreeWifi: '0',
  Pets: '1',
  Accessibility: '2',
  Parking: '3',
  Pool: '4',
  Children: '5',
  Spa: '6',
  AdultsOnly: '7',
  Entertainment: '8',
  Seafront: '9',
  HealthSafety: '10',
  Kitchen: '11',
} as const;
/**
 * As a type, the union of the codes "0" to "11". They are strings, while property types and meal
 * plans are numbers, so the two cannot be mixed up unnoticed.
 */
export type Facility = (typeof Facility)[keyof typeof Facility];

export const PropertyType = {
  Hotel: 1,
  Resort: 2,
  Apartment: 3,
  Hostel: 4,
  Motel: 5,
  CountryHouse: 6,
  GuestHouse: 7,
  BedAndBreakfast: 8,
  Villa: 9,
  BoatHotel: 10,
  Campsite: 11,
  Riad: 12,
  Ryokan: 13,
  Aparthotel: 14,
} as const;
export type PropertyType = (typeof PropertyType)[keyof typeof PropertyType];

/**
 * mealPlansOf lists the plans of a hotel in this ascending order.
 */
export const MealPlan = { RoomOnly: 1, Breakfast: 2, HalfBoard: 3, FullBoard: 4, AllInclusive: 5 } as const;
export type MealPlan = (typeof MealPlan)[keyof typeof MealPlan];
