import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { Color } from '../../../../ui/tokens/color';
import { tourPlannerStore } from '../tourPlannerStore';
import { TourPlannerDetailsActions } from './TourPlannerDetailsActions';
import { TourPlannerDetailsHeader } from './TourPlannerDetailsHeader';
import { TourPlannerDetailsTabsContainer } from './TourPlannerDetailsTabs';

/** A tour, day by day. */
export default function TourPlannerDetailsScreen({
  route,
}: StackScreenProps<RootParamList, 'TourDetailsName'>) {
  const tour = tourPlannerStore(({ tours }) => tours.find(({ id }) => id === route.params.tourId));
  useStatusBar(BasicStatusBarStyle.light);
  return tour ? (
    <View style={styles.screen}>
      <TourPlannerDetailsHeader tour={tour} />
      <TourPlannerDetailsTabsContainer tour={tour} style={styles.days} />
      <TourPlannerDetailsActions tour={tour} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  days: { flex: 1 },
});
