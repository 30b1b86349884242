/** A Wi-Fi that wants a login answers calls with its own page, and with success: the back end hasn't heard of them. */
export const isWebPage = (reply: unknown): boolean => typeof reply === 'string' && /^\s*</.test(reply);
