import '../../../../localization/registration';
import '../../../../core/config/registration';
import '../../../../core/services/registration';
import '../registration';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { readPricingReply } from '../backEnd/pricingReply';
import { aPricingReply, aRate } from '../hotelDetailBuilders';
import { RoomMealPlanTypes, RoomPriceType } from '../roomVocabulary';
import { adaptCancellationPolicies } from './adaptCancellationPolicies';
import { adaptGetPricingResponse } from './adaptGetPricingResponse';

const adapt = (...reply: Parameters<typeof aPricingReply>) =>
  adaptGetPricingResponse(aPricingReply(...reply), 3).rooms;

const free = { type: 'FREE_CANCELLATION', range: { from: '2030-06-01' }, amount: 0 };
const fee = (from: string, amount = 5000) => ({ type: 'FEE', range: { from }, amount });

test('keeps three kinds of money apart: totals, whole units a night, fees in hundredths', () => {
  const reply = aPricingReply([
    aRate({
      numberOfRooms: 2,
      price: {
        fullPrice: 100_000,
        customerPrice: 89_994,
        discounts: [{ amount: -10_006 }],
        excludedCharges: { amount: 1250 },
        excludedChargesIncluded: false,
      },
      cancellationInfo: [free, fee('2030-06-10', 4950)],
    }),
  ]);
  const [room] = adaptGetPricingResponse({ ...reply, amountInfo: { currency: 'EUR', scale: 2 } }, 3).rooms;
  const [{ priceInfo, cancellationFees, cancellationPolicy }] = room.mealPlan;
  expect(priceInfo).toMatchObject({
    totalPriceDiscountedRaw: 89_994,
    totalPriceDiscountedWithoutDecimals: '€899',
    totalPriceDiscountedWithDecimals: '€899.94',
    pricePerNightAndRoomWithoutDecimals: '€166',
    pricePerNightAndRoomDiscountedRaw: 149,
    excludedCharges: { amountWithoutDecimals: '€12', amountWithDecimals: '€12.50' },
    savings: { discountPercentage: 10 },
  });
  expect(cancellationFees).toEqual([{ from: cancellationPolicy.upTo, amountRaw: 49.5, amount: '€49' }]);
  expect(cancellationPolicy.type).toBe('Refundable');
});

test('lists rooms by their cheapest stay, and of equal rates only the cheapest', () => {
  const rates = [
    aRate({ id: 'suite', roomId: 'suite', price: { customerPrice: 50_000 } }),
    aRate({ id: 'dear', price: { customerPrice: 40_000 } }),
    aRate({ id: 'cheap', price: { customerPrice: 30_000 } }),
    aRate({ id: 'free', price: { customerPrice: 35_000 }, cancellationInfo: [free, fee('2030-06-10')] }),
    aRate({ id: 'attic', roomId: 'attic', name: 'Attic', price: { customerPrice: 30_000 } }),
  ];
  const rooms = adapt(rates, [
    { id: 'suite', images: ['https://pictures.example/suite.jpg'] },
    { id: 'double', images: ['//pictures.example/1.jpg', 'http://pictures.example/2.jpg'] },
  ]);
  expect(rooms.map(({ id, mealPlan }) => [id, mealPlan.map(({ rateId }) => rateId)])).toEqual([
    ['attic', ['attic']],
    ['double', ['cheap', 'free']],
    ['suite', ['suite']],
  ]);
  expect(rooms[1].roomOptions).toHaveLength(3);
  expect(rooms[1].images).toEqual(['https://pictures.example/1.jpg', 'https://pictures.example/2.jpg']);
  expect(rooms[2].mainAmenities.map(({ label }) => label)).toEqual(['Sleeps 2 people']);
});

