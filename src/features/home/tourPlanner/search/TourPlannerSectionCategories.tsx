import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { ChipsWithIconsList } from '../../../../ui/components/chips/ChipsWithIconsList';
import { ChipWithIconType } from '../../../../ui/components/chips/chipWithIcon';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getNormalizedCategories } from '../creation/getNormalizedCategories';
import { getTourCategoryImage } from '../getTourCategoryImage';
import { TourCategoryTypes } from '../tour';

const categories = getNormalizedCategories(Object.values(TourCategoryTypes));

type Props = {
  selectedCategories: readonly string[];
  error?: boolean;
  onUpdateCategory: (category: string) => void;
};

export function TourPlannerSectionCategories({ selectedCategories, error = false, onUpdateCategory }: Props) {
  return (
    <ChipsWithIconsList
      type={ChipWithIconType.Square}
      items={categories}
      selectedItems={selectedCategories}
      iconAndLabel={(category) => ({ icon: getTourCategoryImage(category) ?? 'planner', label: category })}
      title={getLocalizedValueFor('app.tour_planner.search.travel_interests.title')}
      subtitle={getLocalizedValueFor('app.tour_planner.search.travel_interests.subtitle')}
      hasError={error}
      errorText={getLocalizedValueFor('app.tour_planner.search.categories.error')}
      style={styles.card}
      onPress={onUpdateCategory}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: LayoutDimensions.spacing4x } });
