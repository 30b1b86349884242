import type { CVFacilities, CVProduct } from '../search/client/cvProduct';
import {
  decorateDistance,
  decorateNights,
  decoratePlusTooltip,
  decorateShortDate,
  decorateWaitingNights,
  formatPrice,
  getMealPlan,
} from './cardTexts';
import type { HotelCardsConfiguration } from './hotelCardsConfiguration';
import type { HotelCardsDictionary } from './hotelCardsDictionary';
import { USPType } from './uspType';

export const FeatureType = {
  bold: 'bold',
  normal: 'normal',
  primary: 'primary',
  waiting: 'waiting',
  danger: 'danger',
} as const;
export type FeatureType = (typeof FeatureType)[keyof typeof FeatureType];

type TooltipRow = { text?: string; amount?: string; isAccent?: true };
export type TravelExtraPackTooltip = { tepHeading?: string; list?: TooltipRow[]; tepFooter?: string };

export type UspFeature = {
  /** Empty for placeholders. */
  icon: USPType | '';
  text: string;
  featureType: FeatureType;
  iconRight?: USPType;
  tooltip?: string | TravelExtraPackTooltip;
  tooltipSize?: number;
  isLast?: true;
};

const ENOUGH_USPS = 3;
const TooltipSize = { savings: 238, travelExtraPack: 292 } as const;

type Texts = { dictionary: HotelCardsDictionary; configuration: HotelCardsConfiguration };
type UspInput = Texts & {
  product: CVProduct;
  searchParams?: { datefrom?: string; dateto?: string };
  /** The product is still being looked for. */
  isWaiting?: boolean;
};

const normal = (icon: USPType, text: string): UspFeature => ({
  icon,
  text,
  featureType: FeatureType.normal,
});

/** What speaks for a hotel: its stay first, then what it includes, filled up with facilities. */
export function getUSP(input: UspInput): UspFeature[] {
  const { product, dictionary, isWaiting = false } = input;
  const { soldOut, alternative } = product.dates;
  if (soldOut) {
    const { notAvailable = '', availableDates = '' } = dictionary.cards;
    const hasOtherDates = Array.isArray(alternative) && alternative.length > 0;
    return [
      { icon: USPType.Info, text: notAvailable, featureType: FeatureType.danger },
      ...(hasOtherDates
        ? [{ icon: '', text: availableDates, featureType: FeatureType.normal } as const]
        : []),
    ];
  }
  const features = [getStay(input), ...(isWaiting ? placeholders : getIncluded(input))];
  const max = Math.max(0, ENOUGH_USPS - features.length);
  features.push(...getFacilities({ facilities: product.accommodation.facilities, max, dictionary }));
  return features.map((feature, index) =>
    index === features.length - 1 ? { ...feature, isLast: true } : feature,
  );
}

const placeholder: UspFeature = { icon: '', text: '', featureType: FeatureType.waiting };
const placeholders = [placeholder, placeholder];

function getStay({ product, dictionary, configuration, searchParams, isWaiting }: UspInput): UspFeature {
  const { dateFrom, dateTo, nights } = product.dates;
  const [from, to] = isWaiting ? [searchParams?.datefrom, searchParams?.dateto] : [dateFrom, dateTo];
  const nightsText = isWaiting
    ? decorateWaitingNights(from, to, dictionary)
    : decorateNights(nights, dictionary);
  const { lang, country } = configuration;
  const [first, last] = [from, to].map((d) => decorateShortDate({ d, lang, country }));
  return {
    icon: USPType.LengthOfStay,
    text: `${nightsText} · ${first} - ${last}`,
    featureType: FeatureType.bold,
  };
}

