import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { BrandMark } from '../../ui/components/illustrations/BrandMark';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../ui/tokens/shadows';
import type { FlipGameItem } from './flipGameItems';

const TURNING = { duration: 300 };

/** Turns about the vertical axis from one angle to the other while the value goes from 0 to 1. */
function useTurningStyle(turn: SharedValue<number>, from: number, to: number) {
  return useAnimatedStyle(() => ({
    transform: [{ perspective: 800 }, { rotateY: `${interpolate(turn.get(), [0, 1], [from, to])}deg` }],
  }));
}

type FlipGameCardProps = {
  card: FlipGameItem;
  /** From 1, as the cards are counted. */
  place: number;
  isOpen: boolean;
  onPress: () => void;
};

export function FlipGameCard({ card, place, isOpen, onPress }: FlipGameCardProps) {
  const turn = useSharedValue(0);
  useEffect(() => turn.set(withTiming(isOpen ? 1 : 0, TURNING)), [isOpen, turn]);
  const coveredFace = useTurningStyle(turn, 0, 180);
  const openFace = useTurningStyle(turn, 180, 360);

  return (
    <Pressable
      role="button"
      aria-label={isOpen ? `${place}, ${card.type}` : String(place)}
      style={styles.card}
      onPress={onPress}
    >
      <Animated.View style={[styles.face, styles.covered, coveredFace]}>
        <Svg width="62%" height="62%" viewBox="0 0 65 67">
          <BrandMark />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.face, { backgroundColor: card.backColor }, openFace]}>
        <Svg width={IMAGE_SIZE} height={IMAGE_SIZE} viewBox="0 0 48 48">
          {card.image}
        </Svg>
      </Animated.View>
    </Pressable>
  );
}

/** Large enough to see the faces. */
const IMAGE_SIZE = 68;
export const LEAST_CARD_HEIGHT = 100;

const styles = StyleSheet.create({
  card: {
    width: '28%',
    height: '20%',
    minHeight: LEAST_CARD_HEIGHT,
    marginHorizontal: '2%',
  },
  face: {
    ...StyleSheet.absoluteFill,
    // On a small phone the cards leave each other no room.
    top: LayoutDimensions.spacingHalf,
    bottom: LayoutDimensions.spacingHalf,
    ...getShadowStyle(ShadowType.shadow1Image),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backfaceVisibility: 'hidden',
  },
  covered: {
    backgroundColor: Color.primary400,
  },
});
