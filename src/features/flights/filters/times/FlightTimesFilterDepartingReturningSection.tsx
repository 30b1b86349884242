/*
 * Shows the departure times of the outbound flight and, if there is one, of the return flight on a
 * shared card. Each flight has bubbles for the parts of the day and a slider, both working on the
 * same time range. After a change the ranges are wrapped in a new times group for the parent.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { listCardStyles } from '../../../../ui/components/lists/listCardStyles';
import { TitleAndSubtitle } from '../../../../ui/components/lists/TitleAndSubtitle';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { FlightFilterTimes } from '../../flightFilters';
import { describeWays, type WayTitle } from '../describeWays';
import type { WayFilterScreenProps } from '../filterScreen';
import { TimeRangeBubblesStrip, type TimeRangeControlProps } from './TimeRangeBubblesStrip';
import { TimeRangeMultiSlider } from './TimeRangeMultiSlider';

/** The departure times of both flights. */
export function FlightTimesFilterDepartingReturningSection({
  tripCities,
  flightFilters,
  onFlightFiltersChange,
}: WayFilterScreenProps) {
  // The empty object stands in for missing times, and the duration becomes null, as the new group
  // expects.
  const { outboundTimeRange, inboundTimeRange, flightDuration = null } = flightFilters.times ?? {};
  // The outbound range decides for the whole card.
  if (!outboundTimeRange) {
    return null;
  }
  const { outbound, inbound } = describeWays(tripCities);
  // Takes no values: the same range objects are passed on, so a control must have written its
  // choice onto its range before it calls this.
  const updateValues = () =>
    onFlightFiltersChange(
      flightFilters.with({
        times: new FlightFilterTimes(outboundTimeRange, inboundTimeRange ?? null, flightDuration),
      }),
    );
  return (
    <View style={listCardStyles.card}>
      <DepartureTimes {...outbound} timeRange={outboundTimeRange} updateValues={updateValues} />
      {inboundTimeRange && (
        <>
          <HorizontalDivider />
          <DepartureTimes {...inbound} timeRange={inboundTimeRange} updateValues={updateValues} />
        </>
      )}
    </View>
  );
}

/**
 * What is left in control, the range and the callback, goes to both controls, so a choice made in
 * one shows in the other.
 */
function DepartureTimes({ title, subtitle, ...control }: WayTitle & TimeRangeControlProps) {
  return (
    <View role="group" aria-label={title} style={styles.way}>
      <TitleAndSubtitle title={title} subtitle={subtitle} />
      <TimeRangeBubblesStrip {...control} />
      <TimeRangeMultiSlider title={title} {...control} />
    </View>
  );
}

const styles = StyleSheet.create({
  way: { gap: LayoutDimensions.spacing4x, padding: LayoutDimensions.spacing4x },
});
