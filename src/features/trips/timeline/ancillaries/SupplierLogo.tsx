import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CVFastImage } from '../../../../ui/components/images/CVFastImage';
import { useAncillaryLogo } from './useAncillaryLogo';

const HEIGHT = 24;

/** Keeps its place without a network, where a logo can't be measured before the device shows the one that it kept. */
export function SupplierLogo({ url, style }: { url: string; style?: StyleProp<ViewStyle> }) {
  const measuredWidth = useAncillaryLogo(url, HEIGHT);
  const [shownWidth, setShownWidth] = useState(HEIGHT);
  return url ? (
    <CVFastImage
      source={url}
      contentFit="contain"
      style={[{ width: measuredWidth || shownWidth, maxWidth: '100%', height: HEIGHT }, style]}
      onLoad={({ source: { width, height } }) => setShownWidth((HEIGHT * width) / height || HEIGHT)}
    />
  ) : null;
}
