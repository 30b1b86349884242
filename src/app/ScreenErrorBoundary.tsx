import { Component, type PropsWithChildren } from 'react';
import { ErrorMonitoringApi } from '../core/services/errorMonitoring/errorMonitoringApi';
import { ErrorControlledView } from '../ui/components/states/ErrorControlledView';

/** A screen that fails, or whose code can't be loaded, offers to try again instead of taking the app with it. */
export class ScreenErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override state = { hasFailed: false };

  override componentDidCatch(error: unknown): void {
    void ErrorMonitoringApi.getInstance().recordError(error, 'ScreenErrorBoundary');
  }

  override render() {
    return this.state.hasFailed ? (
      <ErrorControlledView onPress={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    );
  }
}
