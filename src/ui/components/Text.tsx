import type { ComponentRef, Ref } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';

export type TextHandle = ComponentRef<typeof NativeText>;

/** Every text of the app. Its size is the design's and doesn't follow the system's text size. */
export function Text({ 'aria-live': live, ...props }: TextProps & { ref?: Ref<TextHandle> }) {
  return (
    <NativeText
      allowFontScaling={false}
      // As Android does: no single word on the last line.
      lineBreakStrategyIOS="push-out"
      // Android knows it by this name only, and texts don't translate it.
      accessibilityLiveRegion={live === 'off' ? 'none' : live}
      {...props}
    />
  );
}
