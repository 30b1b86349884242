import { SearchProductType } from '../model/searchVocabulary';

/** The kinds of place that the suggestion service knows. */
export const HintaroLocationType = {
  Airport: 'Airport',
  City: 'City',
  Tag: 'Tag',
  Country: 'Country',
  Region: 'Region',
  Hotel: 'Hotel',
} as const;
export type HintaroLocationType = (typeof HintaroLocationType)[keyof typeof HintaroLocationType];

const airportKinds: readonly string[] = [
  HintaroLocationType.Airport,
  HintaroLocationType.Country,
  HintaroLocationType.Region,
];
const destinationKinds: readonly string[] = [
  HintaroLocationType.City,
  HintaroLocationType.Tag,
  HintaroLocationType.Country,
  HintaroLocationType.Hotel,
];

/** Flights start and end at airports; so does the way to a package's destination. */
export const shouldUseHintaroAirportsEndpoint = (
  productType: SearchProductType,
  isSelectingOrigin: boolean,
): boolean =>
  productType === SearchProductType.flight || (productType === SearchProductType.dp && isSelectingOrigin);

/** Whether the field takes places of this kind. */
export function isLocationTypeSupported(
  kind: string,
  productType: SearchProductType,
  isSelectingOrigin: boolean,
): boolean {
  if (productType === SearchProductType.hotel && isSelectingOrigin) {
    return false;
  }
  const isAirportField = productType === SearchProductType.flight || isSelectingOrigin;
  return (isAirportField ? airportKinds : destinationKinds).includes(kind);
}
