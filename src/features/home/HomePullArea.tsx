import type { PropsWithChildren, ReactElement } from 'react';
import { type Animated, View, type ViewProps } from 'react-native';

export type HomePullAreaProps = {
  scrollOffset: Animated.Value;
  /** Has been pulled far enough and let go. */
  onRefresh: () => void;
  children: ReactElement;
};

/** Phones pull a list beyond its top by themselves, and move its content then. */
export const HomePullArea = ({ children }: HomePullAreaProps) => children;

export type PulledContentProps = PropsWithChildren<Pick<ViewProps, 'style'>> &
  Pick<HomePullAreaProps, 'scrollOffset'>;

export const PulledContent = ({ style, children }: PulledContentProps) => (
  <View style={style}>{children}</View>
);
