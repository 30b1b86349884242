import type { SearchLocation } from '../../../search/model/searchRecords';
import { SearchLocationType, WydexSpecialDestination } from '../../../search/model/searchVocabulary';

const TAG_PREFIX = 'TAG_';

/** What the back end looks for hotels in. Themes look everywhere, and say in "leisure" what for. */
export function adaptDestination(location?: Pick<SearchLocation, 'type' | 'code'>): string {
  const code = location?.code ?? '';
  if (location?.type === SearchLocationType.Tag) {
    return `${TAG_PREFIX}${code}`;
  }
  return location?.type === SearchLocationType.SpecialDestination ? WydexSpecialDestination.Anywhere : code;
}

/** The number of a theme: "3" of "L3". */
export function adaptLeisure(location?: Pick<SearchLocation, 'type' | 'code'>): string | undefined {
  const isTheme =
    location?.type === SearchLocationType.SpecialDestination &&
    location.code !== WydexSpecialDestination.Anywhere;
  return isTheme ? location.code.replace(/\D/, '') || undefined : undefined;
}
