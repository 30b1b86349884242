import { Children, type ComponentRef, type ReactNode, type Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that all others take
import { Text as NativeText, type TextProps } from 'react-native';
import { Announcement } from './Announcement';

export type TextHandle = ComponentRef<typeof NativeText>;

/** Every text of the app. Its size is the design's and doesn't follow the system's text size. */
export function Text({ 'aria-live': live, ...props }: TextProps & { ref?: Ref<TextHandle> }) {
  const text = (
    <NativeText
      allowFontScaling={false}
      // As Android does: no single word on the last line.
      lineBreakStrategyIOS="push-out"
      // Android knows it by this name only, and texts don't translate it.
      accessibilityLiveRegion={live === 'off' ? 'none' : live}
      // The screen's own title alone is of the first level, which a heading has by itself in browsers.
      aria-level={props.role === 'heading' ? 2 : undefined}
      {...props}
    />
  );
  if (live === undefined || live === 'off') {
    return text;
  }
  return (
    <>
      {text}
      <Announcement text={props['aria-label'] ?? getWords(props.children)} />
    </>
  );
}

const getWords = (children: ReactNode) =>
  Children.toArray(children)
    .filter((child) => typeof child === 'string' || typeof child === 'number')
    .join('');
