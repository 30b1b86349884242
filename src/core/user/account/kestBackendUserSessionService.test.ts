import { networkingClientOptionsBuilder } from '../../networking/client/networkingClientOptionsBuilder';
import { KestBackendUserSessionService } from './kestBackendUserSessionService';

test.each([
  ['an answer of the back end', { data: {} }, true],
  ['a refusal under a status of success', { data: { errors: ['REFUSED'] } }, false],
  ['the login page of a Wi-Fi', '<!doctype html><title>Welcome on board</title>', false],
])('%s tells whether the account is deleted', async (_, reply, isDeleted) => {
  const client = { get: jest.fn(), delete: jest.fn().mockResolvedValue(reply) };
  const service = new KestBackendUserSessionService(client, networkingClientOptionsBuilder, {
    get: async () => 'token',
  });
  expect(await service.deleteAccount().catch(() => false)).toBe(isDeleted);
});
