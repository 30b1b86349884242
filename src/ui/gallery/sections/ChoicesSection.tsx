import { useState } from 'react';
import { View } from 'react-native';
import { CommonCheckmarkItemListField } from '../../components/lists/CommonCheckmarkItemListField';
import { CommonCheckmarkItemWithIconListField } from '../../components/lists/CommonCheckmarkItemWithIconListField';
import {
  CommonCheckmarkItem,
  CommonCheckmarkItemWithIcon,
  CommonCheckmarkType,
} from '../../components/lists/commonCheckmarkItem';
import { FieldSelectorButton } from '../../components/lists/FieldSelectorButton';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { RadioButton } from '../../components/lists/RadioButton';
import { TopCountriesWithIconListField } from '../../components/lists/TopCountriesWithIconListField';
import { GalleryPanel } from '../GalleryPanel';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const sorts = [
  'Best',
  'Cheapest',
  'Fastest',
  'Longest title that any row of this list has to show in one line',
];

export function ChoicesSection() {
  const [country, setCountry] = useState<string | null>('GB');
  const [sort, setSort] = useState('Best');
  return (
    <GallerySection title="Choices">
      <GalleryPanel>
        {[CommonCheckmarkType.onlyCheckMark, CommonCheckmarkType.boxedCheckmark].map((type) => (
          <View key={type} style={listCardStyles.card}>
            {sorts.map((name, index) => (
              <CommonCheckmarkItemListField
                key={name}
                item={
                  new CommonCheckmarkItem(name, name === sort, name, index ? '' : 'Price, duration and stops')
                }
                type={type}
                disabled={index === 2}
                isLastItem={index === sorts.length - 1}
                onPress={() => setSort(name)}
              />
            ))}
          </View>
        ))}
        <View style={listCardStyles.card}>
          <CommonCheckmarkItemWithIconListField
            item={new CommonCheckmarkItemWithIcon('Atlantis', true, '', 'XX')}
            placeholderIcon="flagUnknown"
            isLastItem
            onPress={doNothing}
          />
        </View>
        <TopCountriesWithIconListField
          selectedCountryCode={country}
          showPrefix
          onPress={({ code }) => setCountry(code)}
        />
      </GalleryPanel>
      <FieldSelectorButton value={null} placeholder="Country of residence" onPress={doNothing} />
      <FieldSelectorButton
        value="United Kingdom"
        placeholder="Country"
        icon="flagUnknown"
        focused
        onPress={doNothing}
      />
      <FieldSelectorButton value="" placeholder="Date of birth" hasError onPress={doNothing} />
      <View style={{ flexDirection: 'row' }}>
        <RadioButton text="Female" selected marginRight={24} onPress={doNothing} />
        <RadioButton text="Male" selected={false} hasError marginRight={24} onPress={doNothing} />
        <RadioButton aria-label="Other" selected={false} disabled onPress={doNothing} />
      </View>
    </GallerySection>
  );
}
