import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../icons/icons';
import type { ActionPill } from './ActionPillsList';

/** The pills below the results of every product. */
export enum HotelActionPillType {
  Sort = 0,
  Filter = 1,
  Map = 2,
}

const pills: Record<HotelActionPillType, { id: string; icon: IconName; labelKey: TranslationKey }> = {
  [HotelActionPillType.Sort]: { id: 'SortPill', icon: 'sort', labelKey: 'mobile_app.hdp.filters.sort' },
  [HotelActionPillType.Filter]: {
    id: 'FiltersPill',
    icon: 'filters',
    labelKey: 'mobile_app.hdp.filters.filters',
  },
  [HotelActionPillType.Map]: { id: 'MapPill', icon: 'map', labelKey: 'mobile_app.hdp.filters.map' },
};

export function getActionPill(
  type: HotelActionPillType,
  showDot: boolean,
  touchableDisabled: boolean,
  onPress: () => void,
): ActionPill {
  const { id, icon, labelKey } = pills[type];
  return { id, testID: id, icon, label: getLocalizedValueFor(labelKey), showDot, touchableDisabled, onPress };
}
