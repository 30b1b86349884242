type OtherWindows = {
  tell: (message: string) => void;
  /** Listens until the returned function is called. */
  listen: (listener: (message: unknown) => void) => () => void;
};

/** In a browser the app can be open several times, with one storage. A phone has one window. */
export const otherWindows: OtherWindows = { tell: () => undefined, listen: () => () => undefined };
