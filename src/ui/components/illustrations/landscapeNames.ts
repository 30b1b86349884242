export const landscapeNames = [
  'anywhere',
  'beach',
  'exotic',
  'ski',
  'city',
  'spa',
  /** Stands in for the missing picture of a room. */
  'room',
  /** Stands in for the pictures of a hotel whose name is told after booking. */
  'secretHotel',
] as const;

export type LandscapeName = (typeof landscapeNames)[number];
