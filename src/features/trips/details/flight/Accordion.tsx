import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { useInert } from '../../../../ui/utilities/useInert';

const OPENING = { duration: 300 };
const TURNING = { duration: 200 };

type AccordionProps = {
  header: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card whose header opens and closes its body. */
export function Accordion({ header, containerStyle, children }: AccordionProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The animations run beside the script thread and read these.
  const open = useSharedValue(false);
  const bodyHeight = useSharedValue(0);
  const frameStyle = useAnimatedStyle(() => ({
    height: withTiming(open.get() ? bodyHeight.get() : 0, OPENING),
  }));
  const body = useInert(!isOpen);

  const toggle = () => {
    open.set(!isOpen);
    setIsOpen(!isOpen);
  };

  return (
    <View style={[styles.card, containerStyle]}>
      <Touchable aria-expanded={isOpen} style={styles.header} onPress={toggle}>
        <View style={styles.headerContent}>{header}</View>
        <FlippableUpDownArrow flip={open} />
      </Touchable>
      <Animated.View style={[styles.frame, frameStyle]}>
        <View
          ref={body}
          // Closed, it has no height, but would still be read out.
          aria-hidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
          style={styles.body}
          onLayout={({ nativeEvent }) => bodyHeight.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/** Points up while `flip` is true. */
export function FlippableUpDownArrow({ flip }: { flip: SharedValue<boolean> }) {
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotateX: withTiming(flip.get() ? '0deg' : '180deg', TURNING) }],
  }));
  return (
    <Animated.View style={[styles.arrow, turn]}>
      <Icon name="upArrowFill" size={20} color={Color.gray400} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: LayoutDimensions.spacing2x, backgroundColor: Color.gray0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing4x,
  },
  headerContent: { flex: 1 },
  arrow: { alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden' },
  // Out of the flow it keeps its own height, however high the frame is.
  body: { position: 'absolute', top: 0, left: 0, right: 0 },
});
