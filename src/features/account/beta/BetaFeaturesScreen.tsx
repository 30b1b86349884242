import { StyleSheet, View } from 'react-native';
import type { BetaFeature } from '../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { ListDivider } from '../../../ui/components/lists/ListDivider';
import { Switch } from '../../../ui/components/Switch';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AccountScrollView } from '../components/AccountScrollView';
import { adaptBetaFeatureList } from './betaFeatureSections';
import { changeBetaFeature, resetAllBetaFeatures } from './changeBetaFeature';

/** For the company's staff: what isn't ready for everybody, and tools for tests. */
export default function BetaFeaturesScreen() {
  const betaFeatures = betaFeaturesStore((state) => state.betaFeatures);
  return (
    <AccountScrollView isGrey>
      <AlertBox
        type={AlertType.informative}
        borderless={false}
        title={getLocalizedValueFor('mobile_app.beta.disclaimer.title')}
        body={getLocalizedValueFor('mobile_app.beta.disclaimer.content')}
      />
      {adaptBetaFeatureList(betaFeatures).map(({ titleKey, descriptionKey, features }) => (
        <View key={titleKey}>
          <Text role="heading" style={styles.sectionTitle}>
            {getLocalizedValueFor(titleKey)}
          </Text>
          <Text style={styles.sectionDescription}>{getLocalizedValueFor(descriptionKey)}</Text>
          <View style={styles.card}>
            {features.map((feature, index) => (
              <View key={feature.key}>
                {index > 0 && <ListDivider />}
                <BetaFeatureItem feature={feature} />
              </View>
            ))}
          </View>
        </View>
      ))}
      <CallToActionWithShadow
        title={getLocalizedValueFor('beta_features_screen.reset_all.cta')}
        onPress={resetAllBetaFeatures}
      />
    </AccountScrollView>
  );
}

function BetaFeatureItem({ feature }: { feature: BetaFeature }) {
  const title = getLocalizedValueFor(feature.titleKey);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{getLocalizedValueFor(feature.descriptionKey)}</Text>
      </View>
      <Switch
        aria-label={title}
        value={feature.enabled}
        onValueChange={(enabled) => void changeBetaFeature(feature, enabled)}
      />
    </View>
  );
}

const textOf = (family: FontFamily, type: FontType, color: string) =>
  generateFontStyleWith(family, type, FontAlignment.left, color);

const styles = StyleSheet.create({
  sectionTitle: textOf(FontFamily.ubuntuBold, FontType.title2, Color.gray800),
  sectionDescription: textOf(FontFamily.ubuntuRegular, FontType.body2, Color.gray400),
  card: {
    marginTop: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  texts: { flex: 1 },
  title: textOf(FontFamily.ubuntuBold, FontType.body1, Color.gray800),
  description: textOf(FontFamily.ubuntuRegular, FontType.body2, Color.gray400),
});
