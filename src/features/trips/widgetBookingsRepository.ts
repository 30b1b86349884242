/** The bookings on the home-screen widgets. No brand has widgets yet, so there is nothing to change. */
export const widgetBookingsRepository = {
  async clear(): Promise<void> {},
  async synchroniseData(): Promise<void> {},
};
export type WidgetBookingsRepository = typeof widgetBookingsRepository;
