import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorMonitoringApi } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../localization/localize';
import { vibrate } from '../../platform/vibration';
import { Spinner } from '../../ui/components/Spinner';
import { TitleAndDescriptionModal } from '../../ui/components/sheets/TitleAndDescriptionModal';
import { Color } from '../../ui/tokens/color';
import { FlipGameBoard } from './FlipGameBoard';
import { FlipGameHeader } from './FlipGameHeader';
import { FlipGameOptions } from './FlipGameOptions';
import { beginGame, coverCards, isWon, turnCard } from './flipGame';
import { FlipGameBackgrounds } from './flipGameBackgrounds';
import { keepBestScore, readBestScore } from './flipGameBestScore';
import { FlipGameItems } from './flipGameItems';
import { useFlipGameEngine } from './useFlipGameEngine';

const PAIRS = 6;
const LOADING_MILLISECONDS = 500;
const COVERING_MILLISECONDS = 1000;
const VIBRATION = { delay: 500, duration: 1000 };

/** Calls back later, unless something has changed by then: a new game, say, or the screen has closed. */
function useLater(isDue: boolean, milliseconds: number, callBack: () => void, ...changes: unknown[]): void {
  const call = useEffectEvent(callBack);
  useEffect(() => {
    if (!isDue) {
      return undefined;
    }
    const timer = setTimeout(() => call(), milliseconds);
    return () => clearTimeout(timer);
  }, [isDue, milliseconds, ...changes]);
}

/** Find the pairs among twelve covered cards, in as few moves as you can. */
export default function FlipGameScreen() {
  const { createGame, getRandomEntryFromArray } = useFlipGameEngine();
  const { bottom } = useSafeAreaInsets();
  const deal = () => beginGame(createGame(FlipGameItems.items, PAIRS));
  const chooseBackground = () => getRandomEntryFromArray(FlipGameBackgrounds.backgrounds);
  const [game, setGame] = useState(deal);
  const [background, setBackground] = useState(chooseBackground);
  const [best, setBest] = useState(0);
  const [isReady, setIsReady] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [victory, setVictory] = useState({ isTold: false, moves: 0 });
  const isFocused = useIsFocused();

  const start = () => {
    setVictory({ ...victory, isTold: false });
    setIsLoading(true);
    setIsReady(false);
    setGame(deal());
    setBackground(chooseBackground());
  };
  const { cards, selected, matched, score } = game;

  useEffect(() => {
    let isCurrent = cards.length > 0;
    readBestScore()
      .then((stored) => isCurrent && setBest(stored))
      .catch((error) => ErrorMonitoringApi.getInstance().recordError(error, 'FlipGameScreen.init'))
      .finally(() => isCurrent && setIsReady(true));
    return () => {
      isCurrent = false;
    };
  }, [cards]);

  useLater(isLoading && isReady, LOADING_MILLISECONDS, () => setIsLoading(false));
  useLater(selected.length === 2, COVERING_MILLISECONDS, () => setGame(coverCards), selected);
  useLater(matched.length > 0, VIBRATION.delay, () => vibrate(VIBRATION.duration), matched);

  const hasWon = isWon(game);
  const celebrate = useEffectEvent(() => setVictory({ isTold: true, moves: score }));
  const keepScore = useEffectEvent(() => keepBestScore(score));
  useEffect(() => {
    if (!hasWon) {
      return undefined;
    }
    let isCurrent = true;
    void keepScore()
      // Better no new record than a false one.
      .catch(() => undefined)
      .then(() => isCurrent && celebrate());
    return () => {
      isCurrent = false;
    };
  }, [hasWon]);

  return (
    <View style={styles.screen}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {background}
      </View>
      {isLoading ? (
        <View style={styles.loader}>
          <Spinner color={Color.primary400} size={50} />
        </View>
      ) : (
        <View style={[styles.game, { paddingBottom: bottom }]}>
          <FlipGameHeader score={score} highestScore={best} />
          <FlipGameBoard game={game} onCardPress={(id) => setGame((current) => turnCard(current, id))} />
          <FlipGameOptions onRestartPress={start} />
        </View>
      )}
      <TitleAndDescriptionModal
        isVisible={victory.isTold && isFocused}
        body={{
          title: getLocalizedValueFor('games.trumkelo.won.title'),
          description: getLocalizedWithPlaceHoldersValueFor('games.trumkelo.won.body', [
            String(victory.moves),
          ]),
        }}
        callToActions={{
          primary: { label: getLocalizedValueFor('games.trumkelo.won.button'), onPress: start },
        }}
        testID="FlipGameWon"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: Color.gray0,
  },
  loader: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  game: {
    flex: 1,
  },
});
