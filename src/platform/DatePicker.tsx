import DateTimePicker from '@react-native-community/datetimepicker';
import { type DatePickerProps, getLimits, getTimeZone, toDate, toSeconds } from './datePickerTypes';

/** Whether it is a dialogue with a title and buttons, or has to be put into one. */
export const isDialogue = false;

/** The system's wheels. */
export function DatePicker({ mode, value, locale, onChange, ...limits }: DatePickerProps) {
  return (
    <DateTimePicker
      mode={mode}
      display="spinner"
      themeVariant="light"
      locale={locale}
      value={toDate(value)}
      {...getTimeZone(mode)}
      {...getLimits(limits)}
      testID="DatePicker"
      onValueChange={(_event, date) => onChange(toSeconds(date))}
    />
  );
}
