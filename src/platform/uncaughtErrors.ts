/** Tells of every error that nothing in the app has caught. */
export function onUncaughtError(report: (error: unknown) => void): void {
  globalThis.addEventListener?.('error', (event) => report(event.error ?? event.message));
  globalThis.addEventListener?.('unhandledrejection', (event) => report(event.reason));
}
