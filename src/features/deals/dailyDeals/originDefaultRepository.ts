import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import type { SearchLocation } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';

export const buildSpecialDestinationSearchLocation = (city: string, code: string): SearchLocation => ({
  displayTitle: city,
  displaySubtitle: '',
  name: '',
  code,
  city,
  country: '',
  type: SearchLocationType.Airports,
  children: [],
});

const london = buildSpecialDestinationSearchLocation('London', 'LON');

const origins: Readonly<Record<string, SearchLocation>> = {
  en: london,
  'en-GB': london,
  es: buildSpecialDestinationSearchLocation('Madrid', 'MAD'),
  de: buildSpecialDestinationSearchLocation('Berlin', 'BER'),
  fr: buildSpecialDestinationSearchLocation('Paris', 'PAR'),
  it: buildSpecialDestinationSearchLocation('Milano', 'MIL'),
  pt: buildSpecialDestinationSearchLocation('Lisboa', 'LIS'),
};

/** Where deals and inspirations depart from until the traveller chooses, by displayed language. */
export const getDefaultInspirationOrigins = (): Readonly<Record<string, SearchLocation>> => origins;

/** The same record at each call. */
export const originDefaultRepository = (
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
): SearchLocation =>
  languageExtractor.getTypedConfigBasedOnDeviceLanguage(getDefaultInspirationOrigins()) ?? london;
