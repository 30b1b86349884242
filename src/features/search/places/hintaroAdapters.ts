/*
 * Turns replies of the suggestion service into SearchLocation records. Items are first read into
 * one checked shape, useless ones are dropped, then those that the field doesn't take, and the
 * rest are mapped by kind. There is one adapter for airports, which keeps the nesting, and one for
 * destinations, which gives a flat list.
 */
import { isRecord } from '../../../core/isRecord';
import { readField, readList } from '../../../core/readField';
import { originDestinationLocationAirportDisplayNameFormatter } from '../../flights/airports/originDestinationLocationAirportDisplayNameFormatter';
import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType, type SearchProductType } from '../model/searchVocabulary';
import { HintaroLocationType, isLocationTypeSupported } from './hintaroVocabulary';
import { readPlaceFields } from './readPlaceFields';

/**
 * The Item type is derived from this list, so a name added here is both read and typed.
 */
const FIELDS = ['type', 'code', 'name', 'location', 'additionalInfo', 'cityId', 'matchInfo'] as const;

type Item = Record<(typeof FIELDS)[number], string> & { subItems: Item[] };

/**
 * An empty list passes, since it is a proper answer.
 */
export const isListOfPlaces = (reply: unknown): boolean => isRecord(reply) && Array.isArray(reply.items);

/** The one place where a reply is checked. */
const readItem = (item: unknown): Item => ({
  ...readPlaceFields(item, FIELDS),
  subItems: readList(item, 'subItems')
    .map((subItem) => readItem(readField(subItem, 'item')))
    .filter(isOfUse),
});

/**
 * Sub-items are filtered while their parent is read, so a parent without a code stays only if
 * something useful is left below it.
 */
const readItems = (reply: unknown) => readList(reply, 'items').map(readItem).filter(isOfUse);

/** No search can begin with a place that has no code; the airports below it can still be chosen. */
function isOfUse({ type, code, cityId, subItems }: Item): boolean {
  // A hotel is judged by its cityId, because that becomes the code of the place.
  return (type === HintaroLocationType.Hotel ? cityId : code) !== '' || subItems.length > 0;
}

/** Keeps the places that the field takes, with their airports below them. */
export function adaptHintaroAirportsResponse(
  reply: unknown,
  productType: SearchProductType,
  isSelectingOrigin: boolean,
  adaptItem = adaptHintaroAirportsResponseItem,
  isSupported = isLocationTypeSupported,
): SearchLocation[] {
  // Parents and sub-items face the same test. A parent that fails it takes its sub-items with it.
  const canBeChosen = ({ type }: Item) => isSupported(type, productType, isSelectingOrigin);
  return readItems(reply)
    .filter(canBeChosen)
    .map((item) => ({
      ...adaptItem(item),
      children: item.subItems.filter(canBeChosen).map((subItem) => adaptItem(subItem)),
    }));
}

export function adaptHintaroDestinationsResponse(
  reply: unknown,
  productType: SearchProductType,
  isSelectingOrigin: boolean,
  adaptItem = adaptHintaroDestinationsResponseItem,
  isSupported = isLocationTypeSupported,
): SearchLocation[] {
  return readItems(reply)
    .filter(({ type }) => isSupported(type, productType, isSelectingOrigin))
    .map((item) => adaptItem(item));
}

export function adaptHintaroAirportsResponseItem({
  type,
  code,
  name,
  location,
  additionalInfo,
}: Item): SearchLocation {
  // In this reply additionalInfo serves as the country and location as the city. A country is its
  // own country, so below it takes its name there and loses the subtitle.
  const place = {
    displayTitle: name,
    displaySubtitle: additionalInfo,
    name,
    code,
    country: additionalInfo,
    city: location,
    children: [],
  };
  switch (type) {
    case HintaroLocationType.Country:
      return { ...place, displaySubtitle: '', country: name, type: SearchLocationType.Country };
    case HintaroLocationType.Region:
      return { ...place, type: SearchLocationType.Region };
    // With the default filter only airports get here.
    default: {
      const displayTitle = originDestinationLocationAirportDisplayNameFormatter.format(location, code, name);
      return { ...place, displayTitle, type: SearchLocationType.Airports };
    }
  }
}

export function adaptHintaroDestinationsResponseItem(item: Item): SearchLocation {
  const { type, code, name, additionalInfo, cityId, matchInfo } = item;
  const place = {
    displayTitle: name,
    displaySubtitle: additionalInfo,
    name,
    code,
    country: additionalInfo,
    city: name,
    children: [],
  };
  switch (type) {
    case HintaroLocationType.Hotel:
      // The search goes by city, so the codes change places: code "H1" with cityId "C7" becomes
      // code "C7" with hotelId "H1".
      return { ...place, code: cityId, hotelId: code, city: '', type: SearchLocationType.Hotel };
    case HintaroLocationType.Tag:
      return {
        ...place,
        displayTitle: matchInfo ? `${name}, ${matchInfo}` : name,
        type: SearchLocationType.Tag,
      };
    case HintaroLocationType.Country:
      return { ...place, displaySubtitle: '', country: name, city: '', type: SearchLocationType.Country };
    // With the default filter only cities get here.
    default:
      return { ...place, type: SearchLocationType.HotelCity };
  }
}
