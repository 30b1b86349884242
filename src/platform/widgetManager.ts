/**
 * The native side of the home-screen widgets: which are installed, how often they were seen, and the storage that
 * the app shares with them. No build has widgets yet; the one that does brings its module as `widgetManager.native.ts`.
 */
export const widgetManager = {
  getInstalledWidgets: async (): Promise<readonly string[] | undefined> => [],
  getItem: async (_key: string, _appGroup: string | undefined): Promise<string | null> => null,
  setItem: async (_key: string, _text: string, _appGroup: string | undefined): Promise<void> => undefined,
  getBookingWidgetViews: async (): Promise<number> => 0,
  getInspirationalWidgetViews: async (): Promise<number> => 0,
  resetBookingWidgetViews: async (): Promise<void> => undefined,
  resetInspirationalWidgetViews: async (): Promise<void> => undefined,
};
export type WidgetManager = typeof widgetManager;
