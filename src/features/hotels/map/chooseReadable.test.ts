import '../../../app/registrationRoot';
import { adaptHotelCardsFromHotelProducts } from '../cards/adaptHotelCardsFromHotelProducts';
import { aHotelProduct } from '../hotelBuilders';
import { chooseReadable, getReaches, getZoom } from './chooseReadable';

const at = (id: number, latitude: number, longitude: number) =>
  aHotelProduct({ id, accommodation: { latitude, longitude } });

test('of prices that would cover each other the first shows, and more of them on a closer look', () => {
  const cards = adaptHotelCardsFromHotelProducts([
    at(1, 41.9, 12.5),
    at(2, 41.9, 12.51),
    at(3, 41.95, 12.5),
    at(4, 41.905, 12.5),
  ]);
  const choose = (degrees: number) =>
    [...chooseReadable(cards, getZoom([12.5, 41.8, 12.5 + degrees, 42], 390))].map(
      ({ productId }) => productId,
    );
  expect(choose(0.2)).toEqual([1, 3]);
  expect(choose(0.05)).toEqual([1, 2, 3, 4]);
});

test('a dot is found within a finger’s width, but never in place of its neighbour', () => {
  const cards = adaptHotelCardsFromHotelProducts([at(1, 41.9, 12.5), at(2, 41.9, 12.51), at(3, 41.9, 12.6)]);
  // 2000 points a degree.
  const reaches = getReaches(cards, getZoom([12.5, 41.8, 12.7, 42], 400));
  expect(cards.map((card) => Math.round(reaches.get(card) ?? 0))).toEqual([10, 10, 22]);
});
