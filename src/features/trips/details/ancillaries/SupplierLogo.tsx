import { CVFastImage } from '../../../../ui/components/images/CVFastImage';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { useAncillaryLogo } from '../../timeline/ancillaries/useAncillaryLogo';

const HEIGHT = 24;

/** Stays away until its proportions are known. */
export function SupplierLogo({ url }: { url: string }) {
  const width = useAncillaryLogo(url, HEIGHT);
  return width ? (
    <CVFastImage
      source={url}
      contentFit="contain"
      style={{ width, maxWidth: '100%', height: HEIGHT, marginBottom: LayoutDimensions.spacing2x }}
    />
  ) : null;
}
