import { FlipGameNavigationHelper } from '../../../devtools/flipGameNavigationHelper';

const HIDDEN_WORD = 'trumkelo';

/** Opens the card game for those who know the word. */
export class GamesNavigationEasterEggProvider {
  navigate(text: string): void {
    if (text.toLowerCase() === HIDDEN_WORD) {
      FlipGameNavigationHelper.navigateToFlipGame();
    }
  }
}
