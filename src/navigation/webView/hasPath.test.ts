import { hasPath } from './hasPath';

test.each([
  ['https://secure.vantoro.example/checkout/orders/7?thanks=1', true],
  ['https://pay.bank.example/confirm?next=https://secure.vantoro.example/checkout/orders/7', false],
  ['https://pay.bank.example/#checkout/orders', false],
])('%s is the page of an order: %s', (address, expected) => {
  expect(hasPath(address, 'checkout/orders')).toBe(expected);
});
