import { maskSecrets } from './secrets';

test('hides what identifies or admits the traveller, wherever it stands, and leaves the original alone', () => {
  const request = {
    options: { authenticationToken: 'bearer abc', apiKey: 'k-1', uuid: 'u-1', cancelToken: undefined },
    headers: { AUTHORIZATION: 'abc', 'X-CV-Kest-Token': 'abc', 'x-cv-mpt': 'def', 'Mobile-Key': 'k-1' },
    data: JSON.stringify({ oldPassword: 'old "one"', newPassword: 'new', name: 'Ada' }),
    replies: [{ data: { token: 'ghi', status: 'ok' } }],
  };
  const before = structuredClone(request);

  const masked = maskSecrets(request);

  expect(masked).toEqual({
    options: { authenticationToken: '***', apiKey: '***', uuid: 'u-1', cancelToken: undefined },
    headers: { AUTHORIZATION: '***', 'X-CV-Kest-Token': '***', 'x-cv-mpt': '***', 'Mobile-Key': '***' },
    data: '{"oldPassword":"***","newPassword":"***","name":"Ada"}',
    replies: [{ data: { token: '***', status: 'ok' } }],
  });
  expect(request).toEqual(before);
});

test('gives back the very value that holds no secret', () => {
  const error = new Error('no connection');
  const state = { authToken: null, error, text: '{"passwords' };
  expect(maskSecrets(state)).toBe(state);
});

test('keeps the message of a failure whose request holds a secret, also when the records refer back', () => {
  const failure = Object.assign(new Error('refused'), { config: { headers: { Authorization: 'abc' } } });
  const circular = { failure, self: {} };
  circular.self = circular;
  expect(JSON.parse(JSON.stringify(maskSecrets(circular)))).toEqual({
    failure: { name: 'Error', message: 'refused', config: { headers: { Authorization: '***' } } },
  });
});
