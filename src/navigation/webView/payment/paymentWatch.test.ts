import { PaymentWatch } from './paymentWatch';

const SEARCH = 'https://www.brand.example/search';
const PAY = 'https://pay.example/carts/1';
const STEP_2 = 'https://pay.example/carts/1/card';
const BANK = 'https://bank.example/code';
type Step = (watch: PaymentWatch) => unknown;

const follow: Step = (watch) => watch.onRequest(false);
const send: Step = (watch) => watch.onRequest(true);
const start: Step = (watch) => watch.onLoadStart(PAY);
const back: Step = (watch) => watch.onBack();
const arrive =
  (url: string): Step =>
  (watch) =>
    watch.onLoaded(url);
const move =
  (url: string): Step =>
  (watch) =>
    watch.onMoved(url);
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
  ['the page that a payment leads to (iOS)', [...open, send, start, send, start], OFFLINE, 'unclear'],
  ['a payment that was tapped twice', [...open, send, send], NO_ANSWER, 'kept'],
  ['a page after the bank’s', [...open, send, start, arrive(BANK), follow, start], undefined, 'unclear'],
  ['a link after a refused card', [...open, send, start, arrive(PAY), follow, start], TIMEOUT, 'kept'],
])('what fails is %s', (_, steps, code, failure) => {
  const watch = new PaymentWatch(false);
  for (const step of steps) {
    step(watch);
  }
  expect(watch.onFailure(code)).toBe(failure);
});

test('a payment that is unclear stays so, whatever fails next', () => {
  const watch = new PaymentWatch(false);
  for (const step of [...open, send, start]) {
    step(watch);
  }
  expect([watch.onFailure(), watch.onFailure(NO_ANSWER)]).toEqual(['unclear', undefined]);
});

const ANDROID_OFFLINE = -2;
const ANDROID_TIMEOUT = -8;
const ANDROID_RESET = -6;

/** A form is sent without a word, and a page that fails is called loaded first. */
test.each<[string, Step[], number | undefined, string]>([
  ['the payment page itself', [start, arrive(PAY)], ANDROID_OFFLINE, 'failed'],
  ['the payment, without a connection', [start, arrive(PAY), arrive(PAY)], ANDROID_OFFLINE, 'kept'],
  ['the payment, on its way', [start, arrive(PAY), arrive(PAY)], ANDROID_TIMEOUT, 'unclear'],
  ['the payment, when the line breaks', [start, arrive(PAY), send, arrive(PAY)], ANDROID_RESET, 'unclear'],
  ['the payment, by its server', [start, arrive(PAY)], undefined, 'unclear'],
  [
    'the page that a payment leads to',
    [start, arrive(PAY), send, follow, arrive(BANK)],
    ANDROID_OFFLINE,
    'unclear',
  ],
  ['a link', [start, arrive(PAY), follow, arrive(BANK)], ANDROID_TIMEOUT, 'kept'],
])('what fails on Android is %s', (_, steps, code, failure) => {
  const watch = new PaymentWatch(true);
  for (const step of steps) {
    step(watch);
  }
  expect(watch.onFailure(code)).toBe(failure);
});

test.each<[string, Step[], boolean]>([
  ['a search', [start, arrive(SEARCH), send], false],
  ['a search that a payment page has led to', [start, arrive(PAY), follow, arrive(SEARCH), send], false],
  ['a payment', [start, arrive(SEARCH), follow, arrive(PAY), send], true],
  ['a payment before the page has loaded to its end', [start, arrive(SEARCH), follow, start, send], true],
  ['a payment on a page that the search became', [start, arrive(SEARCH), move(PAY), send], true],
  ['the bank’s form', [start, arrive(PAY), send, start, arrive(BANK), send], true],
])('among other pages, %s is a payment: %s', (_, steps, isPayment) => {
  const watch = new PaymentWatch(false, (url) => url.includes('/carts/'));
  for (const step of steps) {
    step(watch);
  }
  expect(watch.isSending()).toBe(isPayment);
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

test.each<[string, string, Step[]]>([
  ['a second tap takes the place of the first', 'sending', [send, send, arrive(PAY)]],
  ['the bank’s page asks again', 'unclear', [send, start, arrive(BANK), send, start, arrive(BANK)]],
  ['its second step comes back', 'open', [send, start, arrive(STEP_2), send, start, arrive(STEP_2)]],
  ['the bank refuses', 'open', [send, start, arrive(BANK), send, start, arrive(PAY)]],
  ['a link leads to an error', 'open', [follow, (watch) => watch.onFailure(), start, arrive(BANK)]],
])('on Android, when %s, the payment is %s', (_, expected, steps) => {
  const watch = new PaymentWatch(true);
  for (const step of [start, arrive(PAY), ...steps]) {
    step(watch);
  }
  const state = watch.isUnclear() ? 'unclear' : 'open';
  expect(watch.isSending() ? 'sending' : state).toBe(expected);
});

test('who taps again after a while may have paid with the first tap', () => {
  jest.useFakeTimers();
  const watch = new PaymentWatch(true);
  for (const step of [start, arrive(PAY), send, () => jest.advanceTimersByTime(3000), send]) {
    step(watch);
  }
  expect(watch.onFailure(ANDROID_OFFLINE)).toBe('unclear');
  jest.useRealTimers();
});

test('a network that has gone silent holds nobody for ever', () => {
  jest.useFakeTimers();
  const watch = new PaymentWatch(false);
  for (const step of [...open, send, start]) {
    step(watch);
  }
  expect([watch.isSending(), watch.isSilent()]).toEqual([true, false]);
  jest.advanceTimersByTime(30_000);
  expect([watch.isSending(), watch.isSilent()]).toEqual([false, true]);
  jest.useRealTimers();
});
