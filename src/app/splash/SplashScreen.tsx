import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { BrandBackground } from './BrandBackground';
import { ProgressFill } from './ProgressFill';

type SplashScreenProps = PropsWithChildren<{ stepsCount: number; currentStep: number }>;

/** The logo over a bar that fills while the app gets ready. */
export function SplashScreen({ stepsCount, currentStep, children }: SplashScreenProps) {
  useStatusBar(BasicStatusBarStyle.light);
  return (
    <BrandBackground>
      <View
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={stepsCount}
        aria-valuenow={currentStep}
        style={styles.track}
      >
        <ProgressFill progress={currentStep / stepsCount} />
      </View>
      {children}
    </BrandBackground>
  );
}

const styles = StyleSheet.create({
  track: {
    width: 180,
    height: 4,
    borderRadius: 3,
    overflow: 'hidden',
    marginTop: LayoutDimensions.spacing6x,
    backgroundColor: Color.light24,
  },
});
