import type { ENGames } from '../../en/legacy/games';

export const FRGames: Record<keyof typeof ENGames, string> = {
  'games.trumkelo.entry_point': 'Voulez-vous jouer à un jeu?',
  'games.trumkelo.title': 'Jeu des Paires',
  'games.trumkelo.score': 'Score',
  'games.trumkelo.highest_score': 'Meilleur',
  'games.trumkelo.won.title': 'Bravo!',
  'games.trumkelo.won.body': 'Vous avez gagné en %@ coups!',
  'games.trumkelo.won.button': 'Rejouer',
};
