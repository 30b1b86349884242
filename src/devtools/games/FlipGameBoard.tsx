import { StyleSheet, View } from 'react-native';
import { FlipGameCard, LEAST_CARD_HEIGHT } from './FlipGameCard';
import { type FlipGame, isOpen } from './flipGame';

type FlipGameBoardProps = { game: FlipGame; onCardPress: (id: string) => void };

export function FlipGameBoard({ game, onCardPress }: FlipGameBoardProps) {
  return (
    <View style={styles.board}>
      {game.cards.map((card, index) => (
        <FlipGameCard
          key={card.id}
          card={card}
          place={index + 1}
          isOpen={isOpen(game, card.id)}
          onPress={() => onCardPress(card.id)}
        />
      ))}
    </View>
  );
}

const ROWS = 4;

const styles = StyleSheet.create({
  board: {
    flex: 5,
    minHeight: ROWS * LEAST_CARD_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'space-evenly',
    justifyContent: 'center',
  },
});
