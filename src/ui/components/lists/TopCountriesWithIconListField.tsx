import { View } from 'react-native';
import { Device } from '../../tokens/device';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CommonCheckmark } from './CommonCheckmark';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';
import { type TopCountry, topCountries } from './topCountries';

type TopCountriesWithIconListFieldProps = {
  onPress: (country: TopCountry) => void;
  selectedCountryCode: string | null;
  /** Puts the dialling prefix before the name. */
  showPrefix: boolean;
};

/** A short card that stands above the list of all countries. */
export function TopCountriesWithIconListField({
  onPress,
  selectedCountryCode,
  showPrefix,
}: TopCountriesWithIconListFieldProps) {
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={[listCardStyles.card, { marginHorizontal }]}>
      {topCountries.map((country, index) => (
        <View key={country.code}>
          {index > 0 && <ListDivider style={listCardStyles.insetDivider} />}
          <Touchable
            accessibilityRole="radio"
            aria-checked={country.code === selectedCountryCode}
            style={listCardStyles.row}
            testID={`#${index}TopCountriesWithIconListField`}
            onPress={() => onPress(country)}
          >
            <Picture source={{ uri: country.flagUrl }} size={16} style={listCardStyles.flag} />
            <Text numberOfLines={1} style={[listCardStyles.title, listCardStyles.growingTitle]}>
              {showPrefix ? `${country.prefix} ${country.name}` : country.name}
            </Text>
            <CommonCheckmark selected={country.code === selectedCountryCode} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}
