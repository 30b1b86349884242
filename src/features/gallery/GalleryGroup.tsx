import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getShadowHeaderOption } from '../../ui/components/header/headerOptions';
import { ShadowType } from '../../ui/tokens/shadows';

const GalleryScreen = lazyScreen(() => import('./GalleryScreen'));

/** The pictures of a hotel or a room. */
export function GalleryGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Screen
      name="GalleryScreen"
      component={GalleryScreen}
      options={{
        presentation: 'modal',
        headerShown: true,
        // The screen sets it.
        title: '',
        ...getHeaderBackOption(HeaderBackType.cross),
        ...getShadowHeaderOption(ShadowType.shadow10),
      }}
    />
  );
}
