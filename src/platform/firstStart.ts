/** Only iOS keeps secrets of an app that was deleted. */
export const isFirstStart: Promise<boolean> = Promise.resolve(false);
