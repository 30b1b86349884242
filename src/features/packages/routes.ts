/** The screens of this feature by route name, with their parameters. */
export type PackageRoutes = {
  DpResults: undefined;
  DpFilters: undefined;
  DpOpenResults: undefined;
  DpOpenFilters: undefined;
  DpMapScreen: undefined;
  DpMapFiltersScreen: undefined;
};
