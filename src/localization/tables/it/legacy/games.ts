import type { ENGames } from '../../en/legacy/games';

export const ITGames: Record<keyof typeof ENGames, string> = {
  'games.trumkelo.entry_point': 'Ti va di giocare mentre aspetti?',
  'games.trumkelo.title': 'Trova le coppie',
  'games.trumkelo.score': 'Mosse',
  'games.trumkelo.highest_score': 'Record',
  'games.trumkelo.won.title': 'Congratulazioni!',
  'games.trumkelo.won.body': 'Hai vinto in %@ mosse!',
  'games.trumkelo.won.button': 'Gioca ancora',
};
