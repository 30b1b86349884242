import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Keeps the content of a page off the header, and above the phone's own bar. */
export const useDetailsInsets = () => ({
  paddingTop: LayoutDimensions.spacing5x,
  paddingBottom: useSafeAreaInsets().bottom,
});
