import { Text as NativeText, type TextProps } from 'react-native';

/** Every text of the app. Its size is the design's and doesn't follow the system's text size. */
export function Text(props: TextProps) {
  return <NativeText allowFontScaling={false} {...props} />;
}
