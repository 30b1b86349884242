import type { TranslationKey } from '../../../localization/translationKey';
import { HeaderBackType } from './headerBackType';

/** What the back element is read out as. */
export const headerBackLabelKeys = {
  [HeaderBackType.arrow]: 'app.general.menu.need_help.booking_inquiry.chat.go_back',
  [HeaderBackType.cross]: 'app.general.close',
  [HeaderBackType.cancel]: 'flights_app.alert.cancel',
} as const satisfies Record<HeaderBackType, TranslationKey>;
