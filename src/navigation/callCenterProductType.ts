/** The products that the sales phone line of web pages knows. */
export const CallCenterProductType = {
  flight: 'flight',
  dp: 'dp',
  hotel: 'hotel',
  holidays: 'holidays',
  to: 'to',
} as const;
export type CallCenterProductType = (typeof CallCenterProductType)[keyof typeof CallCenterProductType];
