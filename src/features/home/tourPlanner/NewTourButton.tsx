import type { StyleProp, ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { TourPlannerNavigationHelper } from '../../../navigation/helpers/tourPlannerNavigationHelper';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { plenVioAnalyticsHelper } from './plenVioAnalyticsHelper';

type Props = { titleKey: TranslationKey; testID?: string; style?: StyleProp<ViewStyle> };

export function NewTourButton({ titleKey, testID, style }: Props) {
  return (
    <CallToActionWithShadow
      title={getLocalizedValueFor(titleKey)}
      containerStyle={style}
      testID={testID}
      onPress={() => {
        plenVioAnalyticsHelper.logNewPlanClick(false);
        TourPlannerNavigationHelper.navigateToTourSearch();
      }}
    />
  );
}
