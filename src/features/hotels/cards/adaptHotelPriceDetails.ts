import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import type { CVProduct } from '../search/client/cvProduct';
import type { HotelCardPriceDetails } from './hotelCard';

/** Younger prices count as fresh. */
const MINUTES_OF_FRESHNESS = 20;

export function adaptHotelPriceDetails(
  { rate: { price } }: Pick<CVProduct, 'rate'>,
  language: string,
  taxesIncluded: boolean,
): HotelCardPriceDetails {
  const write = (amount: number) =>
    aviqorPriceFormatter.formatPriceWithoutDecimals(language, price.currency, amount);
  const taxes = price.isPerPerson ? price.taxes : price.taxesTotal;
  const hasTaxes = taxes > 0;
  return {
    isPerPerson: price.isPerPerson,
    age: price.age > MINUTES_OF_FRESHNESS ? price.age : 0,
    price: write(price.price),
    priceBeforeDiscount: write(price.strikethrough),
    priceTotal: write(price.total.price),
    priceBeforeDiscountTotal: write(price.total.strikethrough),
    taxes: hasTaxes ? write(taxes) : undefined,
    areTaxesIncluded: taxesIncluded && hasTaxes,
  };
}
