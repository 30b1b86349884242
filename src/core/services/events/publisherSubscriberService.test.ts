import { publisherSubscriberService as bus } from './publisherSubscriberService';

const at = (second: number) => ({ now: () => 1_000_000 + second });

test('a throttled event is dropped for three seconds after any emission of its name', () => {
  const received: unknown[] = [];
  bus.subscribe('/hotel', (payload) => received.push(payload));
  bus.publish('/hotel', 'first', true, at(0));
  bus.publish('/hotel', 'dropped', true, at(2));
  bus.publish('/hotel', 'later', true, at(3));
  bus.publish('/hotel', 'unthrottled', false, at(5));
  bus.publish('/hotel', 'dropped too', true, at(7));
  bus.publish('/flight', 'other name', true, at(7));
  expect(received).toEqual(['first', 'later', 'unthrottled']);
});

test('handlers run in order; a change during an event counts from the next one', () => {
  const calls: string[] = [];
  const second = () => calls.push('second');
  const first = () => {
    calls.push('first');
    bus.unsubscribe('order', second);
  };
  const all = (name: string, payload: unknown) => calls.push(`${name} ${payload}`);
  bus.subscribe('order', first);
  bus.subscribe('order', second);
  bus.subscribe('order', second);
  bus.subscribeToAll(all);
  bus.publish('order', 1, false);
  expect(calls.splice(0)).toEqual(['first', 'second', 'second', 'order 1']);

  bus.publish('order', 2, false);
  expect(calls.splice(0)).toEqual(['first', 'second', 'order 2']);

  bus.unsubscribe('order', () => undefined);
  bus.unsubscribe('*', all);
  bus.publish('order', 3, false);
  expect(calls.splice(0)).toEqual(['first']);

  bus.unsubscribe('order');
  bus.publish('order', 4, false);
  expect(calls).toEqual([]);
});
