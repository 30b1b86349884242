/** The screens of this feature by route name, with their parameters. */
export type HomeRoutes = {};
