import type { ENGames } from '../../en/legacy/games';

export const PTGames: Record<keyof typeof ENGames, string> = {
  'games.trumkelo.entry_point': 'Apetece-lhe jogar entretanto?',
  'games.trumkelo.title': 'Jogo da memória',
  'games.trumkelo.score': 'Pontuação',
  'games.trumkelo.highest_score': 'Melhor',
  'games.trumkelo.won.title': 'Parabéns!',
  'games.trumkelo.won.body': 'Ganhou com %@ jogadas!',
  'games.trumkelo.won.button': 'Jogar novamente',
};
