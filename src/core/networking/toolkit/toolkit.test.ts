import { pollWithFixedDelay } from './pollWithFixedDelay';
import { retryWithCustomDelay, retryWithFixedDelay } from './retry';

test('a task is run again after a failure or a refused reply, as often as allowed', async () => {
  const task = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(new Response('', { status: 503 }))
    .mockResolvedValueOnce('done');
  await expect(retryWithCustomDelay({ task, delays: [1, 1] })).resolves.toBe('done');

  const failing = jest.fn().mockRejectedValue(new Error('offline'));
  await expect(retryWithFixedDelay({ task: failing, maxRetries: 2, retryDelay: 1 })).rejects.toThrow(
    'offline',
  );
  expect(failing).toHaveBeenCalledTimes(3);

  const refused = jest.fn<Promise<Response>, []>().mockResolvedValue(new Response('', { status: 404 }));
  const reply = await retryWithFixedDelay({ task: refused, retryDelay: 1, excludedStatusCodes: [404] });
  expect(reply.status).toBe(404);
  expect(refused).toHaveBeenCalledTimes(1);
});

test('polling ends with the awaited result, the last allowed run or a failure', async () => {
  const polled: number[] = [];
  let count = 0;
  const poll = (stopAt: number, maxPolls?: number) =>
    pollWithFixedDelay({
      task: async () => {
        count += 1;
        return count;
      },
      delay: 1,
      maxPolls,
      handlePolled: (result) => polled.push(result),
      stopPolling: (result) => result === stopAt,
    });
  await poll(2);
  await poll(99, 1);
  expect(polled).toEqual([1, 2, 3]);
});
