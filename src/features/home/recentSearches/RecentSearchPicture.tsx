import { StyleSheet } from 'react-native';
import { Landscape } from '../../../ui/components/illustrations/Landscape';
import { type LandscapeName, landscapeNames } from '../../../ui/components/illustrations/landscapeNames';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const THEME = 'theme:';

const isLandscape = (name: string): name is LandscapeName =>
  landscapeNames.some((landscape) => landscape === name);

/** A photo of the place, or the app's own picture of a theme. */
export function RecentSearchPicture({ image, testID }: { image?: string; testID: string }) {
  const theme = image?.startsWith(THEME) ? image.slice(THEME.length) : '';
  return isLandscape(theme) ? (
    <Landscape name={theme} style={styles.picture} testID={testID} />
  ) : (
    <FastImageWithPlaceholder
      type={FastImageWithPlaceholderType.Thumbnail}
      source={image}
      style={styles.picture}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 54, height: 112, borderRadius: LayoutDimensions.spacing },
});
