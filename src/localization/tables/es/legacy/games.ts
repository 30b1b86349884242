/*
 * Spanish texts for the card game, with keys checked against the English table. Keep %@ in the win
 * message, as the compiler won't notice its loss; 12 gives "¡Has ganado con 12 movimientos!".
 */
import type { ENGames } from '../../en/legacy/games';

export const ESGames: Record<keyof typeof ENGames, string> = {
  'games.trumkelo.entry_point': '¿Te apetece jugar mientras tanto?',
  'games.trumkelo.title': 'Juego de memoria',
  'games.trumkelo.score': 'Puntuación',
  'games.trumkelo.highest_score': 'Mejor',
  'games.trumkelo.won.title': '¡Enhorabuena!',
  'games.trumkelo.won.body': '¡Has ganado con %@ movimientos!',
  'games.trumkelo.won.button': 'Jugar de nuevo',
};
