import { useState } from 'react';
import { View } from 'react-native';
import { ChipsWithIconsList } from '../../components/chips/ChipsWithIconsList';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../components/chips/ChipWithIconsAndLabels';
import { ChipWithStateAndClearButton } from '../../components/chips/ChipWithStateAndClearButton';
import { ChipWithIconType } from '../../components/chips/chipWithIcon';
import { Color } from '../../tokens/color';
import { GalleryPanel } from '../GalleryPanel';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const chipTypes = [
  ChipWithIconAndLabelType.primary,
  ChipWithIconAndLabelType.primaryDark,
  ChipWithIconAndLabelType.light,
  ChipWithIconAndLabelType.dark,
  ChipWithIconAndLabelType.disabled,
  ChipWithIconAndLabelType.white,
];
const meals = {
  Any: 'foodAndDrink',
  Breakfast: 'breakfast',
  'Half board': 'food',
  'Full board or all inclusive': 'reception',
} as const;
type Meal = keyof typeof meals;
const mealNames: Meal[] = ['Any', 'Breakfast', 'Half board', 'Full board or all inclusive'];
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export function ChipsSection() {
  const [selected, setSelected] = useState<Meal[]>(['Breakfast']);
  const toggle = (meal: Meal) =>
    setSelected(selected.includes(meal) ? selected.filter((other) => other !== meal) : [...selected, meal]);
  return (
    <GallerySection title="Chips">
      <View style={[row, { padding: 8, backgroundColor: Color.primary100 }]}>
        {chipTypes.map((type) => (
          <ChipWithIconsAndLabels
            key={type}
            type={type}
            iconsAndLabels={[
              { icon: 'calendar', label: ChipWithIconAndLabelType[type] },
              { icon: 'travellers', label: '2' },
            ]}
            onPress={doNothing}
          />
        ))}
      </View>
      <GalleryPanel>
        {[ChipWithIconType.Round, ChipWithIconType.Square].map((type) => (
          <ChipsWithIconsList
            key={type}
            type={type}
            title="Meal plan"
            subtitle="Choose as many as you like"
            items={mealNames}
            selectedItems={selected}
            disabledItems={['Half board']}
            hasError={selected.length === 0 || type === ChipWithIconType.Square}
            errorText="Choose one at least"
            iconAndLabel={(meal) => ({ icon: meals[meal], label: meal })}
            style={{ paddingVertical: 16 }}
            onPress={toggle}
          />
        ))}
      </GalleryPanel>
      <View style={row}>
        <ChipWithStateAndClearButton title="Stops" edited={false} selected={false} onPress={doNothing} />
        <ChipWithStateAndClearButton title="Airlines" edited selected={false} onPress={doNothing} />
        <ChipWithStateAndClearButton title="Price" edited selected onPress={doNothing} />
        <ChipWithStateAndClearButton
          title="7 nights"
          edited
          hideClearIcon
          selected={false}
          onPress={doNothing}
        />
      </View>
    </GallerySection>
  );
}
