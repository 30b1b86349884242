import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { AnimatedIllustration } from '../illustrations/AnimatedIllustration';
import type { AnimationName } from '../illustrations/animations';
import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

export type MotionErrorScreenProps = ErrorMessageProps & {
  source: AnimationName;
  loop?: boolean;
  imageStyle?: StyleProp<ViewStyle>;
  /** Replaces the place that the button has otherwise. */
  ctaStyle?: StyleProp<ViewStyle>;
};

/** An error or an empty screen with an illustration that moves. */
export function MotionErrorScreen({ source, loop = true, imageStyle, ...message }: MotionErrorScreenProps) {
  return (
    <ErrorMessage
      {...message}
      illustration={
        <AnimatedIllustration name={source} loop={loop} style={[styles.illustration, imageStyle]} />
      }
    />
  );
}

const styles = StyleSheet.create({
  illustration: {
    // As high as its drawing, which keeps the words close.
    width: '50%',
    marginBottom: LayoutDimensions.spacing4x,
  },
});
