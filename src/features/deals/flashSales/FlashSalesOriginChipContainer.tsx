import { StyleSheet } from 'react-native';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import { SearchLocationHelper } from '../../home/inspiration/searchLocationHelper';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { updatePreferences } from './flashSalesPreferences';

export function FlashSalesOriginChipContainer() {
  const city = flashSalesStore(({ preferences }) => SearchLocationHelper.formatCityName(preferences.origin));
  return city ? (
    <ChipWithIconsAndLabels
      type={ChipWithIconAndLabelType.white}
      iconsAndLabels={[
        {
          icon: 'outboundAirplaneIcon',
          label: `${getLocalizedValueFor('mobile_app.home.inspiration.from')} ${city}`,
        },
      ]}
      style={styles.chip}
      testID="FlashSalesOrigin"
      onPress={chooseOrigin}
    />
  ) : null;
}

const chooseOrigin = () =>
  SearchSelectorsNavigationHelper.navigateToOriginDestinationPickerScreen(
    SearchProductType.dp,
    true,
    (origin) => updatePreferences({ origin }),
  );

const styles = StyleSheet.create({ chip: { flexShrink: 1 } });
