/**
 * English texts for a small card game, keyed by string; %@ in the win message takes the move
 * count, so 12 gives "You won with 12 moves!".
 */
export const ENGames = {
  'games.trumkelo.entry_point': 'Feel like playing a game in the meantime?',
  'games.trumkelo.title': 'Flip card game',
  'games.trumkelo.score': 'Score',
  'games.trumkelo.highest_score': 'Best',
  'games.trumkelo.won.title': 'Congratulations!',
  'games.trumkelo.won.body': 'You won with %@ moves!',
  'games.trumkelo.won.button': 'Play again',
};
