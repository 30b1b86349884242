import { Component, type PropsWithChildren } from 'react';
import { ErrorMonitoringApi } from '../core/services/errorMonitoring/errorMonitoringApi';
import { getLocalizedValueFor } from '../localization/localize';
import { IllustratedMessage } from '../ui/components/layout/IllustratedMessage';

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
      <IllustratedMessage
        illustration="unexpectedError"
        title={getLocalizedValueFor('mobile_app.general.error.retry.title')}
        description={getLocalizedValueFor('mobile_app.general.error.retry.body')}
        action={{
          label: getLocalizedValueFor('mobile_app.general.error.retry.cta'),
          onPress: () => this.setState({ hasFailed: false }),
        }}
      />
    ) : (
      this.props.children
    );
  }
}
