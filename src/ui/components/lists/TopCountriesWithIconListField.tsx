import { View } from 'react-native';
import { NetworkAssets } from '../../../core/networking/networkAssets';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Device } from '../../tokens/device';
import { Icon } from '../icons/Icon';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

export type TopCountry = {
  code: string;
  flagUrl: string;
  /** In the displayed language. */
  name: string;
  prefix: string;
};

const topCountries: TopCountry[] = (
  [
    ['FR', '+33', 'app.general.france'],
    ['DE', '+49', 'app.general.germany'],
    ['IT', '+39', 'app.general.italy'],
    ['ES', '+34', 'app.general.spain'],
    ['GB', '+44', 'app.general.united_kingdom'],
  ] as const
)
  .map(([code, prefix, nameKey]) => ({
    code,
    flagUrl: `${NetworkAssets.countryFlags}${code}.png`,
    name: getLocalizedValueFor(nameKey),
    prefix,
  }))
  // By code unit, in every language.
  .sort((a, b) => (a.name < b.name ? -1 : 1));

export type TopCountriesWithIconListFieldProps = {
  onPress: (country: TopCountry) => void;
  selectedCountryCode: string | null;
  /** Puts the dialling prefix before the name. */
  showPrefix: boolean;
};

/** The countries most travellers come from; they stand above the list of all. */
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
            {country.code === selectedCountryCode && <Icon name="atomsIconsAIconsCheckmark" size={16} />}
          </Touchable>
        </View>
      ))}
    </View>
  );
}
