import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { resourceHelper } from '../../core/resourceHelper';
import { BetaFeatureKey } from '../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../core/services/betaFeatures/betaFeaturesStore';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../core/services/developerLog/loggingVocabulary';
import { publisherSubscriberService as bus } from '../../core/services/events/publisherSubscriberService';
import { createStore } from '../../core/stores/createStore';
import { clock } from '../../platform/clock';
import type { Database } from '../../platform/database';
import * as platformDatabase from '../../platform/database';
import { convertTextToJSON } from './card/convertTextToJSON';
import { type FilterCondition, toOrder, toWhere } from './database/conditions';
import { getDatabase } from './database/getDatabase';
import { _create, _getFilteredAndSorted } from './database/loggingDataRepositories';
import { _adaptLoggingDataEventToLoggingData as adapt } from './events/adaptLoggingDataEventToLoggingData';
import { _registerLoggingEventListener } from './events/loggingEventListener';
import { _sendNewLoggingEvent } from './events/sendNewLoggingEvent';
import { _onNewStoreState, _registerStoresListeners } from './events/storesListeners';
import { getWholeProperties } from './getWholeProperties';
import type { LoggingData } from './loggingData';
import { _clearLoggingData, _loadLoggingData, _shareLoggingData, PREVIEW_LENGTH } from './loggingDataActions';
import { _getFilteringConditions, _updateLoggingDataFilters } from './loggingDataFilters';
import type { LoggingDataState } from './loggingDataStore';
import { _dbCleanerLoggingData } from './logStartUp';

const { Error: ErrorLevel, Info } = LoggingDataLevelTypes;

function switchLogging(isOn: boolean): void {
  betaFeaturesStore.setState(({ betaFeatures }) => ({
    betaFeatures: betaFeatures.map((feature) =>
      feature.key === BetaFeatureKey.ShowLoggingTool ? { ...feature, enabled: isOn } : feature,
    ),
  }));
}

const aStore = (state: Partial<LoggingDataState> = {}) =>
  createStore<LoggingDataState>({ data: resourceHelper.get(), hasError: false, ...state });

const anEntry = (id: string) => ({ id }) as LoggingData;

const aDatabase = (database: Partial<Record<keyof Database, jest.Mock>>) => async () => ({
  connection: database as unknown as Database,
});

afterEach(() => {
  jest.useRealTimers();
  switchLogging(false);
});

describe('an entry', () => {
  const encode = (properties: unknown) =>
    adapt({ action: 'a', dataType: LoggingDataTypes.Error, level: ErrorLevel, properties }).properties;

  test('holds the event, at the time of its coming', () => {
    jest.spyOn(clock, 'now').mockReturnValueOnce(1_800_000_000_123);
    const event = {
      action: 'a',
      dataType: LoggingDataTypes.Service,
      level: Info,
      chainId: 'x',
      properties: 'abc',
    };
    expect(adapt(event)).toEqual({ ...event, date: 1_800_000_000_123, properties: '"abc"' });
    expect(encode(undefined)).toBeUndefined();
    expect(adapt({})).toEqual({});
  });

  test('tells what an error says, also one that holds itself', () => {
    const error = Object.assign(new TypeError('no seat'), { code: 7 });
    Reflect.set(error, 'self', error);
    expect(JSON.parse(encode({ error }) ?? '')).toEqual({
      error: { name: 'TypeError', message: 'no seat', code: 7 },
    });
    expect(encode({ error: new Error('plain') })).toBe('{"error":{"name":"Error","message":"plain"}}');
  });

  test.each([
    [{ state: { authToken: 'S3CRET-1' } }],
    [{ state: { travellers: [{ travelDocument: { number: 'S3CRET-1' } }] } }],
    [{ data: JSON.stringify({ travellers: [{ document: { number: 'S3CRET-1' } }] }) }],
    [{ state: { travelBuddies: [{ personalDetails: { surname: 'S3CRET-1' } }] } }],
    [{ script: 'window.app = { token: "S3CRET-1" };' }],
    [{ script: "window.authToken='S3CRET-1'" }],
    [{ url: 'https://a.example/reset?resetToken=S3CRET-1&x=1' }],
    [{ uri: 'app://web?url=https%3A%2F%2Fa.example%3Ftoken%3DS3CRET-1' }],
    [{ header: 'Authorization: Bearer S3CRET-1' }],
    [{ message: JSON.stringify({ body: JSON.stringify({ password: 'S3CRET-1' }) }) }],
    [{ value: 'eyJhbGciOiJIUzI1NiJ9.S3CRET-1.c2ln' }],
  ])('holds no secret: %j', (properties) => {
    expect(encode(properties)).not.toContain('S3CRET');
  });

  test('shows its beginning as it would be indented whole, wherever it ends', () => {
    const content = { a: [1, 'x, {"y": \\', [], {}, { b: null }], 'c:d': { e: 'ü"' }, f: -1.5 };
    const [compact, indented] = [JSON.stringify(content), JSON.stringify(content, null, 2)];
    expect(convertTextToJSON(compact)).toBe(indented);
    for (let length = 1; length < compact.length; length += 1) {
      expect(indented).toContain(convertTextToJSON(compact.slice(0, length)).trimEnd());
    }
    expect(convertTextToJSON('no, json: {')).toBe('no, json: {');
    expect(convertTextToJSON(null)).toBe('null');
  });
});

