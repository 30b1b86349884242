import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aHotelProduct } from '../hotelBuilders';
import { PromotionType } from '../promotionType';
import { adaptHotelCardsFromHotelProducts } from './adaptHotelCardsFromHotelProducts';
import { HotelCardView, type HotelCardViewProps } from './HotelCardView';
import type { HotelCardModel } from './hotelCard';

const onPress = jest.fn();
const onDatesUpdated = jest.fn();
const [card] = adaptHotelCardsFromHotelProducts([aHotelProduct()]);

const show = (changes: Partial<HotelCardModel> = {}, props: Partial<HotelCardViewProps> = {}) =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="HotelResults">
          {() => (
            <HotelCardView
              hotelCard={{ ...card, ...changes }}
              priceTexts={{ groupedPriceText: '/night', totalPriceDisplayText: '€450 total' }}
              onPress={onPress}
              onDatesUpdated={onDatesUpdated}
              {...props}
            />
          )}
        </RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );

beforeEach(() => jest.clearAllMocks());

test('the card opens its hotel, and its taxes explain themselves without opening it', async () => {
  const priceDetails = {
    ...card.priceDetails,
    price: '€150',
    priceBeforeDiscount: '€180',
    taxes: '€12',
    age: 180,
  };
  await show({ priceDetails, highlight: true });
  expect(screen.getByText('You searched for')).toBeOnTheScreen();
  for (const text of ['from', '+ €12 due later', /^Price found 3h ago/]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // Seen, but not heard: only one of the prices holds.
  expect(screen.queryByText('€180')).toBeNull();
  expect(screen.getByText('€180', { includeHiddenElements: true })).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('+ €12 due later'));
  expect(screen.getByText('About taxes and fees')).toBeOnTheScreen();
  // The taxes are those of the whole stay, and so is the price beside them.
  expect(screen.getByText('€450')).toBeOnTheScreen();
  expect(onPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Hotel Aurora'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a hotel that is sold out offers other dates instead of a price', async () => {
  const june = (day: number) => new Date(2030, 5, day).getTime() / 1000;
  const alternative = { amountNights: 3, dateFrom: june(20), dateTo: june(23), price: '€80' };
  await show({ soldOut: true, alternativeDates: [alternative] });
  expect(screen.queryByText('€450 total')).toBeNull();
  expect(screen.queryByRole('button', { name: /Hotel Aurora/ })).toBeNull();
  await fireEvent.press(screen.getByText('20 Jun - 23 Jun'));
  expect(onDatesUpdated).toHaveBeenCalledWith(june(20), june(23));
});

const sale = { promotionType: PromotionType.FlashSales, expirationTime: 4_000_000_000 };
const secret = { promotionType: PromotionType.VelamaskHotels, expirationTime: 0 };

test.each<[string, HotelCardModel['promotions'], boolean]>([
  ['first', [sale, secret], true],
  ['second', [secret, sale], false],
])('a flash sale that comes %s counts down: %p', async (_place, promotions, hasTimer) => {
  await show({ promotions });
  expect(screen.queryByText('Ends in') !== null).toBe(hasTimer);
  expect(screen.getAllByText(/Flash sale|Vela Mask/)).toHaveLength(2);
});

test.each([
  ['a secret hotel', [secret], false],
  ['a secret hotel on sale', [sale, secret], false],
  ['a sale', [sale], true],
])('%s shows its photos and can be kept: %p', async (_hotel, promotions, isOpen) => {
  await remoteConfiguration.setDefaults({ [FirebaseRemoteConfigKeys.FavouritesEnabled]: true });
  const accommodation = { ...card.accommodation, gallery: ['https://photos.example/aurora.jpg'] };
  await show({ promotions, accommodation }, { showFavourite: true });
  expect(JSON.stringify(screen.toJSON()).includes('aurora.jpg')).toBe(isOpen);
  expect(screen.queryByRole('button', { name: /^Favourites, / }) !== null).toBe(isOpen);
});
