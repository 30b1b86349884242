import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardAvoidingAreaProps } from './KeyboardAvoidingArea';

/** Ends above the keyboard while one is open: browsers lay it over the page and only shrink what is visible. */
export function KeyboardAvoidingArea({ style, children }: KeyboardAvoidingAreaProps) {
  const [paddingBottom, setPaddingBottom] = useState(0);

  useEffect(() => {
    const { visualViewport } = window;
    const measure = () => {
      // A zoomed page also shows less of itself, without a keyboard.
      const isZoomed = visualViewport && visualViewport.scale > 1;
      setPaddingBottom(visualViewport && !isZoomed ? window.innerHeight - visualViewport.height : 0);
    };
    measure();
    visualViewport?.addEventListener('resize', measure);
    return () => visualViewport?.removeEventListener('resize', measure);
  }, []);

  return (
    <View pointerEvents="box-none" style={[style, { paddingBottom }]}>
      {children}
    </View>
  );
}
