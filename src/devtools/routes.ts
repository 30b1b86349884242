/** The developers' screens by route name, with their parameters. */
export type DevtoolsRoutes = {};