describe('the database', () => {
  test('is asked with bound values only; of two conditions on a column the later one holds', () => {
    const conditions: FilterCondition[] = [
      { column: 'level', value: ['Info', 'Error'], filterType: 'in' },
      { column: 'date', value: 1, filterType: 'moreThanOrEqual' },
      { column: 'properties', value: "'; DROP TABLE logging_data", filterType: 'like' },
      { column: 'date', value: [2, 3], filterType: 'between' },
    ];
    expect(toWhere(conditions)).toEqual({
      text: ' WHERE level IN (?,?) AND date BETWEEN ? AND ? AND properties LIKE ?',
      values: ['Info', 'Error', 2, 3, "%'; DROP TABLE logging_data%"],
    });
    expect(toWhere([])).toEqual({ text: '', values: [] });
    expect(toOrder([{ column: 'date', direction: 'desc' }])).toBe(' ORDER BY date desc');
  });

  test('gives many entries in parts, in their order, without those deleted meanwhile', async () => {
    const ids = Array.from({ length: 4500 }, (_, index) => `${index}`);
    const getAllAsync = jest.fn(async (text: string, [, ...values]: (string | number)[]) =>
      text.startsWith('SELECT id FROM')
        ? ids.map((id) => ({ id }))
        : values
            .filter((id) => id !== '7')
            .map((id) => ({ id }))
            .reverse(),
    );
    const rows = await _getFilteredAndSorted(aDatabase({ getAllAsync }), [], [], 1000);
    expect(rows.map(({ id }) => id)).toEqual(ids.filter((id) => id !== '7'));
    expect(getAllAsync).toHaveBeenCalledTimes(4);
    const [text, values] = getAllAsync.mock.calls[3];
    expect(text).toContain('substr(properties, 1, ?) AS properties');
    expect(values.slice(0, 2)).toEqual([1000, '4000']);
  });

  test('that still opens gets what comes meanwhile, and is read afterwards', async () => {
    const calls: string[] = [];
    let open: (database: Database) => void = () => undefined;
    jest.spyOn(platformDatabase, 'openDatabase').mockReturnValue(
      new Promise((resolve) => {
        open = resolve;
      }),
    );
    const stored = _create(getDatabase, { action: 'early' });
    const read = _getFilteredAndSorted(getDatabase, [], []);
    open({
      execAsync: async () => undefined,
      runAsync: async () => calls.push('insert'),
      getAllAsync: async () => {
        calls.push('read');
        return [];
      },
    } as unknown as Database);
    await Promise.all([stored, read]);
    expect(calls).toEqual(['insert', 'read']);
    // A sign-out finds the log by it, though it may be off again.
    expect(await keyValueStorage.getItem('start_date')).toMatch(/^\d{10}$/);
  });

  test('that takes nothing is reported once: the report on a lost report would never end', async () => {
    const getDatabase = aDatabase({ runAsync: jest.fn().mockRejectedValue(new Error('disk full')) });
    await expect(_create(getDatabase, { properties: '{"a":1}' })).rejects.toThrow('disk full');
    const report = { error: {}, fingerPrint: 'create', attributes: {} };
    await expect(_create(getDatabase, { properties: JSON.stringify(report) })).resolves.toBeUndefined();
  });
});

