import {
  type GetHotelMarketOptions,
  getHotelMarketOptions,
} from '../../hotels/search/query/getHotelMarketOptions';

/** The prices of packages never include taxes. */
export const getDpMarketOptions: GetHotelMarketOptions = () => ({
  ...getHotelMarketOptions(),
  taxesIncluded: false,
});
