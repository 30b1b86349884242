import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { ChipsWithIconsList } from '../../../../ui/components/chips/ChipsWithIconsList';
import { ChipWithIconType } from '../../../../ui/components/chips/chipWithIcon';
import { TitleAndContentSection } from '../../../../ui/components/lists/TitleAndContentSection';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { HotelMealPlanType, HotelMealPlanTypeTextWithIconMap } from '../filterVocabulary';
import { getResultsCounter, isDisabled } from '../toChoices';
import type { ListSectionProps } from './listSections';

const MEAL_PLANS: readonly string[] = Object.values(HotelMealPlanType);
/** What the back end calls hotels with any meal plan. */
const ANY_COUNTER = '255';

const isMealPlan = (code: string): code is HotelMealPlanType => MEAL_PLANS.includes(code);

export function MealPlanFilterSection({ isLoading, selected, counters, onChange }: ListSectionProps) {
  const count = (code: string) =>
    getResultsCounter(counters, code === HotelMealPlanType.Any ? ANY_COUNTER : code);

  const describe = (code: string) => {
    const { icon, textKey } =
      HotelMealPlanTypeTextWithIconMap[isMealPlan(code) ? code : HotelMealPlanType.Any];
    const counter = count(code);
    return { icon, label: getLocalizedValueFor(textKey) + (counter === undefined ? '' : ` (${counter})`) };
  };

  const toggle = (code: string) => {
    if (code === HotelMealPlanType.Any) {
      return [];
    }
    return selected.includes(code) ? selected.filter((chosen) => chosen !== code) : [...selected, code];
  };

  return (
    <TitleAndContentSection title={getLocalizedValueFor('mobile_app.hdp.filters.meal_plan')}>
      <ChipsWithIconsList
        type={ChipWithIconType.Round}
        items={MEAL_PLANS}
        selectedItems={selected.length > 0 ? selected : [HotelMealPlanType.Any]}
        disabledItems={MEAL_PLANS.filter((code) => isDisabled(count(code)))}
        disabled={isLoading}
        iconAndLabel={describe}
        style={styles.card}
        testID="MealPlan"
        onPress={(code) => onChange(toggle(code))}
      />
    </TitleAndContentSection>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: LayoutDimensions.spacing2x, borderRadius: LayoutDimensions.spacing2x },
});