function getIncluded({ product, dictionary, configuration }: UspInput): UspFeature[] {
  const { geo, rate, transport } = product;
  const { cards } = dictionary;
  const { nearestBeach, nearestSkiLift } = geo.distanceUsp ?? {};
  const mealPlan = getMealPlan(rate.features.mealPlan, dictionary);
  const features: UspFeature[] = [];
  if (nearestBeach) {
    features.push(normal(USPType.Beach, decorateDistance(nearestBeach.distanceM, cards.usp.beachDistance)));
  }
  if (nearestSkiLift) {
    features.push(
      normal(USPType.SkiLift, decorateDistance(nearestSkiLift.distanceM, cards.usp.skiliftDistance)),
    );
  }
  if (rate.flags.plus && configuration.featureToggles.plus.proposal) {
    features.push(getMemberSavings(product, { dictionary, configuration }));
  }
  if (rate.features.cancellation) {
    features.push(normal(USPType.FreeCancellation, cards.freeCancellation));
  }
  if (rate.tep?.enabled && cards.btpUsp) {
    features.push({
      icon: USPType.TravelExtraPack,
      text: cards.btpUsp,
      featureType: FeatureType.primary,
      iconRight: USPType.Info,
      tooltip: getTravelExtraPackTooltip({ product, dictionary, configuration }),
      tooltipSize: TooltipSize.travelExtraPack,
    });
  }
  if (mealPlan) {
    features.push(normal(USPType.MealPlan, mealPlan));
  }
  if (transport) {
    features.push(normal(USPType.FlightIncluded, transport.direct ? cards.direct : cards.connecting));
  }
  return features;
}

function getMemberSavings({ rate }: CVProduct, { dictionary, configuration }: Texts): UspFeature {
  const { plusSavings, plusSavingsMembers, plusTooltip, plusTooltipMembers } = dictionary.cards;
  const isMember = configuration.featureToggles.plus.profile;
  const template = (isMember ? plusTooltipMembers : plusTooltip) ?? '';
  return {
    icon: USPType.TravelExtraPack,
    text: (isMember ? plusSavingsMembers : plusSavings) ?? '',
    featureType: FeatureType.primary,
    iconRight: USPType.Info,
    tooltip: decoratePlusTooltip(configuration, template, rate.pricePlus),
    tooltipSize: TooltipSize.savings,
  };
}

export function getTravelExtraPackTooltip({
  product: { rate },
  configuration: { lang, country, currency },
  dictionary: { cards },
}: Texts & { product: Pick<CVProduct, 'rate'> }): TravelExtraPackTooltip {
  const { cost, discount, enabled, voucher } = rate.tep ?? {};
  if (!enabled) {
    return {};
  }
  const write = (amount: number) => formatPrice({ price: Math.floor(amount), lang, country, currency });
  const list: TooltipRow[] = [{ text: cards.btpTooltipBasicFare, amount: write(rate.price.strikethrough) }];
  if (cost) {
    list.push({ text: cards.btpTooltipPack, amount: write(cost) });
  }
  if (discount) {
    list.push({ text: cards.btpTooltipDiscount, amount: write(discount), isAccent: true });
  }
  if (voucher) {
    list.push({ text: cards.btpTooltipNextTrip, amount: write(voucher), isAccent: true });
  }
  return { tepHeading: cards.btpTooltipHeading, list, tepFooter: cards.btpTooltipFooter };
}

type Facility = readonly [keyof CVFacilities, USPType, keyof HotelCardsDictionary['facilities']];

/** The facilities that are worth a line, the best first. */
const facilityUsps: readonly Facility[] = [
  ['seafront', USPType.SeaFront, 'seafront'],
  ['spa', USPType.Spa, 'spa'],
  ['pool', USPType.SwimmingPool, 'swimmingpool'],
  ['parking', USPType.Parking, 'parking'],
  ['freeWifi', USPType.FreeWifi, 'freewifi'],
  ['children', USPType.Children, 'children'],
  ['adultsOnly', USPType.AdultsOnly, 'adultsonly'],
  ['entertainment', USPType.Entertainment, 'entertainment'],
];

type FacilitiesInput = {
  facilities: Partial<CVFacilities>;
  max: number;
  dictionary: Pick<HotelCardsDictionary, 'facilities'>;
};

export const getFacilities = ({ facilities, max, dictionary }: FacilitiesInput): UspFeature[] =>
  facilityUsps
    .filter(([facility]) => facilities[facility] === true)
    .slice(0, max)
    .map(([, icon, text]) => normal(icon, dictionary.facilities[text]));
