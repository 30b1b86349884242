import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { type DatePickerProps, getLimits, getTimeZone, toDate, toSeconds } from './datePickerTypes';

/** Whether it is a dialogue with a title and buttons, or has to be put into one. */
export const isDialogue = true;

/** The system's dialogue. It has none for date and time together: the clock follows the calendar. */
export function DatePicker(props: DatePickerProps) {
  const ask = useEffectEvent((step: 'date' | 'time', from: Date) => {
    const { mode, title, confirmLabel, cancelLabel, onChange, onDismiss } = props;
    DateTimePickerAndroid.open({
      mode: step,
      // The calendar would be leafed back month by month to a birthday.
      display: step === 'date' ? 'spinner' : 'default',
      value: from,
      title,
      ...getTimeZone(mode),
      ...getLimits(props),
      positiveButton: { label: confirmLabel },
      negativeButton: { label: cancelLabel },
      onValueChange: (_event, date) => {
        if (mode === 'datetime' && step === 'date') {
          ask('time', date);
        } else {
          onChange(toSeconds(date));
        }
      },
      onDismiss,
    });
  });
  const openOnce = useEffectEvent(() => ask('date', toDate(props.value)));

  useEffect(() => {
    openOnce();
    return () => {
      void DateTimePickerAndroid.dismiss('date');
    };
  }, []);
  return null;
}
