import { Color } from '../../tokens/color';
import { LoaderLayer } from './LoaderLayer';

type FullScreenLoaderProps = { transparent?: boolean; testID?: string };

/** Covers its parent while that has nothing to show yet. */
export function FullScreenLoader({ transparent = false, testID = '' }: FullScreenLoaderProps) {
  return (
    <LoaderLayer
      backgroundColor={transparent ? Color.transparent : Color.gray0}
      testID={`${testID}FullScreenLoader`}
    />
  );
}
