import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { BasicCustomHeader } from '../../components/header/BasicCustomHeader';
import { HeaderRightButton } from '../../components/header/HeaderRightButton';
import { HeaderRightIconButton } from '../../components/header/HeaderRightIconButton';
import { HeaderBackType } from '../../components/header/headerBackType';
import {
  getDefaultHeaderOptions,
  getHeaderBackOption,
  getShadowHeaderOption,
} from '../../components/header/headerOptions';
import { ModalHeader } from '../../components/header/ModalHeader';
import { navigationTheme } from '../../components/header/navigationTheme';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { GallerySection } from '../GallerySection';

const Stack = createStackNavigator();
const doNothing = () => undefined;
const NoContent = () => null;

const headers: Record<string, StackNavigationOptions> = {
  'Your trip': {
    headerRight: () => <HeaderRightIconButton source="chat" label="Chat" onPress={doNothing} />,
  },
  Filters: {
    ...getHeaderBackOption(HeaderBackType.cross, doNothing),
    ...getShadowHeaderOption(ShadowType.shadow10),
    headerRight: () => <HeaderRightButton text="Reset" onPress={doNothing} />,
  },
  'Personal details': getHeaderBackOption(HeaderBackType.cancel, doNothing),
};

export function HeadersSection() {
  return (
    <GallerySection title="Headers">
      {Object.entries(headers).map(([title, options]) => (
        <View key={title} style={[styles.fullWidth, styles.screen]}>
          <NavigationIndependentTree>
            <NavigationContainer
              theme={navigationTheme}
              documentTitle={{ enabled: false }}
              initialState={{ routes: [{ name: 'first' }, { name: 'second' }] }}
            >
              <Stack.Navigator screenOptions={getDefaultHeaderOptions()}>
                <Stack.Screen name="first" component={NoContent} />
                <Stack.Screen name="second" component={NoContent} options={{ title, ...options }} />
              </Stack.Navigator>
            </NavigationContainer>
          </NavigationIndependentTree>
        </View>
      ))}
      <View style={styles.fullWidth}>
        <ModalHeader title="Cabin class" onCloseTap={doNothing} />
        <ModalHeader
          title="Flights"
          headerRightItem={
            <HeaderRightButton text="Clear all" useHorizontalMargin={false} onPress={doNothing} />
          }
          onCloseTap={doNothing}
        />
        <BasicCustomHeader
          titleKey="app.general.close"
          onLeftButtonPress={doNothing}
          onRightButtonPress={doNothing}
        />
      </View>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: -LayoutDimensions.spacing4x },
  screen: { height: 100 },
});
