import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ActionPillsList } from '../../../ui/components/actions/ActionPillsList';
import type { IconName } from '../../../ui/components/icons/icons';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DevScreenNavigationHelper } from '../../devScreenNavigationHelper';
import { clearLoggingData, loadLoggingData } from '../loggingDataActions';
import { updateLoggingDataSorting } from '../loggingDataFilters';

type Pill = { icon: IconName; labelKey: TranslationKey; onPress: () => void };

const pills: readonly Pill[] = [
  {
    icon: 'sort',
    labelKey: 'mobile_app.hdp.filters.sort',
    onPress: () => {
      updateLoggingDataSorting();
      void loadLoggingData();
    },
  },
  {
    icon: 'filters',
    labelKey: 'mobile_app.hdp.filters.filters',
    onPress: () => DevScreenNavigationHelper.navigateToLoggingFiltersScreen(),
  },
  { icon: 'trash', labelKey: 'app.general.delete', onPress: () => void clearLoggingData() },
];

/** The bar below the log. It deletes without asking: the log is for a test that begins now. */
export function LoggingDataActions() {
  return (
    <ActionPillsList
      containerStyle={{ bottom: LayoutDimensions.spacing6x }}
      actionPills={pills.map(({ icon, labelKey, onPress }, index) => ({
        id: `${index}Pill`,
        testID: `${index}Pill`,
        icon,
        label: getLocalizedValueFor(labelKey),
        touchableDisabled: false,
        showDot: false,
        onPress,
      }))}
    />
  );
}
