import { useLayoutEffect, useRef } from 'react';
import { Platform, type TextProps } from 'react-native';
import { Text, type TextHandle } from '../../../ui/components/Text';

const MINIMUM_SCALE = 0.7;

/** A text on one line, which gets smaller before it is cut. */
export function FittingText(props: Omit<TextProps, 'onLayout'>) {
  const text = useRef<TextHandle>(null);
  const fit = () => fitInBrowser(text.current);
  useLayoutEffect(fit);
  return (
    <Text
      ref={text}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={MINIMUM_SCALE}
      onLayout={fit}
      {...props}
    />
  );
}

/** Phones do it by themselves. */
function fitInBrowser(element: unknown): void {
  if (Platform.OS !== 'web' || !(element instanceof HTMLElement)) {
    return;
  }
  element.style.fontSize = '';
  const { clientWidth, scrollWidth } = element;
  if (clientWidth > 0 && scrollWidth > clientWidth) {
    const fontSize = Number.parseFloat(getComputedStyle(element).fontSize);
    // Both widths are rounded.
    const scale = Math.max(MINIMUM_SCALE, (clientWidth - 1) / scrollWidth);
    element.style.fontSize = `${fontSize * scale}px`;
  }
}
