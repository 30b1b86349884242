import type { ReactElement } from 'react';
import { type CSSKeyframesRule, css } from 'react-native-reanimated';
import { BADGE, Backdrop, THING } from './illustrations';
import { At, Badge, Boat, CityMap, Gift, Ladybird, Phone, Signal, Suitcase, Waves } from './objects';
import { Paint } from './paints';

/** One drawing over the others, with the way it moves. */
export type AnimationLayer = {
  id: string;
  drawing: ReactElement;
  motion?: CSSKeyframesRule;
  /** Milliseconds for one round. */
  duration?: number;
  /** The point that stays in its place while the layer turns or grows. */
  origin?: string;
};

const FOOT = '50% 82%';
const BADGE_CENTRE = '73% 70%';

const rock = css.keyframes({
  '0%, 60%, 100%': { transform: [{ rotate: '0deg' }] },
  '10%, 30%': { transform: [{ rotate: '-6deg' }] },
  '20%, 40%': { transform: [{ rotate: '6deg' }] },
});
const sway = css.keyframes({
  '0%, 100%': { transform: [{ rotate: '-4deg' }] },
  '50%': { transform: [{ rotate: '4deg' }] },
});
const beat = css.keyframes({
  '0%, 50%, 100%': { transform: [{ scale: 1 }] },
  '25%': { transform: [{ scale: 1.14 }] },
});
const hop = css.keyframes({
  '0%, 40%, 100%': { transform: [{ translateY: '0%' }] },
  '20%': { transform: [{ translateY: '-5%' }] },
});
const drift = css.keyframes({
  '0%, 100%': { transform: [{ translateX: '-4%' }] },
  '50%': { transform: [{ translateX: '4%' }] },
});
/** Each arc of a signal appears a little later than the one inside it, and all vanish together. */
const appearAfter = (percent: number) =>
  css.keyframes({
    [`0%, ${percent}%, 95%, 100%`]: { opacity: 0.15 },
    [`${percent + 10}%, 85%`]: { opacity: 1 },
  });

const ground: AnimationLayer = { id: 'ground', drawing: <Backdrop /> };

export const animations = {
  /** Something went wrong. */
  error: [
    ground,
    {
      id: 'suitcase',
      drawing: (
        <At {...THING}>
          <Suitcase />
        </At>
      ),
      motion: rock,
      duration: 2800,
      origin: FOOT,
    },
    {
      id: 'warning',
      drawing: (
        <At {...BADGE}>
          <Badge shape="triangle-alert" paint={Paint.red} />
        </At>
      ),
      motion: beat,
      duration: 1400,
      origin: BADGE_CENTRE,
    },
  ],
  /** The device has no connection. */
  offline: [
    ground,
    {
      id: 'phone',
      drawing: (
        <At {...THING}>
          <Phone>
            <Signal part={0} />
          </Phone>
        </At>
      ),
    },
    ...([1, 2, 3] as const).map((part) => ({
      id: `arc${part}`,
      drawing: (
        <At {...THING}>
          <Signal part={part} />
        </At>
      ),
      motion: appearAfter(part * 20 - 10),
      duration: 2400,
    })),
    {
      id: 'cut',
      drawing: (
        <At {...BADGE}>
          <Badge shape="wifi-off" paint={Paint.red} />
        </At>
      ),
      motion: beat,
      duration: 2400,
      origin: BADGE_CENTRE,
    },
  ],
  /** No trips yet. */
  boat: [
    ground,
    {
      id: 'boat',
      drawing: (
        <At {...THING}>
          <Boat />
        </At>
      ),
      motion: sway,
      duration: 3200,
      origin: FOOT,
    },
    {
      id: 'waves',
      drawing: (
        <At x={100} y={126}>
          <Waves />
        </At>
      ),
      motion: drift,
      duration: 3200,
    },
  ],
  /** A voucher as a present. */
  voucher: [
    ground,
    {
      id: 'gift',
      drawing: (
        <At {...THING}>
          <Gift />
        </At>
      ),
      motion: rock,
      duration: 2800,
      origin: FOOT,
    },
  ],
  /** Nothing has happened that the developers' log could tell of. */
  emptyLog: [
    ground,
    {
      id: 'ladybird',
      drawing: (
        <At x={100} y={98} scale={0.9}>
          <Ladybird />
        </At>
      ),
      motion: drift,
      duration: 3600,
    },
  ],
  /** A day in a city is being planned. */
  planner: [
    ground,
    {
      id: 'map',
      drawing: (
        <At {...THING}>
          <CityMap />
        </At>
      ),
      motion: hop,
      duration: 1600,
    },
  ],
} satisfies Record<string, AnimationLayer[]>;

export type AnimationName = keyof typeof animations;
