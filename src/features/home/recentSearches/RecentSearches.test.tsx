import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { appState } from '../../../platform/appState';
import type { RecentSearch } from '../../search/model/recentSearch';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { RecentSearchesContainer } from './RecentSearches';

let wake = () => {};
jest.spyOn(appState, 'getCurrent').mockReturnValue('background');
jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  wake = () => listener('active');
  return () => undefined;
});

let focus = () => {};
const navigation = {
  isFocused: () => false,
  addListener: (event: string, listener: () => void) => {
    if (event === 'focus') {
      focus = listener;
    }
    return () => undefined;
  },
};
const day = (number: number) => new Date(2099, 4, number, 12).getTime() / 1000;

const toRome: RecentSearch = {
  id: 'rome',
  searchProductType: 'flight',
  searchMask: {
    origin: aPlace({ city: 'Berlin' }),
    destination: aPlace({ city: 'Rome' }),
    departureDate: day(10),
    travellers: [aRoom(2, 5, 1)],
  },
};

test('a card tells what was searched, and is forgotten by its button; without any the section is gone', async () => {
  await recentSearchesStore.restored;
  const lastYear = { ...toRome, id: 'old', searchMask: { ...toRome.searchMask, departureDate: 1 } };
  recentSearchesStore.setState({ recentSearches: [lastYear, toRome] });
  await renderWithProviders(
    <NavigationContext value={navigation as never}>
      <RecentSearchesContainer />
    </NavigationContext>,
  );
  await act(async () => focus());
  expect(screen.getByLabelText('Berlin - Rome, 10 May 2099')).toBeTruthy();
  expect(screen.getByText('4')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Delete: Berlin - Rome'));
  expect(screen.queryByText('Recent searches')).toBeNull();
});

test('a search whose day passed while the phone slept is gone when it wakes', async () => {
  await recentSearchesStore.restored;
  await renderWithProviders(
    <NavigationContext value={navigation as never}>
      <RecentSearchesContainer />
    </NavigationContext>,
  );
  const yesterday = { ...toRome, searchMask: { ...toRome.searchMask, departureDate: 1 } };
  await act(async () => recentSearchesStore.setState({ recentSearches: [yesterday] }));
  expect(screen.getByText('Berlin - Rome')).toBeTruthy();
  await act(async () => wake());
  expect(screen.queryByText('Berlin - Rome')).toBeNull();
});
