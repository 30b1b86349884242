import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { useBetaToggle } from '../../../core/services/betaFeatures/useBetaToggle';
import { getLocalizedValueFor } from '../../../localization/localize';
import { TourPlannerNavigationHelper } from '../../../navigation/helpers/tourPlannerNavigationHelper';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { shouldShowTourPlanner } from './getEnabledStateTourPlanner';
import { plenVioAnalyticsHelper } from './plenVioAnalyticsHelper';

type Look = { background: string; description: string; border: string; button?: CallToActionWithShadowType };

const looks = {
  primary: { background: Color.gray0, description: Color.gray400, border: Color.gray100 },
  secondary: {
    background: Color.deals_secondary,
    description: Color.gray800,
    border: 'transparent',
    button: CallToActionWithShadowType.primary,
  },
} satisfies Record<string, Look>;

type Theme = keyof typeof looks;

/** The way to the tour planner, where it is on. */
export function TourPlannerEntryBannerContainer({
  style,
  theme,
}: {
  style?: StyleProp<ViewStyle>;
  theme: Theme;
}) {
  const isBetaFeatureOn = useBetaToggle(BetaFeatureKey.Plenvio);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the traveller's own switch counts too.
  const isShown = useMemo(shouldShowTourPlanner, [isBetaFeatureOn]);
  if (!isShown) {
    return null;
  }
  return (
    <View style={style}>
      <TourPlannerEntryBanner
        theme={theme}
        onPress={() => {
          plenVioAnalyticsHelper.logNewPlanClick(true);
          TourPlannerNavigationHelper.navigateToTourPlanner();
        }}
      />
    </View>
  );
}

export function TourPlannerEntryBanner({ theme, onPress }: { theme: Theme; onPress: () => void }) {
  const { background, description, border, button }: Look = looks[theme];
  const action = getLocalizedValueFor('app.tour_planner.entry_point.link');
  return (
    <Touchable
      // With a button of its own the card is only a larger target for it.
      accessible={button === undefined}
      focusable={button === undefined}
      role={button === undefined ? 'button' : 'none'}
      style={[styles.card, { backgroundColor: background, borderColor: border }]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{getLocalizedValueFor('app.tour_planner.entry_point.title')}</Text>
        <Text style={[styles.description, { color: description }]}>
          {getLocalizedValueFor('app.tour_planner.entry_point.description')}
        </Text>
        {button === undefined ? (
          <Text style={styles.link}>{action}</Text>
        ) : (
          <CallToActionWithShadow
            type={button}
            title={action}
            containerStyle={styles.button}
            onPress={onPress}
          />
        )}
      </View>
      <View style={styles.picture}>
        <Illustration name="planner" height={PICTURE_HEIGHT} />
      </View>
    </Touchable>
  );
}

const PICTURE_HEIGHT = 124;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: LayoutDimensions.spacing2x,
    overflow: 'hidden',
  },
  texts: { width: '66%', alignItems: 'flex-start', padding: LayoutDimensions.spacing4x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing4x,
  },
  link: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.primary400),
  button: { minWidth: 146, minHeight: LayoutDimensions.spacing12x },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
