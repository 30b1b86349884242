import type { GetSearchPath } from '../liveSearch/liveSearchReply';

const createGetPathParameters =
  (productType: string): GetSearchPath =>
  (apiType) => [
    { key: '{apiType}', value: apiType },
    { key: '{productType}', value: productType },
  ];

export const getHotelSearchPathParameters = createGetPathParameters('Hotel');
export const getDpSearchPathParameters = createGetPathParameters('HotelFlight');
