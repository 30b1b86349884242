/** The screens of this feature by route name, with their parameters. */
export type DealsRoutes = {
  FlashSalesFiltersScreen: undefined;
  DealsPushNotificationsScreen: undefined;
};
