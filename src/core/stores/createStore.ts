import { create, type StoreApi, type UseBoundStore } from 'zustand';
import { keyValueStorage } from '../../platform/keyValueStorage';
import { isRecord } from '../isRecord';
import type { KeptForm } from './keptForm';

/**
 * A store holds state: `getState`, `setState` (a partial record, or a function that gives one) and `subscribe`;
 * as a hook it takes a selector. Wrap a selector that builds a record in `useShallow`.
 */
export type Store<S> = UseBoundStore<StoreApi<S>>;

/** `restored` comes once the device's entry was read, or couldn't be. */
type PersistedStore<S> = Store<S> & { readonly restored: Promise<void> };

export function createStore<S extends object>(initialState: S): Store<S> {
  return create<S>()(() => initialState);
}

/** For the few stores that also carry actions: a slice gives the first fields, and the actions that change them. */
export function createSlicedStore<S extends object>(createSlice: (store: StoreApi<S>) => S): Store<S> {
  return create<S>()((_set, _get, store) => createSlice(store));
}

const forgetting = new Set<() => void>();

/**
 * For what belongs to who is signed in: every sign-out puts these fields, or all, back to their beginning. A late answer
 * would fill them again, for the next traveller to see: ask with `askFor` and `sessions.join()`.
 */
export function forgetAtSignOut<S extends object>(
  store: Store<S>,
  forgotten: Partial<S> = store.getInitialState(),
): Store<S> {
  forgetting.add(() => store.setState(forgotten));
  return store;
}

/** A part of `clearAuthentication`, which every end of a session calls. */
export function forgetTraveller(): void {
  for (const forget of forgetting) {
    forget();
  }
}

export type Persistence<S extends object> = {
  /** Key of the entry in the plain key-value storage. */
  name: string;
  version?: number;
  /** The fields that are written; all of them when left out. */
  fields?: readonly (keyof S)[];
  /** For a store that leaves out a part of a field: what of the state is written, in place of `fields`. */
  select?: (state: S) => Partial<S>;
  /**
   * For fields whose kind doesn't show from their initial value, that can be damaged in part, or that are kept in
   * another form. What can't be read falls back to the initial value.
   */
  forms?: { readonly [K in keyof S]?: KeptForm };
  /** Turns the fields stored under another version into fields of this one. Without it they are dropped. */
  migrate?: (stored: Partial<S>, storedVersion: number) => Partial<S>;
  /** Called once after restoring; without a state when the entry could not be read. */
  afterRestore?: (restored?: S) => void;
};

type Snapshot<S> = { state: Partial<S>; version: number };

function parseSnapshot<S>(text: string): Snapshot<S> {
  const snapshot: unknown = JSON.parse(text);
  if (!isRecord(snapshot) || !isRecord(snapshot.state)) {
    throw new Error('Stored state is no snapshot');
  }
  return { state: snapshot.state as Partial<S>, version: Number(snapshot.version ?? 0) };
}

function describeKind(value: unknown): string {
  return Array.isArray(value) ? 'list' : typeof value;
}

/** What lies on the device may stem from another version of the app, or be damaged. */
function keepSoundFields<S extends object>(
  stored: Partial<S>,
  initialState: S,
  forms: Persistence<S>['forms'] = {},
): Partial<S> {
  const read = (field: string, value: unknown) => {
    const form = forms[field as keyof S];
    const initial: unknown = initialState[field as keyof S];
    if (form) {
      return form.read(value);
    }
    const isOfAnyKind = initial === undefined || initial === null;
    const isSound = value !== null && (isOfAnyKind || describeKind(value) === describeKind(initial));
    return isSound ? value : undefined;
  };
  const fields = Object.entries(stored).map(([field, value]) => [field, read(field, value)]);
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined)) as Partial<S>;
}

/** Restoring starts when the store is made. Wait for it where an answer depends on what was kept. */
export function createPersistedStore<S extends object>(
  initialState: S,
  persistence: Persistence<S>,
): PersistedStore<S> {
  return persist(createStore(initialState), persistence);
}

/** For a store that carries actions as well: only the named fields are kept. */
export function createPersistedSlicedStore<S extends object>(
  createSlice: (store: StoreApi<S>) => S,
  persistence: Persistence<S> & Required<Pick<Persistence<S>, 'fields'>>,
): PersistedStore<S> {
  return persist(createSlicedStore(createSlice), persistence);
}

function persist<S extends object>(store: Store<S>, persistence: Persistence<S>): PersistedStore<S> {
  const { name, version = 0, fields, select, forms, migrate, afterRestore } = persistence;
  const initialState = store.getState();

  const write = (state: S) => {
    const chosen = fields ?? (Object.keys(state) as (keyof S)[]);
    const toKept = (field: keyof S) => [field, forms?.[field]?.write?.(state[field]) ?? state[field]];
    const kept = select?.(state) ?? Object.fromEntries(chosen.map(toKept));
    keyValueStorage.setItem(name, JSON.stringify({ state: kept, version })).catch(() => undefined);
  };

  const readRestoredFields = async (): Promise<Partial<S>> => {
    const text = await keyValueStorage.getItem(name);
    if (text === null) {
      return {};
    }
    const stored = parseSnapshot<S>(text);
    if (stored.version === version) {
      return stored.state;
    }
    return migrate?.(stored.state, stored.version) ?? {};
  };

  const restore = async () => {
    let restored: Partial<S>;
    try {
      restored = await readRestoredFields();
    } catch {
      afterRestore?.();
      return;
    }
    store.setState({ ...store.getState(), ...keepSoundFields(restored, initialState, forms) }, true);
    afterRestore?.(store.getState());
  };

  store.subscribe(write);
  return Object.assign(store, { restored: restore() });
}
