import { isBrandPage } from './hasPath';

test.each([
  ['https://secure.vantoro.example/checkout/orders/7?thanks=1', true],
  ['https://secure.vantoro-es.example/?source=app#/checkout/orders/7', true],
  ['https://secure.vantoro.example/#/wait?next=/checkout/orders/7', false],
  ['https://pay.bank.example/confirm?next=https://secure.vantoro.example/checkout/orders/7', false],
  ['https://pay.bank.example/checkout/orders/7', false],
  ['http://secure.vantoro.example/checkout/orders/7', false],
])('%s is the page of an order: %s', (address, expected) => {
  expect(isBrandPage(address, 'checkout/orders')).toBe(expected);
});
