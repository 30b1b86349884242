/**
 * The native side of the home-screen widgets: which are installed, how often they were seen, and the storage that
 * the app shares with them. No build has widgets yet; the one that does brings its module as `widgetManager.native.ts`.
 */
export const widgetManager = {
  getInstalledWidgets: async (): Promise<readonly string[] | undefined> => [],
  getItem: async (_key: string, _appGroup: string | undefined): Promise<string | null> => null,
  setItem: async (_key: string, _text: string, _appGroup: string | undefined): Promise<void> => undefined,
  /** iOS: draws every widget anew. */
  reloadAllTimelines: (): void => undefined,
  /** Android: the booking widget fetches its bookings. */
  syncBookings: (): void => undefined,
  /** Android: whether the launcher lets the app put a widget on the home screen. */
  canPlaceWidgets: async (): Promise<boolean> => false,
  /** Android: asks the launcher to put the widget of that id on the home screen. */
  placeWidget: async (_widgetId: string): Promise<void> => undefined,
  BookingsWidgetId: 'BookingsWidget',
  InspireWidgetId: 'InspireWidget',
  getBookingWidgetViews: async (): Promise<number> => 0,
  getInspirationalWidgetViews: async (): Promise<number> => 0,
  resetBookingWidgetViews: async (): Promise<void> => undefined,
  resetInspirationalWidgetViews: async (): Promise<void> => undefined,
};
export type WidgetManager = typeof widgetManager;
