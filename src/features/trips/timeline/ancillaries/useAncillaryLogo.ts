import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { resolveAddress } from '../../../../platform/address';

/** How wide a logo is at the given height; nothing while that isn't known, or when the logo can't be had. */
export function useAncillaryLogo(url: string, height: number): number | undefined {
  const [width, setWidth] = useState<number>();
  useEffect(() => {
    let isCurrent = true;
    const set = (value: number | undefined) => isCurrent && setWidth(value);
    if (url) {
      Image.getSize(
        resolveAddress(url),
        (imageWidth, imageHeight) => set(imageHeight > 0 ? (height * imageWidth) / imageHeight : undefined),
        () => set(undefined),
      );
    } else {
      set(undefined);
    }
    return () => {
      isCurrent = false;
    };
  }, [url, height]);
  return width;
}
