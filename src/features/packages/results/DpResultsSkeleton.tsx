import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FlightCard } from '../../flights/cards/FlightCard';
import { HotelResultsSkeleton } from '../../hotels/results/HotelResultsSkeleton';
import type { PartialDpProduct } from '../dpProduct';
import { ChooseAccommodationRow } from './DpResultsChooseAccomodationHeader';
import { DpResultsPreselectedFlightHeaderTitle, flightSection } from './DpResultsPreselectedFlightHeader';

type DpResultsSkeletonProps = {
  isLoading: boolean;
  /** With flexible dates every package may have another flight. */
  showFlightHeaderSection: boolean;
  /** Packages that have been found before all prices are in. */
  partialDpProducts?: readonly PartialDpProduct[];
  children?: ReactNode;
};

/** Lies over its children, the list of packages, while they load. */
export function DpResultsSkeleton({
  isLoading,
  showFlightHeaderSection,
  partialDpProducts,
  children,
}: DpResultsSkeletonProps) {
  return (
    <HotelResultsSkeleton
      isLoading={isLoading}
      partialHotelProducts={partialDpProducts?.map(({ hotel }) => hotel)}
      header={<DpResultsSkeletonHeader isLoading={isLoading} showFlightSection={showFlightHeaderSection} />}
    >
      {children}
    </HotelResultsSkeleton>
  );
}

type HeaderProps = { isLoading: boolean; showFlightSection: boolean };

export function DpResultsSkeletonHeader({ isLoading, showFlightSection }: HeaderProps) {
  const Blocks = isLoading ? Skeleton : View;
  return (
    <>
      {showFlightSection && (
        <View style={flightSection.box}>
          <DpResultsPreselectedFlightHeaderTitle infoIconVisible={false} />
          <DpResultsFlightsCardSkeleton isLoading={isLoading} />
        </View>
      )}
      <ChooseAccommodationRow infoIconVisible={false}>
        <Blocks>
          <SkeletonBar width={100} height={20} />
        </Blocks>
      </ChooseAccommodationRow>
    </>
  );
}

export function DpResultsFlightsCardSkeleton({ isLoading }: { isLoading: boolean }) {
  const Blocks = isLoading ? Skeleton : View;
  return (
    <FlightCard style={styles.card} testID="DpFlightSkeleton">
      <Blocks>
        <Leg />
        <View style={styles.divider} />
        <Leg />
        <View style={styles.divider} />
        <View style={styles.action}>
          <SkeletonBar width={150} height={20} />
        </View>
      </Blocks>
    </FlightCard>
  );
}

const Leg = () => (
  <View style={styles.leg}>
    <View style={styles.row}>
      <View style={styles.end}>
        <SkeletonBar width={50} height={20} />
        <SkeletonBar width={30} height={15} />
      </View>
      <SkeletonBar width={150} height={20} />
      <View style={[styles.end, styles.arrival]}>
        <SkeletonBar width={50} height={20} />
        <SkeletonBar width={30} height={15} />
      </View>
    </View>
    <SkeletonBar width={80} height={20} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Color.gray100 },
  // As high as a leg with its airline: the hotels below stay where they are when the flight arrives.
  leg: { justifyContent: 'space-between', height: 109, padding: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  end: { gap: LayoutDimensions.spacing },
  arrival: { alignItems: 'flex-end' },
  divider: { height: 1, backgroundColor: Color.gray100 },
  action: { alignItems: 'center', justifyContent: 'center', height: LayoutDimensions.spacing12x },
});
