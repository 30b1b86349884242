import { StyleSheet, View } from 'react-native';
import { BetaFeatureKey } from '../core/services/betaFeatures/betaFeature';
import { useBetaToggle } from '../core/services/betaFeatures/useBetaToggle';
import { getLocalizedValueFor } from '../localization/localize';
import { Text } from '../ui/components/Text';
import { Color } from '../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../ui/tokens/fonts';

/** Reminds testers that the app talks to the test back ends. */
export function QABanner() {
  const isTesting = useBetaToggle(BetaFeatureKey.QaEnv);
  return isTesting ? (
    <View style={styles.strip}>
      <Text numberOfLines={1} style={styles.text}>
        {getLocalizedValueFor('app.qa_env.banner.title')}
      </Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Color.primary400 },
  text: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, FontAlignment.center, Color.gray0),
});
