import { askFor } from './askFor';
import { NetworkingClientErrorCodes } from './networking/client/networkingClientErrorCodes';
import { RunCounter } from './runCounter';
import { createStore } from './stores/createStore';

const { RequestCanceled } = NetworkingClientErrorCodes;

describe('askFor', () => {
  const ask = async (request: () => Promise<string>, isOvertaken = false) => {
    const runs = new RunCounter();
    const store = createStore<{ error?: unknown }>({});
    const asked = askFor(store, runs.begin(), request, (error) => ({ error }));
    if (isOvertaken) {
      runs.begin();
    }
    return { answer: await asked, ...store.getState() };
  };

  test.each([
    ['an answer', async () => 'yes', false, { answer: 'yes' }],
    ['a late answer', async () => 'yes', true, { answer: undefined }],
    ['a failure', async () => Promise.reject(404), false, { answer: undefined, error: 404 }],
    ['a late failure', async () => Promise.reject(404), true, { answer: undefined }],
    ['a cancelled request', async () => Promise.reject(RequestCanceled), false, { answer: undefined }],
    [
      'a cancelled request’s record',
      async () => Promise.reject({ status: RequestCanceled }),
      false,
      { answer: undefined },
    ],
  ])('%s', async (_, request, isOvertaken, outcome) => {
    await expect(ask(request, isOvertaken)).resolves.toEqual(outcome);
  });
});
