import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { BrandBackground } from './BrandBackground';

export type SplashScreenProps = PropsWithChildren<{ stepsCount: number; currentStep: number }>;

/** The logo over a bar that fills while the app gets ready. */
export function SplashScreen({ stepsCount, currentStep, children }: SplashScreenProps) {
  useStatusBar(BasicStatusBarStyle.light);
  const missingPart = 100 - (100 * currentStep) / stepsCount;
  return (
    <BrandBackground>
      <View
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={stepsCount}
        aria-valuenow={currentStep}
        style={styles.track}
      >
        <Animated.View
          style={[styles.fill, transitions.moving, { transform: [{ translateX: `${-missingPart}%` }] }]}
        />
      </View>
      {children}
    </BrandBackground>
  );
}

const BAR = { height: 4, borderRadius: 3 };

const styles = StyleSheet.create({
  track: {
    ...BAR,
    width: 180,
    overflow: 'hidden',
    marginTop: LayoutDimensions.spacing6x,
    backgroundColor: Color.light24,
  },
  fill: { ...BAR, backgroundColor: Color.gray0 },
});

// The bar moves by itself: the script thread is busy with the work that it shows.
const transitions = css.create({
  moving: {
    transitionProperty: 'transform',
    transitionDuration: 500,
    transitionTimingFunction: 'ease-in-out',
  },
});
