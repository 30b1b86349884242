import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import {
  LoggingDataLevelTypes,
  LoggingDataTypes,
  type SendNewLoggingEvent,
} from '../../../core/services/developerLog/loggingVocabulary';
import { isLoggingToolOn } from '../isLoggingToolOn';

type State = object;
export type ObservedStore = { getState(): State; subscribe(listener: (state: State) => void): unknown };
type OnNewStoreState = (name: string, store: ObservedStore, lastState?: State) => void;

/** The fields that are new or hold another value, one level deep. */
export function getDiffInObjects(previous: State, next: State): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(next).filter(
      ([name, value]) => !(name in previous) || Reflect.get(previous, name) !== value,
    ),
  );
}

/** Reports every change of a store. Without a last state the first report holds the whole state. */
export const _onNewStoreState = function onNewStoreState(
  send: SendNewLoggingEvent,
  name: string,
  store: ObservedStore,
  lastState: State = {},
): void {
  let last = lastState;
  store.subscribe((next) => {
    const state = getDiffInObjects(last, next);
    last = next;
    send(`State update [${name}]`, LoggingDataTypes.StateChange, LoggingDataLevelTypes.Info, { state });
  });
};

const loadObservedStores = async () => (await import('./observedStores')).observedStores;

/** Observing loads all the stores, so it begins once the log is on: at the start, or when it is switched on. */
export const _registerStoresListeners = async function registerStoresListeners(
  onNewStoreState: OnNewStoreState,
  loadStores: () => Promise<Record<string, ObservedStore>> = loadObservedStores,
): Promise<void> {
  if (isLoggingToolOn()) {
    for (const [name, store] of Object.entries(await loadStores())) {
      onNewStoreState(name, store);
    }
    return;
  }
  const observeFromNow = atomicAction(async function registerStoresListeners() {
    for (const [name, store] of Object.entries(await loadStores())) {
      onNewStoreState(name, store, store.getState());
    }
  });
  const stop = betaFeaturesStore.subscribe(() => {
    if (isLoggingToolOn()) {
      stop();
      void observeFromNow();
    }
  });
};

export const onNewStoreState = withDependencies(
  atomicAction(_onNewStoreState),
  ServiceKeys.SendNewLoggingEvent,
);

export const registerStoresListeners = withDependencies(
  atomicAction(_registerStoresListeners),
  ServiceKeys.OnNewStoreState,
);
