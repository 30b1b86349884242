import type { StyleProp, ViewStyle } from 'react-native';
import type { CachedImageProps } from '../../../platform/CachedImage';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { CVFastImage } from './CVFastImage';

/** What stands beside a label: an icon of the app by name, a picture that comes with the app, or one from the network. */
export type PictureSource = IconName | number | { uri: string };

export type PictureProps = {
  source: PictureSource;
  size: number;
  /** Of a picture that isn't square. */
  width?: number;
  color?: string;
  placeholder?: IconName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: CachedImageProps['onLoad'];
};

export function Picture({
  source,
  size,
  width = size,
  color,
  placeholder,
  style,
  testID,
  onLoad,
}: PictureProps) {
  if (typeof source === 'string') {
    return <Icon name={source} size={size} color={color} style={style} testID={testID} />;
  }
  return (
    <CVFastImage
      source={source}
      placeholder={placeholder}
      contentFit="contain"
      tintColor={color}
      style={[{ width, height: size }, style]}
      testID={testID}
      onLoad={onLoad}
    />
  );
}
