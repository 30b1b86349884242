export type BackTarget = { canGoBack: () => boolean; goBack: () => void };

/** Phones bring their back button to the navigator themselves. */
export const backButton = {
  connect(_target: BackTarget): void {},
  update(): void {},
};
