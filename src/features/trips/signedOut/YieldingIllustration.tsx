import { Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Lower than that it is left out. */
const SMALLEST_HEIGHT = 64;

type YieldingIllustrationProps = {
  name: IllustrationName;
  height: number;
  /** Of the room around the picture. */
  style?: StyleProp<ViewStyle>;
  /** What stands below the picture, and moves up where it is left out. */
  children?: ReactNode;
};

/** A picture that takes the room that texts and buttons leave in a growing column, and never moves them. */
export function YieldingIllustration({ name, height, style, children }: YieldingIllustrationProps) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const fittingHeight = Math.min(room - 2 * LayoutDimensions.spacing4x, height);
  const isShown = fittingHeight >= SMALLEST_HEIGHT;
  const picture = (
    <View
      key="picture"
      style={[styles.room, style]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {isShown && <Illustration name={name} height={fittingHeight} style={styles.picture} />}
    </View>
  );
  const texts = <Fragment key="texts">{children}</Fragment>;
  return isShown ? [picture, texts] : [texts, picture];
}

const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing4x,
    // Until the room is measured the picture may be too high for it.
    overflow: 'hidden',
  },
  picture: { position: 'absolute' },
});
