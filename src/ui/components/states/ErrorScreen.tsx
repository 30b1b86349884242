import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Illustration } from '../illustrations/Illustration';
import type { IllustrationName } from '../illustrations/illustrations';
import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

type ErrorScreenProps = ErrorMessageProps & {
  image: IllustrationName;
  imageStyle?: StyleProp<ViewStyle>;
  /** Keeps the button near the bottom, however long the words are. */
  absoluteCta?: boolean;
};

/** An error or an empty screen with an illustration. */
export function ErrorScreen({ image, imageStyle, absoluteCta = false, style, ...message }: ErrorScreenProps) {
  return (
    <ErrorMessage
      {...message}
      style={[styles.container, style]}
      illustration={<Illustration name={image} style={[styles.illustration, imageStyle]} />}
      ctaStyle={absoluteCta ? styles.absoluteCta : undefined}
      ctaTestID="ErrorScreenCTA"
    />
  );
}

const styles = StyleSheet.create({
  container: {
    paddingBottom: LayoutDimensions.spacing12x,
  },
  illustration: {
    marginBottom: LayoutDimensions.spacing4x,
  },
  absoluteCta: {
    position: 'absolute',
    bottom: LayoutDimensions.spacing10x,
    width: '100%',
  },
});