test('names boards, extras and savings', () => {
  const [room] = adapt([
    aRate({
      name: 'Double\nroom\nwith view',
      mealPlan: { id: 'BRUNCH_INCLUDED' },
      defaultPrice: RoomPriceType.Mobile,
      price: { discounts: [{ type: 'VELAMASK' }] },
      promotions: [
        { type: 'FLASH_SALE', label: 'Sale' },
        { type: 'SPA_INCLUDED', label: 'Spa' },
      ],
    }),
  ]);
  const [{ label, addOns, priceInfo }] = room.mealPlan;
  expect(room.roomOptions[0].name).toBe('Doubleroom\nwith view');
  expect(label).toBe('Brunch included');
  expect(JSON.stringify(addOns)).toBe('[{"type":"SPA_INCLUDED","label":"Spa"}]');
  expect(priceInfo.savings).toEqual({ discountPercentage: 0, savingsType: 'VELAMASK_HOTELS' });
  const [breakfast] = adapt([aRate({ mealPlan: { id: RoomMealPlanTypes.AccomodationAndBreakfast } })]);
  expect(breakfast.mealPlan[0].label).toBe('Breakfast included');
});

test.each([
  ['no period', [], 'NonRefundable', []],
  ['free at first', [fee('2030-06-10'), free], 'Refundable', ['10/06/2030']],
  ['free only', [free], 'Refundable', []],
  [
    'free later',
    [fee('2030-05-10'), { ...free, amount: undefined }],
    'NonRefundable',
    ['10/05/2030', '01/06/2030'],
  ],
  ['never free', [fee('2030-06-12'), fee('2030-06-02')], 'NonRefundable', ['02/06/2030', '12/06/2030']],
  [
    'with a time',
    [free, fee('2030-06-10T00:00:00'), fee('2030-06-12T23:59:00')],
    'Refundable',
    ['10/06/2030', '12/06/2030'],
  ],
])('reads the days of cancellation as they are written: %s', (_, periods, type, days) => {
  const { cancellationFees, cancellationPolicy } = adaptCancellationPolicies(periods, 'en', 'EUR');
  // Shown in the time of the device, which may lie west of Greenwich.
  expect(cancellationFees.map(({ from }) => unixDateFormatter.formatToDayMonthYear(from))).toEqual(days);
  expect(cancellationPolicy).toEqual({ type, upTo: cancellationFees[0]?.from });
  expect(cancellationFees.map(({ amount }) => amount)).not.toContain('€NaN');
});

const missing = null as unknown as number;

test.each([
  ['price', aRate({ price: { customerPrice: missing } })],
  ['price above zero', aRate({ price: { customerPrice: 0 } })],
  ['board', aRate({ mealPlan: { id: missing as never } })],
  ['amount to pay at the hotel', aRate({ price: { excludedCharges: { amount: missing } } })],
  ['fee for cancelling', aRate({ cancellationInfo: [free, fee('2030-06-10', missing)] })],
  ['day of a fee', aRate({ cancellationInfo: [free, fee('soon')] })],
  ['promotions as a list', aRate({ promotions: 'SALE' as never })],
])('leaves out a rate without its %s, and fails only when none can be read', (_, broken) => {
  const report = jest.fn();
  const { proposal } = readPricingReply(aPricingReply([broken, aRate()]), report);
  expect(proposal.rates.map(({ id }) => id)).toEqual(['rate']);
  expect(report).toHaveBeenCalledWith(1);
  expect(() => readPricingReply(aPricingReply([broken]), report)).toThrow();
  expect(readPricingReply(aPricingReply([]), report).proposal.rates).toEqual([]);
});

test('a price that nobody sees takes no rate away', () => {
  const rate = aRate();
  const unreadable = { ...rate.prices.STD, discounts: missing as never };
  const reply = aPricingReply([{ ...rate, prices: { ...rate.prices, MOBILE: unreadable } }]);
  const [room] = adaptGetPricingResponse(readPricingReply(reply, jest.fn()), 3).rooms;
  expect(Object.keys(room.roomOptions[0].prices)).toEqual(['STD']);
});

test('a room whose description can’t be read is offered without it', () => {
  const reply = aPricingReply([aRate()], [{ id: 'double', images: 'none' as never }]);
  const [room] = adaptGetPricingResponse(readPricingReply(reply, jest.fn()), 3).rooms;
  expect(room).toMatchObject({ id: 'double', images: [] });
});
