import type { ComponentType } from 'react';
import {
  type Breadcrumb,
  errorTracking,
  type NavigationInstrumentation,
  type ReportScope,
} from '../../../platform/errorTracking';
import { getErrorMessage } from '../../errorMessage';
import { LocalDeviceUtility } from '../device/localDeviceUtility';
import type { LogAttributes } from './adaptLogAttributes';
import type { ErrorMonitoringTracker } from './errorMonitoringTracker';

const TRACED_SHARE = 0.01;

/** Decides what a report tells of the way to an error: the breadcrumb, changed or not, or nothing. */
export function handleBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb | null {
  // The console repeats what is reported anyway, and may hold what a traveller typed.
  if (breadcrumb.category === 'console') {
    return null;
  }
  const { data } = breadcrumb;
  // The query of a request may hold a name, a booking or a token.
  return typeof data?.url === 'string'
    ? { ...breadcrumb, data: { ...data, url: data.url.replace(/[?#].*/s, '') } }
    : breadcrumb;
}

/** Failed requests reject with the reply. As it is, the service would keep all its fields, tokens among them. */
function toError(thrown: unknown): Error {
  return thrown instanceof Error ? thrown : new Error(getErrorMessage(thrown));
}

export class ErrorMonitoringSentry implements ErrorMonitoringTracker {
  private static instance: ErrorMonitoringSentry | undefined;

  static getInstance(): ErrorMonitoringSentry {
    ErrorMonitoringSentry.instance ??= new ErrorMonitoringSentry(new LocalDeviceUtility());
    return ErrorMonitoringSentry.instance;
  }

  static getTagsFromAttributes(scope: Pick<ReportScope, 'setTag'>, attributes?: LogAttributes): void {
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

  wrap<P extends Record<string, unknown>>(root: ComponentType<P>): ComponentType<P> {
    return this.tracking.wrapRoot(root);
  }

  getNavigationInstrumentation(): Pick<NavigationInstrumentation, 'registerNavigationContainer'> {
    return this.navigationInstrumentation;
  }

  async recordError(error: unknown, name: string, attributes?: LogAttributes): Promise<void> {
    this.tracking.withScope((scope) => {
      ErrorMonitoringSentry.getTagsFromAttributes(scope, attributes);
      scope.setFingerprint([name]);
      this.tracking.captureException(toError(error));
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
