import { MonthsIndexTypes } from './searchVocabulary';

type Chip = MonthsIndexTypes;
type Selection = readonly Chip[];

const MAX_MONTHS = 3;

const areMonthsConsecutive = (a: Chip) => (b: Chip) => Math.abs(a - b) === 1;

/**
 * The rules of the month chips: any time stands alone, months are at most three that follow each other.
 * A selection is never changed in place.
 */
export const FlexibleDatesChipHelper = {
  isChipAnyTime: (chip: Chip) => chip === MonthsIndexTypes.Anytime,
  areMonthsConsecutive,
  isChipSelected: (chip: Chip, selection: Selection) => selection.includes(chip),
  isChipDisabled: (chip: Chip, selection: Selection, limit = MAX_MONTHS) =>
    chip !== MonthsIndexTypes.Anytime && !selection.includes(chip) && selection.length >= limit,
  addChip: (chip: Chip, selection: Selection): Chip[] =>
    selection.includes(chip) ? [...selection] : [...selection, chip],
  removeChip: (chip: Chip, selection: Selection): Chip[] => selection.filter((selected) => selected !== chip),

  /** Any time and a month away from all others start the selection again. */
  shouldResetAndSelectChip: (chip: Chip, selection: Selection, limit = MAX_MONTHS): boolean =>
    FlexibleDatesChipHelper.isChipAnyTime(chip) ||
    (!FlexibleDatesChipHelper.isChipSelected(chip, selection) &&
      !FlexibleDatesChipHelper.isChipDisabled(chip, selection, limit) &&
      !selection.some(areMonthsConsecutive(chip))),

  /** The selection after a tap. The only month and the middle one of three stay selected. */
  generateMultiSelectFlexibleDateState(chip: Chip, selection: Selection): Chip[] {
    const months = FlexibleDatesChipHelper.removeChip(MonthsIndexTypes.Anytime, selection);
    if (FlexibleDatesChipHelper.shouldResetAndSelectChip(chip, months)) {
      return [chip];
    }
    if (!months.includes(chip)) {
      return FlexibleDatesChipHelper.addChip(chip, months).sort((a, b) => a - b);
    }
    const isAtAnEnd = chip === months[0] || chip === months[months.length - 1];
    return months.length > 1 && isAtAnEnd ? FlexibleDatesChipHelper.removeChip(chip, months) : [...months];
  },
};
