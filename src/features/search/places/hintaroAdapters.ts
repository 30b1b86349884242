import { isRecord } from '../../../core/isRecord';
import { originDestinationLocationAirportDisplayNameFormatter } from '../../flights/airports/adaptAirportDetails';
import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType } from '../model/searchVocabulary';
import { HintaroLocationType, isLocationTypeSupported, type LocationField } from './hintaroVocabulary';
import { readPlaceFields } from './readPlaceFields';

const FIELDS = ['type', 'code', 'name', 'location', 'additionalInfo', 'cityId', 'matchInfo'] as const;

type Item = Record<(typeof FIELDS)[number], string> & { subItems: Item[] };

const fieldOf = (record: unknown, name: string): unknown => (isRecord(record) ? record[name] : undefined);

const listOf = (record: unknown, name: string): unknown[] => {
  const value = fieldOf(record, name);
  return Array.isArray(value) ? value : [];
};

/** The one place where a reply is checked. */
const readItem = (item: unknown): Item => ({
  ...readPlaceFields(item, FIELDS),
  subItems: listOf(item, 'subItems').map((subItem) => readItem(fieldOf(subItem, 'item'))),
});

const supportedItems = (items: Item[], field: LocationField) =>
  items.filter(({ type }) => isLocationTypeSupported(type, field));

const readSupportedItems = (reply: unknown, field: LocationField) =>
  supportedItems(listOf(reply, 'items').map(readItem), field);

export function adaptHintaroAirportsResponse(reply: unknown, field: LocationField): SearchLocation[] {
  return readSupportedItems(reply, field).map((item) => ({
    ...adaptHintaroAirportsResponseItem(item),
    children: supportedItems(item.subItems, field).map(adaptHintaroAirportsResponseItem),
  }));
}

export function adaptHintaroDestinationsResponse(reply: unknown, field: LocationField): SearchLocation[] {
  return readSupportedItems(reply, field).map(adaptHintaroDestinationsResponseItem);
}

function adaptHintaroAirportsResponseItem({
  type,
  code,
  name,
  location,
  additionalInfo,
}: Item): SearchLocation {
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
    default: {
      const displayTitle = originDestinationLocationAirportDisplayNameFormatter.format(location, code, name);
      return { ...place, displayTitle, type: SearchLocationType.Airports };
    }
  }
}

function adaptHintaroDestinationsResponseItem(item: Item): SearchLocation {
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
      return { ...place, code: cityId, hotelId: code, city: '', type: SearchLocationType.Hotel };
    case HintaroLocationType.Tag:
      return {
        ...place,
        displayTitle: matchInfo ? `${name}, ${matchInfo}` : name,
        type: SearchLocationType.Tag,
      };
    case HintaroLocationType.Country:
      return { ...place, displaySubtitle: '', country: name, city: '', type: SearchLocationType.Country };
    default:
      return { ...place, type: SearchLocationType.HotelCity };
  }
}
