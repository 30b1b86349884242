import type { FlightVoucher } from '../links/flightVoucher';
import { describeVoucher } from './describeVoucher';

const aVoucher = (changes: Partial<FlightVoucher> = {}): FlightVoucher => ({
  amount: 10,
  code: 'HELLO',
  currency: 'EUR',
  expirationDate: '20271231',
  threshold: 100,
  ...changes,
});
const noon = new Date(2027, 4, 14, 12).getTime() / 1000;

test('tells the discount and its conditions', () => {
  const description = describeVoucher(aVoucher({ code: 20271231 }));
  expect(description).toEqual({
    offer: 'Save €10 on your next flight booking over €100 with the voucher code',
    code: '20271231',
    lastDay: '31/12/2027',
  });
});

test.each([
  ['a day as text', '20271231', '31/12/2027'],
  ['a day that a link made a number', 20271231, '31/12/2027'],
  ['a day with dashes', '2027-12-31', '31/12/2027'],
  ['unix seconds', noon, '14/05/2027'],
  ['no date at all', 'soon', undefined],
])('is valid until %s', (_, expirationDate, lastDay) =>
  expect(describeVoucher(aVoucher({ expirationDate }))?.lastDay).toBe(lastDay),
);

test.each([
  ['no voucher', undefined],
  ['an empty one', { amount: 0, code: '', currency: '', expirationDate: '', threshold: 0 }],
  ['one in a currency that does not exist', aVoucher({ currency: 'Euros!' })],
])('%s shows nothing', (_, voucher) => expect(describeVoucher(voucher)).toBeUndefined());
