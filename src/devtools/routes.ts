/** The developers' screens and the card game by route name, with their parameters. */
export type DevtoolsRoutes = {
  TrumkeloScreen: undefined;
  DevScreen: undefined;
  DevShadowsScreen: undefined;
  DevPriceFormatterScreen: undefined;
  DevModalDemoScreen: undefined;
  DevTextInputScreen: undefined;
  DevStoreRatingScreen: undefined;
  DevMarkdownScreen: undefined;
  DevHapticScreen: undefined;
  LoggingData: undefined;
  /** `text` is shown as a whole. */
  LoggingDataExpanded: { text: string };
  LoggingDataFilters: undefined;
};
