import { useDatePressCallback } from '../../../search/form/useDatePressCallback';

type DatePress = Parameters<typeof useDatePressCallback>;

/** Opens the picker for exact dates: a price needs a day of arrival. */
export const useRegularDatePressCallback = (
  productType: DatePress[0],
  searchMask: DatePress[1],
  isDeparture: DatePress[2],
  onSave: DatePress[3],
): (() => void) => useDatePressCallback(productType, searchMask, isDeparture, onSave);
