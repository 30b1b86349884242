/*
 * Produces the small texts below a price: how old the price is, and whether taxes are included or
 * due later. The age text is made first and passed into the tax function, which also decides
 * whether the footer and its separator show.
 */
import { useMemo } from 'react';
import { atomicAction } from '../../../core/di/atomicAction';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { DurationFormatter } from '../../../ui/utilities/durationFormatter';

const durations = new DurationFormatter();

/** "Price found 3h ago", in the largest unit; nothing for a price of now. */
export function getCachedTime(ageMinutes = 0): string | undefined {
  // Written as a negation so that NaN is turned away too, along with zero and negative ages.
  if (!(ageMinutes > 0)) {
    return undefined;
  }
  const { days, hours, minutes } = durations.getRemainingTime(ageMinutes, 'minutes');
  // The first unit that isn't zero wins and the rest is dropped: 1500 minutes are 1 day and 1
  // hour, and read as 1d.
  const duration =
    (days && getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.days', [days])) ||
    (hours && getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.hours', [hours])) ||
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.minutes', [minutes]);
  return getLocalizedWithPlaceHoldersValueFor('mobile_app.search.cards.price_found', [duration]);
}

export const useCachedTime = (ageMinutes?: number): string | undefined =>
  useMemo(() => getCachedTime(ageMinutes), [ageMinutes]);

type TaxesLabelsInformation = readonly [
  included: string | undefined,
  dueLater: string | undefined,
  isFooterVisible: boolean,
  isSeparatorVisible: boolean,
];

const NOTHING: TaxesLabelsInformation = [undefined, undefined, false, false];

export const getTaxesLabelsInformation = atomicAction(function getTaxesLabelsInformation(
  cachedTime: string | undefined,
  taxes: string | undefined,
  areTaxesIncluded: boolean,
): TaxesLabelsInformation {
  const included = areTaxesIncluded
    ? getLocalizedValueFor('mobile_app.search.cards.includes_taxes')
    : undefined;
  const dueLater =
    !areTaxesIncluded && taxes
      ? getLocalizedWithPlaceHoldersValueFor('mobile_app.search.cards.tax', [taxes])
      : undefined;
  // Included and dueLater exclude each other, so the count is at most 2, and the separator needs
  // the cached time beside a tax text.
  const count = [cachedTime, included, dueLater].filter(Boolean).length;
  return [included, dueLater, count > 0, count > 1];
}, NOTHING);
