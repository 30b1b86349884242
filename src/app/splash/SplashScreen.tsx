import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { BrandBackground } from './BrandBackground';

const TRACK_WIDTH = 180;
const STEP_DURATION = 500;

export type SplashScreenProps = PropsWithChildren<{ stepsCount: number; currentStep: number }>;

/** The logo over a bar that fills while the app gets ready. */
export function SplashScreen({ stepsCount, currentStep, children }: SplashScreenProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useStatusBar(BasicStatusBarStyle.light);

  useEffect(() => {
    Animated.timing(progress, {
      toValue: (currentStep * TRACK_WIDTH) / stepsCount,
      duration: STEP_DURATION,
      // A width can't be animated by the native driver.
      useNativeDriver: false,
    }).start();
  }, [progress, currentStep, stepsCount]);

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
          style={[
            styles.fill,
            { width: progress.interpolate({ inputRange: [0, TRACK_WIDTH], outputRange: ['0%', '100%'] }) },
          ]}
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
    width: TRACK_WIDTH,
    alignItems: 'flex-start',
    marginTop: LayoutDimensions.spacing6x,
    backgroundColor: Color.light24,
  },
  fill: { ...BAR, backgroundColor: Color.gray0 },
});
