import { atomicAction } from '../../../core/di/atomicAction';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';

/** Nobody compares more hotels than this. */
const MAX_COUNT = 300;

/** "57", "300+" */
export const writeResultsCount = (count: number): string =>
  count < MAX_COUNT ? String(count) : `${MAX_COUNT}+`;

/** "57 results", "300+ results" */
export const getNumberOfHotelResultsLabel = atomicAction(function getNumberOfHotelResultsLabel(
  count: number,
  singularKey: TranslationKey,
  pluralKey: TranslationKey,
): string {
  if (count === 0) {
    return getLocalizedValueFor('mobile_app.hdp.no_results_found.title');
  }
  return getLocalizedWithPlaceHoldersValueFor(count > 1 ? pluralKey : singularKey, [
    writeResultsCount(count),
  ]);
}, '');
