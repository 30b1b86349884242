import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastNotificationType } from '../../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { TourPlannerNavigationHelper } from '../../../../navigation/helpers/tourPlannerNavigationHelper';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { ToastNotification } from '../../../../ui/components/toast/ToastNotification';
import { useToastNotification } from '../../../../ui/components/toast/useToastNotification';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../../../search/model/searchRecords';
import { LengthOfStay } from '../../../search/model/searchVocabulary';
import { getNewTour } from '../creation/getNewTour';
import { plenVioAnalyticsHelper } from '../plenVioAnalyticsHelper';
import type { TourSearchPreferences } from '../tour';
import { tourPlannerStore } from '../tourPlannerStore';
import { AnimatedMessageOverlayLoader } from './AnimatedMessageOverlayLoader';
import { TourPlannerSectionCategories } from './TourPlannerSectionCategories';
import { TourPlannerSectionDestinationContainer } from './TourPlannerSectionDestination';
import { TourPlannerSectionDisclaimerContainer } from './TourPlannerSectionDisclaimer';

enum TourSearchValidationError {
  Destination = 0,
  Categories = 1,
}
const { Destination, Categories } = TourSearchValidationError;

const nothingChosen: TourSearchPreferences = { categories: [], tripDuration: LengthOfStay.Weekend };

/** Makes a tour from a destination and interests. */
export default function TourPlannerSearchScreen({
  navigation,
}: StackScreenProps<RootParamList, 'TourSearchName'>) {
  const { bottom } = useSafeAreaInsets();
  const [preferences, setPreferences] = useState(nothingChosen);
  const [errors, setErrors] = useState<readonly TourSearchValidationError[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const [toast, showToast, hideToast] = useToastNotification();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        tourPlannerStore.getState().networkingClientCancelToken?.cancel();
      }),
    [navigation],
  );

  const clearError = (cleared: TourSearchValidationError) =>
    setErrors((current) => current.filter((error) => error !== cleared));
  const updateDestination = (destination: SearchLocation) => {
    setPreferences((current) => ({ ...current, destination }));
    clearError(Destination);
  };
  const toggleCategory = (category: string) => {
    setPreferences(({ categories, ...others }) => ({
      ...others,
      categories: categories.includes(category)
        ? categories.filter((chosen) => chosen !== category)
        : [...categories, category],
    }));
    clearError(Categories);
  };

  const create = async () => {
    hideToast();
    const missing = [
      ...(preferences.destination ? [] : [Destination]),
      ...(preferences.categories.length > 0 ? [] : [Categories]),
    ];
    if (missing.length > 0) {
      setErrors(missing);
      return;
    }
    setIsLoading(true);
    try {
      const tourId = await getNewTour(preferences);
      // Who has gone back meanwhile finds the tour in the list.
      if (navigation.isFocused()) {
        TourPlannerNavigationHelper.navigateToTourDetails(tourId, true);
        // The form would flash up once more.
        return;
      }
    } catch {
      plenVioAnalyticsHelper.logCreatePlanClickError(preferences);
      showToast({
        type: ToastNotificationType.error,
        message: getLocalizedValueFor('app.account.toast.error'),
      });
    }
    setIsLoading(false);
  };

  if (isLoading) {
    return (
      <View style={styles.screen}>
        <AnimatedMessageOverlayLoader
          messageKey="app.tour_planner.search.results.loading"
          animation="planner"
        />
      </View>
    );
  }
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={styles.screen}>
      <View style={styles.fields}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.form, { marginHorizontal }]}
        >
          <TourPlannerSectionDestinationContainer
            destination={preferences.destination}
            hasError={errors.includes(Destination)}
            onUpdateDestination={updateDestination}
          />
          <TourPlannerSectionCategories
            selectedCategories={preferences.categories}
            error={errors.includes(Categories)}
            onUpdateCategory={toggleCategory}
          />
          <TourPlannerSectionDisclaimerContainer />
        </ScrollView>
        {toast && (
          <ToastNotification {...toast} visible bottom={LayoutDimensions.spacing4x} onPress={hideToast} />
        )}
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor('app.tour_planner.search.cta.title')}
        containerStyle={{ marginHorizontal, marginBottom: bottom || LayoutDimensions.spacing4x }}
        onPress={() => void create()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray100 },
  fields: { flex: 1 },
  form: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
});
