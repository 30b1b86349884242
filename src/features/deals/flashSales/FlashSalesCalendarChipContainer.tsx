import { StyleSheet } from 'react-native';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import { useFlashSalesCalendarCallback } from './useFlashSalesCalendarCallback';

export function FlashSalesCalendarChipContainer() {
  const preferences = flashSalesStore((state) => state.preferences);
  const { state, actions } = useFlashSalesCalendarCallback(preferences);
  return state.selectedDates ? (
    <ChipWithIconsAndLabels
      type={ChipWithIconAndLabelType.white}
      iconsAndLabels={[{ icon: 'calendar', label: state.selectedDates }]}
      style={styles.chip}
      testID="FlashSalesCalendarChip"
      onPress={actions.onDatePress}
    />
  ) : null;
}

const styles = StyleSheet.create({ chip: { flexShrink: 1, minWidth: 100 } });
