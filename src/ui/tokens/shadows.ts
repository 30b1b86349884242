import { Platform, type ViewStyle } from 'react-native';
import { Color } from './color';

export enum ShadowType {
  shadow1 = 'shadow1',
  shadow1Image = 'shadow1Image',
  shadow3 = 'shadow3',
  shadow3Primary = 'shadow3Primary',
  shadow6 = 'shadow6',
  shadow10 = 'shadow10',
  shadow10reverted = 'shadow10reverted',
  shadow12 = 'shadow12',
  shadow12Dark = 'shadow12Dark',
  none = 'none',
}

export type Shadow = {
  color: string;
  offset: { x: number; y: number };
  radius: number;
  opacity: number;
  border?: Pick<ViewStyle, 'borderWidth' | 'borderColor'>;
};

const black = Color.gray1000;
const opacityByPlatform = (ios: number, android: number) => (Platform.OS === 'android' ? android : ios);

const shadows: Record<Exclude<ShadowType, ShadowType.none>, Shadow> = {
  shadow1: { color: black, offset: { x: 0, y: 1 }, radius: 24, opacity: 0.05 },
  shadow1Image: { color: black, offset: { x: 0, y: 1 }, radius: 24, opacity: 0.12 },
  shadow3: { color: black, offset: { x: 0, y: 3 }, radius: 8, opacity: 0.05 },
  shadow3Primary: { color: Color.primary400, offset: { x: 0, y: 3 }, radius: 20, opacity: 0.24 },
  shadow6: {
    color: black,
    offset: { x: 0, y: 6 },
    radius: 16,
    opacity: 0.05,
    border: { borderWidth: 1, borderColor: Color.dark2 },
  },
  shadow10: { color: black, offset: { x: 0, y: 10 }, radius: 32, opacity: 0.05 },
  shadow10reverted: { color: black, offset: { x: 0, y: -10 }, radius: 32, opacity: 0.05 },
  shadow12: { color: black, offset: { x: 0, y: 12 }, radius: 80, opacity: opacityByPlatform(0.16, 0.05) },
  shadow12Dark: { color: black, offset: { x: 0, y: 12 }, radius: 80, opacity: opacityByPlatform(0.32, 0.1) },
};

/** Phones and browsers draw `boxShadow` alike. */
export function getShadowStyle(type: ShadowType): ViewStyle {
  if (type === ShadowType.none) {
    return {};
  }
  const { color, offset, radius, opacity, border } = shadows[type];
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
  return { boxShadow: `${offset.x}px ${offset.y}px ${radius}px ${color}${alpha}`, ...border };
}
