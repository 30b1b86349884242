/** Phones have a page of the system's own. */
export const signInWindow = {
  open: (): void => undefined,
  close: (): void => undefined,
  /** By the traveller, who didn't want to wait for the page. */
  isClosed: (): boolean => false,
  /** What makes the provider's page come into it. */
  options: {},
};
