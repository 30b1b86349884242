import { errorTracking as played } from './errorTracking.ts';
import { attempt, loadSdk } from './vendorSdk';

export * from './errorTracking.ts';

/** The native layer would note every request a second time, past the app's filter. The types don't know the switch. */
const withoutNativeRequests = { enableNetworkBreadcrumbs: false };

function createSentry(): typeof played {
  const sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  const navigation = sentry.reactNavigationIntegration();

  return {
    initialize(settings) {
      void attempt(() =>
        sentry.init({
          ...settings,
          ...withoutNativeRequests,
          integrations: [...settings.integrations],
          tracePropagationTargets: [...settings.tracePropagationTargets],
          beforeBreadcrumb: (breadcrumb, hint) => settings.beforeBreadcrumb(breadcrumb, hint),
          // No native project starts it, and reports would go to an SDK that isn't running.
          autoInitializeNativeSdk: true,
          enableAutoSessionTracking: false,
          beforeSend(event) {
            // Here stand all fields of a rejected reply that nothing caught, tokens among them.
            delete event.extra?.__serialized__;
            return event;
          },
          beforeSendTransaction(event) {
            for (const span of event.spans ?? []) {
              // Its description names the address without the query, which may hold a name, a booking or a token.
              span.data = { ...span.data, url: undefined, 'http.url': undefined, 'http.query': undefined };
            }
            return event;
          },
        }),
      );
    },

    wrapRoot: (root) => sentry.wrap(root),
    withScope: (report) => void attempt(() => sentry.withScope(report)),
    captureException: (error) => void attempt(() => sentry.captureException(error)),
    addBreadcrumb: (breadcrumb) => void attempt(() => sentry.addBreadcrumb(breadcrumb)),
    // Without a value the native layer would keep the one before.
    setTag: (name, value) => void attempt(() => sentry.setTag(name, value ?? '')),
    setUser: ({ id }) => void attempt(() => sentry.setUser(id ? { id } : null)),

    createNavigationInstrumentation: () => ({
      registerNavigationContainer: (container) =>
        void attempt(() => navigation.registerNavigationContainer(container)),
      onRoute: () => undefined,
    }),
    createTracingIntegration: () => ({ ...navigation, setup: () => undefined }),
  };
}

export const errorTracking =
  process.env.EXPO_PUBLIC_SENTRY_DSN && !process.env.EXPO_PUBLIC_SANDBOX
    ? loadSdk(createSentry, played)
    : played;
