type ScriptEngine = {
  enablePromiseRejectionTracker?: (tracker: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
};

/** Tells of every error that nothing in the app has caught. */
export function onUncaughtError(report: (error: unknown) => void): void {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    previous(error, isFatal);
  });
  // The engine tells one tracker of rejected promises: during development that of the error display.
  if (!__DEV__) {
    const engine: ScriptEngine | null = HermesInternal;
    engine?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, reason) => report(reason),
    });
  }
}
