type OtherWindows = {
  tell: (message: string) => void;
  /** Listens until the returned function is called. */
  listen: (listener: (message: unknown) => void) => () => void;
  /** Does the work while no other window does. */
  takeTurns: <T>(work: () => Promise<T>) => Promise<T>;
};

/** In a browser the app can be open several times, with one storage. A phone has one window. */
export const otherWindows: OtherWindows = {
  tell: () => undefined,
  listen: () => () => undefined,
  takeTurns: (work) => work(),
};
