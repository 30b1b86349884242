import { StyleSheet } from 'react-native';
import { getConfigurationByLanguageAndCountry } from '../../../core/config/getConfigurationByLanguageAndCountry';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';

/** For developers: the codes under which this market is booked. */
export function UserBpInfo() {
  const isShown = betaFeaturesStore((state) =>
    getValueForBetaFeatureKey(BetaFeatureKey.ShowBPInfo, { getState: () => state }),
  );
  return isShown ? (
    <Text style={styles.text}>{JSON.stringify(getConfigurationByLanguageAndCountry(), null, 2)}</Text>
  ) : null;
}

const styles = StyleSheet.create({
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
});
