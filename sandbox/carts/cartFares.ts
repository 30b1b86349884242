import { type Cart, type CartFare, flightPrice, surpriseOf } from './cart';
import { type FareTexts, fareTexts } from './fareTexts';

type Service = keyof FareTexts['services'];

/** Of the price of the flight, and whole units of the currency. */
const surcharges: Readonly<Record<CartFare['code'], readonly [number, number]>> = {
  CLASSIC: [0, 0],
  FLYFLEX: [0.08, 9],
  PLATINUM: [0.2, 29],
};
const included: Readonly<Record<CartFare['code'], readonly Service[]>> = {
  CLASSIC: [],
  FLYFLEX: ['DATE_CHANGE', 'AUTOMATIC_CHECK_IN'],
  PLATINUM: ['DATE_CHANGE', 'AUTOMATIC_CHECK_IN', 'CHECKED_BAG', 'CANCELLATION', 'PRIORITY_SUPPORT'],
};
/** What can be bought later, in whole units of the currency for each traveller. */
const soldLater: Readonly<Partial<Record<Service, number>>> = { DATE_CHANGE: 35 };
const UNIT = 100;

/** What a fare adds for each traveller, in the minor unit of the market. */
export function farePrice(cart: Cart, { code }: CartFare): number {
  const [share, start] = surcharges[code];
  return Math.round(flightPrice(cart) * share) + start * UNIT;
}

export function listFares({ flight, market }: Cart): CartFare[] {
  if (!flight || surpriseOf(flight.search, flight.offer) === 'noFares') {
    return [];
  }
  const { names } = fareTexts[market.language];
  const codes = ['PLATINUM', 'CLASSIC', 'FLYFLEX'] as const;
  return codes.map((code) => ({
    id: `fare-${code.toLowerCase()}`,
    code,
    name: names[code],
    hasCheckedBag: flight.offer.hasCheckedBag || included[code].includes('CHECKED_BAG'),
  }));
}

/** The fares as the app reads them, in no order. */
export function describeFares(cart: Cart) {
  const { market, travellers, flight } = cart;
  const fares = listFares(cart);
  if (fares.length === 0) {
    return undefined;
  }
  const { services, later, terms } = fareTexts[market.language];
  const amount = (value: number) => ({ value, currency: market.currency, scale: 2 });
  const types = Object.keys(services) as Service[];
  const item = (fare: CartFare, type: Service) => {
    const isInFlight = type === 'CHECKED_BAG' && Boolean(flight?.offer.hasCheckedBag);
    if (isInFlight || included[fare.code].includes(type)) {
      return { type, description: {}, legalDisclaimer: type === 'CANCELLATION' ? terms : undefined };
    }
    const price = soldLater[type];
    return price === undefined
      ? undefined
      : {
          type,
          // biome-ignore lint/suspicious/noTemplateCurlyInString: the app puts the amount here
          description: { traveller: later.replace('{0}', '${amountPerTraveller}') },
          metaData: { amountPerTraveller: amount(price * UNIT) },
        };
  };
  return {
    dictionary: Object.fromEntries(types.map((type) => [`fare.item.${type}.title`, services[type]])),
    fares: fares.map((fare) => {
      const own = farePrice(cart, fare);
      const each = flightPrice(cart) + own;
      return {
        id: fare.id,
        code: fare.code,
        name: fare.name,
        cost: {
          product: amount(own * travellers.length),
          totalCostNoPayFees: amount(each * travellers.length),
          totalCostNoPayFeesPerTraveller: amount(each),
        },
        items: types.flatMap((type) => item(fare, type) ?? []),
        termsAndConditionsUrl: `${market.secureSite.replace('//secure.', '//www.')}/terms`,
      };
    }),
  };
}
