import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { TourPlannerNavigationHelper } from '../../../../navigation/helpers/tourPlannerNavigationHelper';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { plenVioAnalyticsHelper } from '../plenVioAnalyticsHelper';

export function TourPlannerSectionDisclaimerContainer() {
  const showDisclaimer = () => {
    plenVioAnalyticsHelper.logDisclaimerTap();
    TourPlannerNavigationHelper.navigateToTourDisclaimer();
  };
  return <TourPlannerSectionDisclaimer onMoreInfoPress={showDisclaimer} />;
}

export function TourPlannerSectionDisclaimer({ onMoreInfoPress }: { onMoreInfoPress: () => void }) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>
        {getLocalizedValueFor('app.tour_planner.search.disclaimer.description')}
      </Text>
      <Touchable
        aria-label={getLocalizedValueFor('app.tour_planner.disclaimer.title')}
        hitSlop={HIT_SLOP}
        onPress={onMoreInfoPress}
      >
        <Icon name="information" size={17} color={Color.gray400} />
      </Touchable>
    </View>
  );
}

const HIT_SLOP = 14;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing2x,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
});
