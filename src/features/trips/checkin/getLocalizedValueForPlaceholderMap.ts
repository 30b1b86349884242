import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { PlaceholderText } from '../tripRecords';

export function _getLocalizedValueForPlaceholderMap(
  localize: (key: string) => string | undefined,
  key: string,
  placeholders: PlaceholderText['placeholders'],
): string {
  // A function as replacement: in a text "$&" and its like have a meaning.
  return (localize(key) ?? '').replace(/\{(.*?)\}/g, (run, name: string) => placeholders[name] ?? run);
}

/** The text of a key with its named placeholders filled; those without a value stay as they are. */
export const getLocalizedValueForPlaceholderMap: (
  key: string,
  placeholders: PlaceholderText['placeholders'],
) => string = withDependencies(_getLocalizedValueForPlaceholderMap, ServiceKeys.GetLocalizedValueFor);

export const localizePlaceholderText = ({ key, placeholders }: PlaceholderText): string =>
  getLocalizedValueForPlaceholderMap(key, placeholders);
