import type { ComponentType } from 'react';
import {
  type Breadcrumb,
  type ErrorScope,
  errorTracking,
  type NavigationInstrumentation,
} from '../../../platform/errorTracking';
import { LocalDeviceUtility } from '../device/localDeviceUtility';
import type { LogAttributes } from './adaptLogAttributes';
import type { ErrorMonitoringTracker } from './errorMonitoringTracker';

const TRACED_SHARE = 0.01;

/** Decides what a report tells of the way to an error: the breadcrumb, changed or not, or nothing. */
function handleBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb | null {
  // The console repeats what is reported anyway, and may hold what a traveller typed.
  return breadcrumb.category === 'console' ? null : breadcrumb;
}

export class ErrorMonitoringSentry implements ErrorMonitoringTracker {
  private static instance: ErrorMonitoringSentry | undefined;

  static getInstance(): ErrorMonitoringSentry {
    ErrorMonitoringSentry.instance ??= new ErrorMonitoringSentry(new LocalDeviceUtility());
    return ErrorMonitoringSentry.instance;
  }

  static getTagsFromAttributes(scope: Pick<ErrorScope, 'setTag'>, attributes?: LogAttributes): void {
    for (const [name, value] of Object.entries(attributes ?? {})) {
      scope.setTag(name, value);
    }
  }

  private readonly navigationInstrumentation: NavigationInstrumentation;

  constructor(
    private readonly deviceUtility: Pick<
      LocalDeviceUtility,
      'getAppBuildNumber' | 'getAppVersion' | 'getBundleId'
    >,
    private readonly tracking = errorTracking,
  ) {
    this.navigationInstrumentation = tracking.createNavigationInstrumentation();
  }

  initialize(): void {
    this.tracking.initialize({
      dsn: process.env.EXPO_PUBLIC_SENTRY_DSN,
      tracesSampleRate: TRACED_SHARE,
      debug: false,
      autoInitializeNativeSdk: false,
      environment: 'production',
      tracePropagationTargets: ['localhost', /^https:\/\//],
      integrations: [this.tracking.createTracingIntegration(this.navigationInstrumentation)],
      beforeBreadcrumb: handleBreadcrumb,
      ...this.getReleaseOptions(),
    });
  }

  wrap<P extends object>(root: ComponentType<P>): ComponentType<P> {
    return this.tracking.wrapRoot(root);
  }

  getNavigationInstrumentation(): Pick<NavigationInstrumentation, 'registerNavigationContainer'> {
    return this.navigationInstrumentation;
  }

  async recordError(error: unknown, name: string, attributes?: LogAttributes): Promise<void> {
    this.tracking.withScope((scope) => {
      ErrorMonitoringSentry.getTagsFromAttributes(scope, attributes);
      scope.setFingerprint([name]);
      this.tracking.captureException(error);
    });
  }

  async recordErrorByName(name: string, attributes?: LogAttributes): Promise<void> {
    await this.recordError(new Error(name), name, attributes);
  }

  getReleaseOptions(): { release: string; dist: string } {
    const dist = this.deviceUtility.getAppBuildNumber();
    return {
      release: `${this.deviceUtility.getBundleId()}@${this.deviceUtility.getAppVersion()}+${dist}`,
      dist,
    };
  }
}
