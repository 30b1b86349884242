/*
 * Shows which boards a room comes with and lets the traveller choose where there are several.
 * MealPlanView goes by their number: none shows nothing, not even the title; one becomes a plain
 * line; more become a radio group. As with the cancellation policies, the caller owns the
 * selection and gets the whole entry back on a press.
 */
import { View } from 'react-native';
import { capitalizeAllWords } from '../../../../core/capitalize';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import type { RoomMealPlan } from '../../hotelDetailRecords';
import { getDisplayForMealPlan } from '../rules/cancellationFees';
import { choiceStyles } from './choiceStyles';
import { RadioButtonWithRightText } from './RadioButtonWithRightText';
import { RoomAddOnsView } from './RoomAddOnsView';

type MealPlanViewProps = {
  /** One for each board, with what it adds to the room's cheapest price. */
  mealPlan: readonly RoomMealPlan[];
  selectedMealPlan: RoomMealPlan;
  onMealPlanChange: (mealPlan: RoomMealPlan) => void;
};

export function MealPlanView(properties: MealPlanViewProps) {
  const { mealPlan } = properties;
  if (mealPlan.length === 0) {
    return null;
  }
  return (
    <View style={choiceStyles.block}>
      <Text role="heading" style={choiceStyles.title}>
        {capitalizeAllWords(getLocalizedValueFor('mobile_app.hdp.filters.meal_plan'))}
      </Text>
      {mealPlan.length === 1 ? (
        <SingleMealPlanView mealPlan={mealPlan[0]} />
      ) : (
        <MealPlansList {...properties} />
      )}
    </View>
  );
}

/**
 * With nothing to choose there is no price difference to show, and the add-ons aren't listed here
 * either.
 */
export function SingleMealPlanView({ mealPlan: { id, label } }: { mealPlan: RoomMealPlan }) {
  return (
    <View style={choiceStyles.line} testID={`MealPlan${id}`}>
      <Icon name="check" size={16} color={Color.success600} />
      <Text style={choiceStyles.text}>{label}</Text>
    </View>
  );
}

/**
 * An entry counts as selected only when both board and rate match, so two rates with the same
 * board don't light up together. The rate is also the key and has to be unique in the list.
 * Add-ons are drawn as a component below the label, so these rows get their spoken text as a
 * separate string.
 */
export function MealPlansList({ mealPlan, selectedMealPlan, onMealPlanChange }: MealPlanViewProps) {
  return (
    <View role="radiogroup" style={choiceStyles.box}>
      {mealPlan.map((entry, index) => (
        <View key={entry.rateId} style={index > 0 && choiceStyles.next}>
          <RadioButtonWithRightText
            text={entry.label}
            spokenText={entry.showAddOns ? getDisplayForMealPlan(entry) : undefined}
            rightText={`+ ${entry.cancellationPolicy.priceDiff}`}
            underText={
              entry.showAddOns ? <RoomAddOnsView addOns={entry.addOns} showDescription={false} /> : undefined
            }
            selected={entry.id === selectedMealPlan.id && entry.rateId === selectedMealPlan.rateId}
            testID={`${entry.id}-${index}`}
            onPress={() => onMealPlanChange(entry)}
          />
        </View>
      ))}
    </View>
  );
}
