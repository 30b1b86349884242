import { Color } from '../../tokens/color';
import { FontType } from '../../tokens/fonts';
import type { IconName } from '../icons/icons';

export enum AlertType {
  error = 0,
  informative = 1,
  /** Looks like `informative` with the icon of an error. */
  informativeError = 2,
  generic = 3,
}

export enum AlertHeaderSize {
  Normal = 0,
  Big = 1,
}

type AlertColorScheme = { background: string; label: string };

const information: AlertColorScheme = { background: Color.info50, label: Color.info800 };

export const colorSchemeMap: Record<AlertType, AlertColorScheme> = {
  [AlertType.error]: { background: Color.danger50, label: Color.danger800 },
  [AlertType.informative]: information,
  [AlertType.informativeError]: information,
  [AlertType.generic]: { background: Color.gray50, label: Color.gray800 },
};

export const iconMap: Record<AlertType, IconName> = {
  [AlertType.error]: 'atomsIconsAIconsImportant',
  [AlertType.informative]: 'atomsIconsAIconsInfo',
  [AlertType.informativeError]: 'atomsIconsAIconsImportant',
  [AlertType.generic]: 'atomsIconsAIconsInfo',
};

export const iconSizeMap: Record<AlertHeaderSize, number> = {
  [AlertHeaderSize.Normal]: 16,
  [AlertHeaderSize.Big]: 20,
};

export const headerTypeMap: Record<AlertHeaderSize, FontType> = {
  [AlertHeaderSize.Normal]: FontType.title4,
  [AlertHeaderSize.Big]: FontType.title3,
};
