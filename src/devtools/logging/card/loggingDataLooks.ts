import {
  LoggingDataLevelTypes,
  LoggingDataTypes,
} from '../../../core/services/developerLog/loggingVocabulary';
import type { IconName } from '../../../ui/components/icons/icons';
import { Color } from '../../../ui/tokens/color';

const icons: Record<LoggingDataTypes, IconName> = {
  [LoggingDataTypes.Screen]: 'log/screen',
  [LoggingDataTypes.Service]: 'log/service',
  [LoggingDataTypes.Error]: 'log/error',
  [LoggingDataTypes.StateChange]: 'log/stateChange',
  [LoggingDataTypes.DeepLink]: 'log/deepLink',
  [LoggingDataTypes.Navigation]: 'log/navigation',
  [LoggingDataTypes.Analytics]: 'log/analytics',
  [LoggingDataTypes.UserProperty]: 'log/userProperty',
  [LoggingDataTypes.Webview]: 'log/webView',
  [LoggingDataTypes.Assets]: 'log/assets',
};

const colors: Record<LoggingDataLevelTypes, string> = {
  [LoggingDataLevelTypes.Debug]: '#AED6F1',
  [LoggingDataLevelTypes.Info]: '#A9DFBF',
  [LoggingDataLevelTypes.Warning]: '#F9E79F',
  [LoggingDataLevelTypes.Error]: Color.warning600,
};

// An entry may hold a kind or a level that isn't known here.
export const getIconForDataTypes = (dataType: string | null): IconName =>
  icons[dataType as LoggingDataTypes] ?? 'log/unknown';

export const getColorForLevelTypes = (level: string | null): string =>
  colors[level as LoggingDataLevelTypes] ?? '#BDC3C7';

type Badges = { field: RegExp; icons: Readonly<Record<string, IconName>> };

/** What a small badge on the icon tells, read from the indented properties: they may end anywhere. */
const badges: Partial<Record<LoggingDataTypes, Badges>> = {
  [LoggingDataTypes.Navigation]: {
    field: /"directionType": "(\w+)"/,
    icons: { back: 'log/back', reset: 'log/reset', forward: 'log/forward' },
  },
  [LoggingDataTypes.Service]: {
    field: /"transferType": "(\w+)"/,
    icons: { request: 'log/request', response: 'log/response', error: 'log/failure' },
  },
};

export function getBadgeIcon(dataType: string | null, formattedProperties: string): IconName | undefined {
  const badge = badges[dataType as LoggingDataTypes];
  return badge?.icons[badge.field.exec(formattedProperties)?.[1] ?? ''];
}
