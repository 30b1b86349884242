/** The developers' screens and the card game by route name, with their parameters. */
export type DevtoolsRoutes = {
  TrumkeloScreen: undefined;
};
