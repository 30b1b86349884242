import { ScrollView, StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Illustration } from '../../../../ui/components/illustrations/Illustration';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { NewTourButton } from '../NewTourButton';

export function TourPlannerOnboarding() {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Illustration name="planner" height={166} />
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('app.tour_planner.onboarding.title')}
      </Text>
      <Text style={styles.subtitle}>{getLocalizedValueFor('app.tour_planner.onboarding.sub_title')}</Text>
      <NewTourButton
        titleKey="app.tour_planner.onboarding.cta"
        testID="StartTourPlannerCTA"
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: {
    alignItems: 'center',
    paddingTop: 96,
    paddingBottom: LayoutDimensions.spacing8x,
    paddingHorizontal: LayoutDimensions.spacing8x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
  },
  subtitle: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray400),
    marginTop: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing8x,
  },
  button: { minWidth: 240 },
});
