import { NavigationContainer, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import type { RootParamList } from '../../navigation/rootParamList';
import GalleryScreen from './GalleryScreen';

const mockLog = jest.fn();
jest.mock('../../core/services/analytics/useAnalyticsTracker', () => ({
  useAnalyticsTracker: () => ({ log: mockLog }),
}));
jest.mock('../../ui/statusBar/useStatusBar', () => ({ useStatusBar: jest.fn() }));

const Stack = createStackNavigator<RootParamList>();
const images = ['a', 'b', 'c', 'd', 'e'].map((name) => ({
  url: `https://p.example/${name}`,
  thumbnailUrl: '',
}));
const params = {
  images,
  headerTitle: 'Hotel Bellevue',
  trackingProps: {
    mountEvent: { eventName: 'shown', eventParams: { id: 7 } },
    closeEvent: { eventName: 'closed' },
  },
};

const openGallery = async () => {
  const navigation = createRef<NavigationContainerRef<RootParamList>>();
  const initialState = { routes: [{ name: 'Home' }, { name: 'GalleryScreen', params }] };
  await renderWithProviders(
    <NavigationContainer ref={navigation} initialState={initialState}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="GalleryScreen" component={GalleryScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return navigation;
};

test('shows the tapped picture in full and closes it again', async () => {
  await openGallery();
  expect(screen.getByText('Hotel Bellevue')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Photo 4 of 5'));
  expect(screen.getByTestId('FullScreenImagePages')).toHaveProp('aria-label', 'Photo 4 of 5');
  const viewer = () => screen.queryByTestId('FullScreenImagePages');
  await fireEvent(screen.getByTestId('FullScreenImagePages'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(viewer()).toHaveProp('aria-label', 'Photo 5 of 5');
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(viewer()).toBeNull();
});

test('closes the picture when a link leads to another screen', async () => {
  const navigation = await openGallery();
  await fireEvent.press(screen.getByLabelText('Photo 2 of 5'));
  await screen.findByTestId('FullScreenImagePages');
  await act(async () => navigation.current?.dispatch(StackActions.push('Home')));
  expect(screen.queryByTestId('FullScreenImagePages', { includeHiddenElements: true })).toBeNull();
});

test('tells analytics when it opens and when it is left', async () => {
  mockLog.mockClear();
  const navigation = await openGallery();
  expect(mockLog.mock.calls).toEqual([['shown', { id: 7 }]]);
  await act(async () => navigation.current?.goBack());
  expect(mockLog).toHaveBeenLastCalledWith('closed', {});
});
