import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';

export type ShouldShowModalForFrequency = (lastShown: number, frequencyInDays: number) => boolean;

export const _shouldShowModalForFrequency = function shouldShowModalForFrequency(
  dates: Pick<UnixDateGenerator, 'now' | 'getDaysInBetween'>,
  lastShown: number,
  frequencyInDays: number,
): boolean {
  return dates.getDaysInBetween(lastShown, dates.now()) > frequencyInDays;
};

export const shouldShowModalForFrequency: ShouldShowModalForFrequency = withDependencies(
  atomicAction(_shouldShowModalForFrequency, false),
  ServiceKeys.UnixDateGenerator,
);