describe('events', () => {
  const received: unknown[] = [];
  beforeAll(() => _registerLoggingEventListener(bus, (record) => received.push(record.action), adapt));
  beforeEach(() => received.splice(0));

  test('are stored while the log is on, except its own', () => {
    const store = aStore();
    const send = (action: string, level: LoggingDataLevelTypes = Info, properties: object = {}) =>
      _sendNewLoggingEvent(bus, store, action, LoggingDataTypes.Navigation, level, properties);
    send('while it is off');
    switchLogging(true);
    send('same');
    send('same');
    send('navigation', Info, { newScreen: 'LoggingDataFilters' });
    expect(store.getState().hasError).toBe(false);
    send('loadloggingdata', ErrorLevel);
    expect(received).toEqual(['same', 'same']);
    expect(store.getState().hasError).toBe(true);
  });

  test('tell which fields of a store have changed; the first one tells all', () => {
    const [send, store] = [jest.fn(), createStore({ a: 1, b: { c: 2 } })];
    _onNewStoreState(send, 'Search', store);
    store.setState({ a: 3 });
    store.setState({ b: { c: 2 } });
    expect(send.mock.calls).toEqual([
      ['State update [Search]', 'StateChange', 'Info', { state: { a: 3, b: { c: 2 } } }],
      ['State update [Search]', 'StateChange', 'Info', { state: { b: { c: 2 } } }],
    ]);
  });

  test('of stores begin when the log is switched on: until then no store is loaded', async () => {
    const store = createStore({ a: 1 });
    const [observe, loadStores] = [jest.fn(), jest.fn().mockResolvedValue({ Search: store })];
    await _registerStoresListeners(observe, loadStores);
    expect(loadStores).not.toHaveBeenCalled();
    switchLogging(true);
    await Promise.resolve();
    expect(observe).toHaveBeenCalledWith('Search', store, { a: 1 });

    await _registerStoresListeners(observe, loadStores);
    expect(observe).toHaveBeenLastCalledWith('Search', store);
  });
});

/** Rows that come when they are given. */
function lateRows() {
  let give: (rows: LoggingData[]) => void = () => undefined;
  const rows = new Promise<LoggingData[]>((resolve) => {
    give = resolve;
  });
  return { rows, give };
}

