import { atomicAction, defaultErrorInputFilter, handleActionError } from './atomicAction';
import { diContainer, withDependencies } from './container';
import * as serviceKeys from './serviceKeys';

const { ServiceKeys } = serviceKeys;

const bind = diContainer.register as (key: string, factory: () => unknown) => void;
const find = diContainer.get as (key: string, required?: boolean) => unknown;

describe('registry', () => {
  test('runs the newest factory at every lookup and compares keys exactly', () => {
    bind(ServiceKeys.AdaptSchemeForImageUrl, () => ({ of: 'first' }));
    bind(ServiceKeys.AdaptSchemeForImageUrl, () => ({ of: 'second' }));
    expect(find('AdaptSchemeForImageUrl ')).toEqual({ of: 'second' });
    expect(find('AdaptSchemeForImageUrl ')).not.toBe(find('AdaptSchemeForImageUrl '));
    expect(() => find('AdaptSchemeForImageUrl')).toThrow('No instance found for key: AdaptSchemeForImageUrl');
    expect(find('AdaptSchemeForImageUrl', false)).toEqual({});
  });

  test('passes the services first, looked up at each call', () => {
    const wrapped = (withDependencies as unknown as (...args: unknown[]) => (...args: unknown[]) => unknown)(
      (...args: unknown[]) => args,
      ServiceKeys.GetDatabase,
      ServiceKeys.WidgetManager,
    );
    bind(ServiceKeys.GetDatabase, () => 'database');
    bind(ServiceKeys.WidgetManager, () => 'widgets');
    expect(wrapped(1, 2, 3)).toEqual(['database', 'widgets', 1, 2, 3]);
  });

  test('has a key of its own for each service', () => {
    const { ServiceKeys: _all, ...groups } = serviceKeys;
    const keys = Object.values(groups).flatMap((group) => Object.values<string>(group));
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });
});

describe('atomicAction', () => {
  test('gives the result, or reports the failure by name and gives the fallback', async () => {
    const handler = jest.fn();
    const failure = Object.assign(new Error('no'), { errorType: 'NetworkServiceError' });
    const load = atomicAction(
      function load(fail: boolean) {
        if (fail) throw failure;
        return 7;
      },
      'fallback',
      undefined,
      handler,
    );
    expect([load(false), load(true)]).toEqual([7, 'fallback']);
    expect(handler).toHaveBeenCalledWith(failure, 'load', { 0: 'true' }, 'NetworkServiceError');

    const loadLater = atomicAction(async () => Promise.reject(failure), 'later', undefined, handler);
    await expect(loadLater()).resolves.toBe('later');
  });

  test('encodes every argument, also those without a JSON form', () => {
    const circular: Record<string, unknown> = {};
    circular.self = circular;
    expect(defaultErrorInputFilter('a', 1, () => 1, circular)).toEqual({
      0: '"a"',
      1: '1',
      2: undefined,
      3: undefined,
    });
  });

  test('leaves the services out of the report', () => {
    const service = { texts: 'all of them' };
    const handler = jest.fn();
    bind(ServiceKeys.GetDatabase, () => service);
    const find = atomicAction(
      function findHotel(_service: unknown, _city: string) {
        throw new Error('no');
      },
      undefined,
      undefined,
      handler,
    );
    (withDependencies as unknown as (...args: unknown[]) => (...args: unknown[]) => unknown)(
      find,
      ServiceKeys.GetDatabase,
    )('Rome');
    expect(handler.mock.calls[0][2]).toEqual({ 0: undefined, 1: '"Rome"' });
  });

  test('records what is not the transport’s failure', () => {
    const monitoring = { recordError: jest.fn() };
    handleActionError('e', 'search', { 0: '1' }, 'NetworkServiceError', monitoring);
    expect(monitoring.recordError).not.toHaveBeenCalled();
    handleActionError('e', 'search', { 0: '1' }, undefined, monitoring);
    handleActionError('e', '', undefined, undefined, monitoring);
    expect(monitoring.recordError.mock.calls).toEqual([
      ['e', 'search', { 0: '1', actionName: 'search' }],
      ['e', 'handleActionError', {}],
    ]);
  });
});
