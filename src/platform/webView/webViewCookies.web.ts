/** Every web view of the browser has origins of its own, so it begins without cookies. */
export const webViewCookies = { clearAll: async (): Promise<boolean> => false };
