/** The web views of iOS and of the browser begin without cookies. */
export const webViewCookies = { clearAll: async (): Promise<boolean> => false };
