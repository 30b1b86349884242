import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardAvoidingAreaProps } from './KeyboardAvoidingArea';

/** Ends above the keyboard while one is open: browsers lay it over the page and only shrink what is visible. */
export function KeyboardAvoidingArea({ style, children }: KeyboardAvoidingAreaProps) {
  const area = useRef<View>(null);
  const [paddingBottom, setPaddingBottom] = useState(0);

  useEffect(() => {
    const { visualViewport } = window;
    const measure = () => {
      // A zoomed page also shows less of itself, without a keyboard.
      const isZoomed = visualViewport && visualViewport.scale > 1;
      const element = asElement(area.current);
      // What reaches below the page is only just sliding in.
      const covered =
        element && visualViewport && !isZoomed
          ? Math.min(element.getBoundingClientRect().bottom, window.innerHeight) - visualViewport.height
          : 0;
      setPaddingBottom(Math.max(0, covered));
    };
    measure();
    visualViewport?.addEventListener('resize', measure);
    return () => visualViewport?.removeEventListener('resize', measure);
  }, []);

  useEffect(() => {
    const { activeElement } = document;
    if (paddingBottom > 0 && asElement(area.current)?.contains(activeElement)) {
      activeElement?.scrollIntoView({ block: 'nearest' });
    }
  }, [paddingBottom]);

  return (
    <View ref={area} pointerEvents="box-none" style={[style, { paddingBottom }]}>
      {children}
    </View>
  );
}

const asElement = (view: unknown) => (view instanceof HTMLElement ? view : null);
