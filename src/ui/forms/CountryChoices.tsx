import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CountryWithPhonePrefix } from '../../data/countries/countryWithPhonePrefix';
import { CommonCheckmarkItemWithIconList } from '../components/lists/CommonCheckmarkItemWithIconList';
import { CommonCheckmarkItemWithIcon } from '../components/lists/commonCheckmarkItem';
import { TopCountriesWithIconListField } from '../components/lists/TopCountriesWithIconListField';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { countryRetriever } from './countries';

type CountryChoicesProps = {
  selectedCode: string | null;
  /** Countries that share a prefix are marked together. Without it the names stand alone. */
  selectedPrefix?: string | null;
  onChoose: (country: CountryWithPhonePrefix) => void;
};

/** The countries most travellers come from, and below them all others. */
export function CountryChoices({ selectedCode, selectedPrefix, onChoose }: CountryChoicesProps) {
  const showPrefix = selectedPrefix !== undefined;
  const countries = useMemo(
    () =>
      countryRetriever
        .getForDeviceLanguage()
        .map(
          (country) =>
            new CommonCheckmarkItemWithIcon(
              showPrefix ? `${country.prefix} ${country.name}` : country.name,
              showPrefix ? country.prefix === selectedPrefix : country.code === selectedCode,
              country.flagUrl,
              country,
            ),
        ),
    [selectedCode, selectedPrefix, showPrefix],
  );
  return (
    <View style={styles.lists}>
      <TopCountriesWithIconListField
        selectedCountryCode={selectedCode}
        showPrefix={showPrefix}
        onPress={onChoose}
      />
      <CommonCheckmarkItemWithIconList
        commonCheckmarkItemsWithIcon={countries}
        placeholderIcon="flagUnknown"
        onPress={onChoose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lists: { gap: LayoutDimensions.spacing4x },
});
