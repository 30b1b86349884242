import { StyleSheet } from 'react-native';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { LARGEST_CALENDAR_WIDTH } from './monthLayout';

/** Keeps the columns of the months below those of the weekdays. */
export const calendarStyles = StyleSheet.create({
  width: { alignSelf: 'center', width: '100%', maxWidth: LARGEST_CALENDAR_WIDTH },
  inset: { paddingHorizontal: LayoutDimensions.spacing2x },
  row: { flexDirection: 'row' },
});
