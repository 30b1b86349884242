import type { ComponentType } from 'react';
import { telemetry } from './telemetry';
import { onUncaughtError } from './uncaughtErrors';

const KEPT_BREADCRUMBS = 50;

export type Breadcrumb = { category: string; message?: string; type?: string; level?: string };

type ErrorTrackingOptions = {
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

  setFingerprint(fingerprint: readonly string[]): void {
    this.fingerprint = fingerprint;
  }
}

type NavigationContainer = {
  addListener(event: 'state', listener: () => void): unknown;
  getCurrentRoute(): { name: string } | undefined;
};
type NavigationContainerReference = { readonly current: NavigationContainer | null };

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
 * Reports of errors with the way that led to them. A vendor's SDK can take its place in
 * `errorTracking.native.ts`; it would also trace performance, which this implementation doesn't.
 */
export const errorTracking = {
  initialize(settings: ErrorTrackingOptions): void {
    options = settings;
    onUncaughtError(captureException);
  },

  wrapRoot<P extends object>(root: ComponentType<P>): ComponentType<P> {
    return root;
  },

  /** Runs a report in a scope of its own: tags and fingerprint set there hold for it alone. */
  withScope(report: (scope: ErrorScope) => void): void {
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

  /** Follows a navigation container, so that a report tells the screens before the error. */
  createNavigationInstrumentation() {
    return {
      registerNavigationContainer(container: NavigationContainerReference): void {
        container.current?.addListener('state', () => {
          addBreadcrumb({ category: 'navigation', message: container.current?.getCurrentRoute()?.name });
        });
      },
    };
  },
};

export type NavigationInstrumentation = ReturnType<typeof errorTracking.createNavigationInstrumentation>;
