import { createServerFetchForRequest } from './createServerFetchForRequest';
import { configureHttpClient, fetch } from './httpToolkit';

const fetchMock = jest.spyOn(globalThis, 'fetch');

beforeEach(() => fetchMock.mockReset());

test('the fetch client traces its requests, reads replies and tells what went wrong', async () => {
  const client = configureHttpClient({ tracing: { appName: 'a', methodName: 'm', hostId: 'h' } });
  fetchMock.mockResolvedValueOnce(new Response('{"a":1}'));
  await expect(client.post('https://a.b.example/c', { body: '{}' })).resolves.toEqual({ a: 1 });
  expect(fetchMock).toHaveBeenCalledWith('https://a.b.example/c', {
    method: 'POST',
    body: '{}',
    headers: expect.objectContaining({ 'Content-Type': 'application/json', 'x-vt-tracing-appname': 'a' }),
  });

  fetchMock.mockResolvedValueOnce(
    new Response('{"message":"taken"}', { status: 409, statusText: 'Conflict' }),
  );
  await expect(client.get('https://a.b.example/c')).rejects.toEqual({
    name: 'Conflict',
    code: 409,
    message: 'taken',
    errorText: 'Conflict',
  });
});

test('a request can continue a trace', async () => {
  fetchMock.mockResolvedValueOnce(new Response('ok'));
  const tracing = { appName: 'a', methodName: 'm', hostId: 'h', traceId: 't-1' };
  await fetch('https://a.b.example/c', { tracing, headers: { 'x-vt-tracing-hostid': 'own' } });
  const sent = new Headers(fetchMock.mock.calls[0][1]?.headers);
  expect(sent.get('x-vt-tracing-traceid')).toBe('t-1');
  expect(sent.get('x-vt-tracing-hostid')).toBe('own');
});

test('a server passes trace, session and cookies on', async () => {
  fetchMock.mockResolvedValue(new Response('ok'));
  const setHeader = jest.fn();
  const headers = { 'x-vt-tracing-traceid': 't-1', 'x-cv-multipurpose-token': 'mpt', cookie: 'a=b' };
  await createServerFetchForRequest(
    { headers },
    { setHeader },
    { sendCookies: false },
  )('https://a.b.example');
  const sent = new Headers(fetchMock.mock.calls[0][1]?.headers);
  expect(Object.fromEntries(sent)).toEqual({
    'x-vt-tracing-traceid': 't-1',
    'x-cv-multipurpose-token': 'mpt',
  });
  expect(setHeader.mock.calls).toEqual([['x-vt-tracing-traceid', 't-1']]);
});
