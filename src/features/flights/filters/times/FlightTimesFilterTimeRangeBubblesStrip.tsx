import { StyleSheet, View } from 'react-native';
import type { TimeRangeItem } from '../../flightFilterVocabulary';
import { FlightTimesFilterTimeRangeBubble } from './FlightTimesFilterTimeRangeBubble';
import { getSelectableTimeRanges } from './selectableTimeRange';

type Props = {
  timeRangeItem: TimeRangeItem;
  /** Gets the pressed part of the day, or nothing when it was selected. */
  onPress: (from: string | null, to: string | null) => void;
};

export function FlightTimesFilterTimeRangeBubblesStrip({ timeRangeItem, onPress }: Props) {
  return (
    <View style={styles.strip}>
      {getSelectableTimeRanges(timeRangeItem).map((range, index) => (
        <FlightTimesFilterTimeRangeBubble
          key={range.type}
          selectableTimeRange={range}
          testID={`#${index}FlightTimesFilterTimeRangeBubbleTestID`}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ strip: { flexDirection: 'row', justifyContent: 'space-between' } });
