import AsyncStorage from '@react-native-async-storage/async-storage';
import { isRecord } from '../isRecord';
import { createPersistedStore, createStore, type Persistence } from './createStore';
import { keptIf } from './keptForm';

type State = { kept: string; passing: number };
const initialState: State = { kept: 'initial', passing: 0 };
const flush = () => new Promise((resolve) => setTimeout(resolve, 0));
const stored = async () => JSON.parse((await AsyncStorage.getItem('a-store')) ?? 'null');
const aPersistedStore = (persistence: Partial<Persistence<State>> = {}) =>
  createPersistedStore(initialState, { name: 'a-store', version: 2, fields: ['kept'], ...persistence });

beforeEach(() => AsyncStorage.clear());

test('a change replaces the named fields, tells listeners both states, and the same record changes nothing', () => {
  const store = createStore(initialState);
  const listener = jest.fn();
  store.subscribe(listener);
  store.setState((state) => state);
  store.setState({ passing: 1 });
  expect(listener.mock.calls).toEqual([[{ kept: 'initial', passing: 1 }, initialState]]);
});

test('a snapshot of the same version comes back, and only the chosen fields are written', async () => {
  await AsyncStorage.setItem('a-store', JSON.stringify({ state: { kept: 'stored' }, version: 2 }));
  const afterRestore = jest.fn();
  const store = aPersistedStore({ afterRestore });
  store.setState({ kept: 'set before the restore', passing: 3 });
  await flush();
  expect(store.getState()).toEqual({ kept: 'stored', passing: 3 });
  expect(afterRestore).toHaveBeenCalledWith({ kept: 'stored', passing: 3 });
  store.setState({ passing: 4 });
  expect(await stored()).toEqual({ state: { kept: 'stored' }, version: 2 });
});

test('a snapshot of another version is dropped or migrated, and written back under this version', async () => {
  const old = JSON.stringify({ state: { kept: 'old' }, version: 1 });
  await AsyncStorage.setItem('a-store', old);
  expect((await restoredState(aPersistedStore())).kept).toBe('initial');
  expect(await stored()).toEqual({ state: { kept: 'initial' }, version: 2 });

  await AsyncStorage.setItem('a-store', old);
  const migrate = (state: Partial<State>, version: number) => ({ kept: `${state.kept} from ${version}` });
  expect((await restoredState(aPersistedStore({ migrate }))).kept).toBe('old from 1');
});

test.each(['{not json', '"text"', 'null', '{"state":[]}'])(
  'an unreadable entry (%s) is left alone',
  async (text) => {
    await AsyncStorage.setItem('a-store', text);
    const afterRestore = jest.fn();
    expect(await restoredState(aPersistedStore({ afterRestore }))).toEqual(initialState);
    expect(afterRestore.mock.calls).toEqual([[]]);
    expect(await AsyncStorage.getItem('a-store')).toBe(text);
  },
);

test('fields of the wrong kind fall back to the initial state, one by one', async () => {
  const initial = {
    text: 'initial',
    list: [] as object[],
    record: {},
    chosen: undefined as object | undefined,
  };
  const restore = async (state: object) => {
    await AsyncStorage.setItem('checked', JSON.stringify({ state, version: 0 }));
    const store = createPersistedStore(initial, { name: 'checked', forms: { chosen: keptIf(isRecord) } });
    await store.restored;
    return store.getState();
  };
  expect(await restore({ text: 'kept', list: {}, record: null, chosen: 'Rome' })).toEqual({
    ...initial,
    text: 'kept',
  });
  expect(await restore({ text: 7, list: [{}], chosen: {} })).toEqual({
    ...initial,
    list: [{}],
    chosen: {},
  });
});

async function restoredState(store: ReturnType<typeof aPersistedStore>) {
  await flush();
  return store.getState();
}
