import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TourPlannerNavigationHelper } from '../../../../navigation/helpers/tourPlannerNavigationHelper';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { Color } from '../../../../ui/tokens/color';
import { plenVioAnalyticsHelper } from '../plenVioAnalyticsHelper';
import { deleteTour, tourPlannerStore } from '../tourPlannerStore';
import { TourPlannerList } from './TourPlannerList';
import { TourPlannerOnboarding } from './TourPlannerOnboarding';

/** The traveller's tours, or an invitation to make the first one. */
export default function TourPlannerScreen() {
  const tours = tourPlannerStore((state) => state.tours);
  useStatusBar(BasicStatusBarStyle.dark);

  // Whoever has tours must not be greeted like somebody new.
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    void tourPlannerStore.restored.then(() => setIsRestored(true));
  }, []);
  if (!isRestored) {
    return <View style={styles.screen} />;
  }
  return tours.length === 0 ? (
    <TourPlannerOnboarding />
  ) : (
    <TourPlannerList
      tours={tours}
      onTourPress={(tour) => {
        plenVioAnalyticsHelper.logExistingPlanClick(tour);
        TourPlannerNavigationHelper.navigateToTourDetails(tour.id, false);
      }}
      onTourLongPress={(tourId) => deleteTour(tourId)}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
