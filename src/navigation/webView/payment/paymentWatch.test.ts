import { PaymentWatch } from './paymentWatch';

const PAY = 'https://pay.example/carts/1';
const BANK = 'https://bank.example/code';
type Step = (watch: PaymentWatch) => unknown;

const follow: Step = (watch) => watch.onRequest(false);
const send: Step = (watch) => watch.onRequest(true);
const start: Step = (watch) => watch.onLoadStart();
const back: Step = (watch) => watch.onBack();
const arrive =
  (url: string): Step =>
  (watch) =>
    watch.onLoaded(url);
const open = [follow, start, arrive(`${PAY}?consents=25`)];

const OFFLINE = -1009;
const TIMEOUT = -1001;
const NO_ANSWER = -1;

test.each<[string, Step[], number | undefined, string]>([
  ['the payment page itself', [follow, start], OFFLINE, 'failed'],
  ['the payment, without a connection', [...open, send, start], OFFLINE, 'kept'],
  ['the payment, before it was sent (browser)', [...open, send], NO_ANSWER, 'kept'],
  ['the payment, on its way', [...open, send, start], TIMEOUT, 'unclear'],
  ['the payment, by its server', [...open, send, start], undefined, 'unclear'],
  ['the page that a payment leads to', [...open, send, start, follow], OFFLINE, 'unclear'],
  ['a page after the bank’s', [...open, send, start, arrive(BANK), follow, start], undefined, 'unclear'],
  ['a link after a refused card', [...open, send, start, arrive(PAY), follow, start], TIMEOUT, 'failed'],
])('what fails is %s', (_, steps, code, failure) => {
  const watch = new PaymentWatch(false);
  for (const step of steps) {
    step(watch);
  }
  expect(watch.onFailure(code)).toBe(failure);
});

test('Android says nothing about forms: a page that nobody asked about is one', () => {
  const watch = new PaymentWatch(true);
  const isSendingAfter = (...steps: Step[]) => {
    for (const step of steps) {
      step(watch);
    }
    return watch.isSending();
  };
  expect(isSendingAfter(start)).toBe(false);
  expect(isSendingAfter(arrive(PAY), follow, start)).toBe(false);
  expect(isSendingAfter(arrive(BANK), back, start)).toBe(false);
  expect(isSendingAfter(arrive(PAY), start)).toBe(true);
  expect(isSendingAfter(arrive(PAY))).toBe(false);
  expect(watch.isUnclear()).toBe(false);
});

test('a network that has gone silent holds nobody for ever', () => {
  jest.useFakeTimers();
  const watch = new PaymentWatch(false);
  for (const step of [...open, send, start]) {
    step(watch);
  }
  expect([watch.isSending(), watch.isUnclear()]).toEqual([true, true]);
  jest.advanceTimersByTime(30_000);
  expect([watch.isSending(), watch.isUnclear()]).toEqual([false, true]);
  jest.useRealTimers();
});
