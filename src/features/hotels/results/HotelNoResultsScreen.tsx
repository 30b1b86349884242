import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ErrorScreen } from '../../../ui/components/states/ErrorScreen';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type HotelNoResultsScreenProps = { areThereFiltersApplied: boolean; onPress: () => void };

export function HotelNoResultsScreen({ areThereFiltersApplied, onPress }: HotelNoResultsScreenProps) {
  return (
    <ErrorScreen
      image={areThereFiltersApplied ? 'hotelNoResultsAfterFilters' : 'hotelNoResults'}
      title={getLocalizedValueFor('mobile_app.hdp.no_results_found.title')}
      body={getLocalizedValueFor(
        areThereFiltersApplied
          ? 'mobile_app.hdp.no_results_found.filters.body'
          : 'mobile_app.hdp.no_results_found.body',
      )}
      ctaTitleKey={
        areThereFiltersApplied
          ? 'mobile_app.hdp.no_results_found.filters.cta'
          : 'mobile_app.hdp.no_results_found.cta'
      }
      style={styles.message}
      imageStyle={styles.image}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  message: { paddingTop: LayoutDimensions.spacing16x },
  image: { height: 185 },
});
