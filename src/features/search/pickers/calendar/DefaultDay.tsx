import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Text } from '../../../../ui/components/Text';
import { CalendarDayBackgroundStatus, type CalendarDayStatus } from './calendarDayStatus';
import { getBackgroundStyle, getDayTextStyle } from './dayStyles';

export type DayProps = {
  /** Of the month. */
  number: string;
  status: CalendarDayStatus;
  isEndOfTrip: boolean;
  size: number;
};

/** The number of a day on its highlight. Children are drawn in the highlight, below the number. */
export function DefaultDay({ number, status, isEndOfTrip, size, children }: PropsWithChildren<DayProps>) {
  return (
    <>
      {status.background !== CalendarDayBackgroundStatus.default && (
        <View style={getBackgroundStyle(status.background, size)}>{children}</View>
      )}
      <Text style={getDayTextStyle(status.text, isEndOfTrip)}>{number}</Text>
    </>
  );
}
