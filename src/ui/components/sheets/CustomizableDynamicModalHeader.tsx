import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { AnimatedIllustration } from '../illustrations/AnimatedIllustration';
import type { AnimationName } from '../illustrations/animations';
import { HeaderBackground, type HeaderBackgroundName } from '../illustrations/HeaderBackground';
import { Illustration } from '../illustrations/Illustration';
import type { IllustrationName } from '../illustrations/illustrations';

const ANIMATION_HEIGHT = 150;
/** On the smallest phones the button below a long text would otherwise be out of sight. */
const LOW_SCREEN = 600;
const PICTURE_HEIGHT_ON_LOW_SCREEN = 88;

export enum CustomizableHeaderType {
  image = 'image',
  animation = 'animation',
}

export type CustomizableHeader = { background?: HeaderBackgroundName } & (
  | { type: CustomizableHeaderType.image; source: IllustrationName }
  | { type: CustomizableHeaderType.animation; source: AnimationName; additionalStyles?: StyleProp<ViewStyle> }
);

export function CustomizableDynamicModalHeader(header: CustomizableHeader) {
  const { background } = header;
  return (
    <View style={[styles.container, background && styles.overBackground]}>
      {background && <HeaderBackground name={background} style={styles.background} />}
      {header.type === CustomizableHeaderType.image ? (
        <CustomizableCenteredImageHeader source={header.source} />
      ) : (
        <CustomizableAnimationHeader source={header.source} additionalStyles={header.additionalStyles} />
      )}
    </View>
  );
}

function CustomizableCenteredImageHeader({ source }: { source: IllustrationName }) {
  const { height } = useWindowDimensions();
  return (
    <Illustration
      name={source}
      height={height < LOW_SCREEN ? PICTURE_HEIGHT_ON_LOW_SCREEN : undefined}
      style={styles.image}
      testID="CustomizableCenteredImageHeader"
    />
  );
}

function CustomizableAnimationHeader({
  source,
  additionalStyles,
}: {
  source: AnimationName;
  additionalStyles?: StyleProp<ViewStyle>;
}) {
  const { width } = useWindowDimensions();
  return (
    <AnimatedIllustration
      name={source}
      style={[styles.animation, { width: width / 3 }, additionalStyles]}
      testID="CustomizableAnimationHeader"
    />
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginBottom: LayoutDimensions.spacing5x,
  },
  overBackground: {
    marginBottom: LayoutDimensions.spacing15x,
  },
  // From the top of the sheet, behind its grab bar, and over the padding of the column at both sides.
  background: {
    position: 'absolute',
    top: -LayoutDimensions.spacing6x,
    left: -LayoutDimensions.spacing6x,
    right: -LayoutDimensions.spacing6x,
  },
  image: {
    // Browsers would draw it behind the background.
    position: 'relative',
    marginTop: LayoutDimensions.spacing6x,
  },
  animation: {
    height: ANIMATION_HEIGHT,
    marginTop: LayoutDimensions.spacing4x,
  },
});