describe('the list', () => {
  const load = (store: ReturnType<typeof aStore>, rows: Promise<LoggingData[]>) =>
    _loadLoggingData(
      store,
      { getFilteredAndSorted: () => rows },
      () => [],
      () => [],
    );

  test('shows the latest load only, and nothing that was deleted meanwhile', async () => {
    const store = aStore();
    const slow = lateRows();
    const first = load(store, slow.rows);
    await load(store, Promise.resolve([anEntry('new')]));
    slow.give([anEntry('old')]);
    await first;
    expect(store.getState().data.data).toEqual([anEntry('new')]);

    const late = lateRows();
    const third = load(store, late.rows);
    await expect(_clearLoggingData({ deleteAll: async () => undefined }, store)).resolves.toBe(true);
    late.give([anEntry('deleted')]);
    await third;
    expect(store.getState().data).toEqual(resourceHelper.get());
  });

  test('copies and opens an entry whole, though it holds the beginning only', async () => {
    const getById = jest.fn().mockResolvedValue({ properties: 'whole' });
    const read = (properties: string | null) =>
      getWholeProperties({ ...anEntry('1'), properties }, { getById } as never);
    expect([await read(null), await read('short')]).toEqual([null, 'short']);
    expect(getById).not.toHaveBeenCalled();
    const cut = 'x'.repeat(PREVIEW_LENGTH);
    expect(await read(cut)).toBe('whole');
    getById.mockResolvedValue(undefined);
    expect(await read(cut)).toBe(cut);
  });

  test('stays when deleting fails', async () => {
    const data = resourceHelper.success(resourceHelper.get<LoggingData[]>(), [anEntry('kept')]);
    const store = aStore({ data });
    await expect(_clearLoggingData({ deleteAll: async () => false }, store)).resolves.toBe(false);
    expect(store.getState().data).toBe(data);
  });

  test('is filtered by what is chosen: a field not given stays, one without a value is cleared', () => {
    const store = aStore();
    const [startDate, endDate] = ['2027-03-01T10:00:00.000Z', '2027-03-02T10:00:00.000Z'];
    expect(_getFilteringConditions(store)).toEqual([]);
    _updateLoggingDataFilters(store, {
      dataTypes: ['Service'],
      levelTypes: [],
      startDate,
      endDate,
      text: '/kest',
    });
    expect(_getFilteringConditions(store)).toEqual([
      { column: 'dataType', value: ['Service'], filterType: 'in' },
      { column: 'date', value: [Date.parse(startDate), Date.parse(endDate)], filterType: 'between' },
      { column: 'properties', value: '/kest', filterType: 'like' },
    ]);
    _updateLoggingDataFilters(store, { startDate: undefined, text: '' });
    expect(_getFilteringConditions(store)).toEqual([
      { column: 'dataType', value: ['Service'], filterType: 'in' },
      { column: 'date', value: Date.parse(endDate), filterType: 'lessThanOrEqual' },
    ]);
    expect(store.getState().filterOptions).toEqual(store.getState().filters);
  });

  test.each([
    { written: undefined, sheets: [['file:///docs/logs.json', 'Logging Database', 'application/json']] },
    { written: false as const, sheets: [] },
  ])('is shared as a file once that is written: $written', async ({ written, sheets }) => {
    const write = jest.fn().mockResolvedValue(written);
    const shareFile = jest.fn();
    const repository = { getFilteredAndSorted: async () => [anEntry('1')] };
    await _shareLoggingData(
      repository,
      () => [],
      () => [],
      write,
      () => '/docs',
      { shareFile },
    );
    expect(write).toHaveBeenCalledWith('/docs/logs.json', '[\n  {\n    "id": "1"\n  }\n]', 'utf8');
    expect(shareFile.mock.calls).toEqual(sheets);
  });
});

test.each([
  { stored: undefined, clears: 0, next: '1800000000' },
  { stored: 'yesterday', clears: 0, next: undefined },
  { stored: '1800000000', daysAgo: 7, clears: 0, next: undefined },
  { stored: '1800000000', daysAgo: 8, clears: 1, next: '1800000000' },
  { stored: '1800000000', daysAgo: 8, clears: 1, fails: true, next: undefined },
])(
  'the log is emptied after more than seven days: %j',
  async ({ stored, daysAgo = Number.NaN, clears, fails, next }) => {
    const clear = jest.fn().mockResolvedValue(!fails);
    const storage = { getItem: jest.fn().mockResolvedValue(stored), setItem: jest.fn() };
    await _dbCleanerLoggingData(clear, storage, {
      now: () => 1_800_000_000,
      getDaysInBetween: () => daysAgo,
    });
    expect(clear).toHaveBeenCalledTimes(clears);
    expect(storage.setItem.mock.calls).toEqual(next ? [['start_date', next]] : []);
  },
);
