import { UnixDateGenerator } from '../dates/unixDateGenerator';

const ALL_EVENTS = '*';
const THROTTLE_SECONDS = 3;

/**
 * The payloads of the events by their names. Whoever publishes an event adds it:
 * `declare module '.../publisherSubscriberService' { interface EventPayloads { toast_show: Toast } }`.
 * The payload of any other event is unknown.
 */
export interface EventPayloads {}

type PayloadOf<N extends string> = N extends keyof EventPayloads ? EventPayloads[N] : unknown;
type Handler<N extends string> = (payload: PayloadOf<N>) => void;
type HandlerOfAll = (name: string, payload: unknown) => void;
type AnyHandler = (...args: unknown[]) => void;

// A change replaces the list, so that it takes effect from the next event.
const handlers = new Map<string, readonly AnyHandler[]>();
const lastEmissions = new Map<string, number>();

function handlersOf(name: string): readonly AnyHandler[] {
  return handlers.get(name) ?? [];
}

function add(name: string, handler: unknown): void {
  handlers.set(name, [...handlersOf(name), handler as AnyHandler]);
}

/** A handler that subscribed twice stays once. */
function removeFirst(name: string, handler: unknown): void {
  const position = handlersOf(name).indexOf(handler as AnyHandler);
  handlers.set(
    name,
    handlersOf(name).filter((_, index) => index !== position),
  );
}

/**
 * Parts of the app that don't know each other exchange events here. Handlers run before `publish` returns, in
 * the order in which they subscribed; one that throws ends the emission, and the publisher gets the error.
 */
export const publisherSubscriberService = {
  /** While throttled, an event is dropped when one of its name went out less than three seconds before. */
  publish<N extends string>(
    name: N,
    payload: PayloadOf<N>,
    isThrottled = true,
    dates: Pick<UnixDateGenerator, 'now'> = new UnixDateGenerator(),
  ): void {
    const now = dates.now();
    if (isThrottled && now - (lastEmissions.get(name) ?? 0) < THROTTLE_SECONDS) {
      return;
    }
    lastEmissions.set(name, now);
    const [ofEvent, ofAll] = [handlersOf(name), handlersOf(ALL_EVENTS)];
    for (const handler of ofEvent) {
      handler(payload);
    }
    for (const handler of ofAll) {
      handler(name, payload);
    }
  },

  subscribe<N extends string>(name: N, handler: Handler<N>): void {
    add(name, handler);
  },

  subscribeToAll(handler: HandlerOfAll): void {
    add(ALL_EVENTS, handler);
  },

  /** Without a handler, all of the event's handlers go. "*" names those of every event. */
  unsubscribe<N extends string>(name: N, handler?: Handler<N> | HandlerOfAll): void {
    if (handler) {
      removeFirst(name, handler);
    } else {
      handlers.delete(name);
    }
  },
};

export type PublisherSubscriber = typeof publisherSubscriberService;
