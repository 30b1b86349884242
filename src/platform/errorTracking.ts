import type { ComponentType } from 'react';
import { telemetry } from './telemetry';
import { onUncaughtError } from './uncaughtErrors';

const KEPT_BREADCRUMBS = 50;

export type Breadcrumb = {
  category?: string;
  message?: string;
  type?: string;
  level?: 'fatal' | 'error' | 'warning' | 'log' | 'info' | 'debug';
  data?: Readonly<Record<string, unknown>>;
};

/** Something that starts with the reports. */
type Integration = { name: string; setup: () => void };

type ErrorTrackingOptions = {
  /** The project's address at the vendor. Only the vendor's own SDK sends anything there. */
  dsn?: string;
  /** Whether the SDK of the native layer is started from here; otherwise the native project does it. */
  autoInitializeNativeSdk: boolean;
  integrations: readonly Integration[];
  environment: string;
  /** Version and build in which an error happened. */
  release: string;
  dist: string;
  debug: boolean;
  /** Share of the transactions that are traced, and the addresses that are told so. */
  tracesSampleRate: number;
  tracePropagationTargets: readonly (string | RegExp)[];
  /** Gives the breadcrumb to keep, or nothing to drop it. */
  beforeBreadcrumb: (breadcrumb: Breadcrumb, hint?: unknown) => Breadcrumb | null;
};

/** What belongs to a single report. */
export class ErrorScope {
  readonly tags: Record<string, string | undefined> = {};
  fingerprint: readonly string[] = [];

  setTag(name: string, value: string | undefined): void {
    this.tags[name] = value;
  }

  setFingerprint(fingerprint: string[]): void {
    this.fingerprint = fingerprint;
  }
}

export type ReportScope = Pick<ErrorScope, 'setTag' | 'setFingerprint'>;

type NavigationContainer = {
  addListener(event: 'state', listener: () => void): unknown;
  getCurrentRoute(): { name: string } | undefined;
};
type NavigationContainerReference = { readonly current: NavigationContainer | null };

/** Follows a navigation container and tells the name of each new route. */
export type NavigationInstrumentation = {
  registerNavigationContainer: (container: NavigationContainerReference) => void;
  onRoute: (listener: (name?: string) => void) => void;
};

let options: ErrorTrackingOptions | undefined;
let scope = new ErrorScope();
let breadcrumbs: Breadcrumb[] = [];
let user: Record<string, string | null> = {};
const tags: Record<string, string | undefined> = {};

function describe(error: unknown): Record<string, unknown> {
  return error instanceof Error
    ? { name: error.name, message: error.message, stack: error.stack }
    : { message: String(error) };
}

function captureException(error: unknown): void {
  const { environment, release, dist } = options ?? {};
  telemetry.record('error', {
    ...describe(error),
    fingerprint: scope.fingerprint,
    tags: { ...tags, ...scope.tags },
    breadcrumbs,
    user,
    environment,
    release,
    dist,
  });
}

function addBreadcrumb(breadcrumb: Breadcrumb): void {
  const kept = options ? options.beforeBreadcrumb(breadcrumb) : breadcrumb;
  if (kept) {
    breadcrumbs = [...breadcrumbs, kept].slice(-KEPT_BREADCRUMBS);
  }
}

/**
 * Reports of errors with the way that led to them. On phones a vendor's SDK takes its place where it is set up
 * (`errorTracking.native.ts`); it also traces performance, which this implementation doesn't.
 */
export const errorTracking = {
  initialize(settings: ErrorTrackingOptions): void {
    options = settings;
    onUncaughtError(captureException);
    for (const integration of settings.integrations) {
      integration.setup();
    }
  },

  wrapRoot<P extends Record<string, unknown>>(root: ComponentType<P>): ComponentType<P> {
    return root;
  },

  /** Runs a report in a scope of its own: tags and fingerprint set there hold for it alone. */
  withScope(report: (scope: ReportScope) => void): void {
    const outer = scope;
    scope = new ErrorScope();
    try {
      report(scope);
    } finally {
      scope = outer;
    }
  },

  captureException,
  addBreadcrumb,

  setTag(name: string, value: string | undefined): void {
    tags[name] = value;
  },

  setUser(identity: Record<string, string | null>): void {
    user = identity;
  },

  createNavigationInstrumentation(): NavigationInstrumentation {
    let tellRoute: (name?: string) => void = () => undefined;
    return {
      registerNavigationContainer(container) {
        container.current?.addListener('state', () => tellRoute(container.current?.getCurrentRoute()?.name));
      },
      onRoute(listener) {
        tellRoute = listener;
      },
    };
  },

  /** Lets a report tell the screens before the error. */
  createTracingIntegration(navigation: NavigationInstrumentation): Integration {
    return {
      name: 'Tracing',
      setup: () => navigation.onRoute((message) => addBreadcrumb({ category: 'navigation', message })),
    };
  },
};
