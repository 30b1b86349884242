import { HeaderBackType } from '../../navigation/headerBackType';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getHeaderBackOption, getShadowHeaderOption } from '../../ui/components/header/headerOptions';
import { ShadowType } from '../../ui/tokens/shadows';
import { SearchSelectorsNavigationHelper } from './searchSelectorsNavigationHelper';

const OriginDestinationPicker = lazyScreen(() => import('./places/OriginDestinationPickerScreen'));

/** The pickers of the search form: travellers, rooms, places and dates. */
export function SearchSelectorsGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ gestureEnabled: false, headerShown: true, presentation: 'modal' }}>
      <Stack.Screen
        name={SearchSelectorsNavigationHelper.ORIGIN_DESTINATION_PICKER_SCREEN_NAVIGATION_NAME}
        component={OriginDestinationPicker}
        options={{
          ...getHeaderBackOption(HeaderBackType.cross),
          ...getShadowHeaderOption(ShadowType.shadow10),
        }}
      />
    </Stack.Group>
  );
}
