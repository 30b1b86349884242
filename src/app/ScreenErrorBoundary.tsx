import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorMonitoringApi } from '../core/services/errorMonitoring/errorMonitoringApi';
import { HeaderBackArrow } from '../ui/components/header/HeaderBackArrow';
import { ErrorControlledView } from '../ui/components/states/ErrorControlledView';
import { Color } from '../ui/tokens/color';
import { LayoutDimensions } from '../ui/tokens/layoutDimensions';

type ScreenErrorBoundaryProps = PropsWithChildren<{
  /** For a screen that draws its own header: when it fails, its way back is gone too. */
  onBackPress?: () => void;
}>;

/** A screen that fails, or whose code can't be loaded, offers to try again instead of taking the app with it. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override state = { hasFailed: false };

  override componentDidCatch(error: unknown): void {
    void ErrorMonitoringApi.getInstance().recordError(error, 'ScreenErrorBoundary');
  }

  override render() {
    const { children, onBackPress } = this.props;
    return this.state.hasFailed ? (
      <View style={styles.screen}>
        {onBackPress && <BackHeader onPress={onBackPress} />}
        <ErrorControlledView onPress={() => this.setState({ hasFailed: false })} />
      </View>
    ) : (
      children
    );
  }
}

function BackHeader({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <HeaderBackArrow closeCallBack={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  header: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    // As high as the navigator's own headers.
    minHeight: LayoutDimensions.spacing16x,
  },
});
