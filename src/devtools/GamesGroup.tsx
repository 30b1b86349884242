import { TransitionPresets } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../localization/localize';
import { lazyScreen } from '../navigation/lazyScreen';
import type { RootStackNavigator } from '../navigation/rootStack';
import { HeaderBackType } from '../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../ui/components/header/headerOptions';
import { FlipGameNavigationHelper } from './flipGameNavigationHelper';

const FlipGameScreen = lazyScreen(() => import('./games/FlipGameScreen'));

/** The card game behind the hidden word. */
export function GamesGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true, presentation: 'card' }}>
      <Stack.Screen
        name={FlipGameNavigationHelper.FLIP_GAME_SCREEN}
        component={FlipGameScreen}
        options={{
          ...TransitionPresets.ModalSlideFromBottomIOS,
          title: getLocalizedValueFor('games.trumkelo.title'),
          headerMode: 'screen',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
    </Stack.Group>
  );
}
