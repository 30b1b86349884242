/** The screens of this feature by route name, with their parameters. */
export type HomeRoutes = {
  TourPlannerName: undefined;
  TourSearchName: undefined;
  TourDetailsName: { tourId: string };
  TourDisclaimerName: undefined;
};
