/*
 * German texts for the card game, typed by the English keys.
 */
import type { ENGames } from '../../en/legacy/games';

/**
 * The %@ in won.body stands for the number of moves and isn't a placeholder that formatString
 * fills.
 */
export const DEGames: Record<keyof typeof ENGames, string> = {
  'games.trumkelo.entry_point': 'Hast du Lust, in der Zwischenzeit ein Spiel zu spielen?',
  'games.trumkelo.title': 'Flip Kartenspiel',
  'games.trumkelo.score': 'Punktestand',
  'games.trumkelo.highest_score': 'Rekord',
  'games.trumkelo.won.title': 'Herzlichen Glückwunsch!',
  'games.trumkelo.won.body': 'Du hast mit %@ Zügen gewonnen!',
  'games.trumkelo.won.button': 'Nochmal spielen',
};
