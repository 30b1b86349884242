import { ModalQueue, tellTouch } from './modalQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Shows a page of the system in the queue, and tells what has become of it. */
function showPage(queue: ModalQueue) {
  const page = { isShown: false, close: () => {} };
  void queue.during(
    () =>
      new Promise<void>((resolve) => {
        page.isShown = true;
        page.close = resolve;
      }),
  );
  return page;
}

test('a page of the system lies over an open sheet, and the next sheet waits for both', async () => {
  const queue = new ModalQueue();
  const sheet = queue.enter(() => {});
  const page = showPage(queue);
  await jest.advanceTimersByTimeAsync(0);
  expect(page.isShown).toBe(true);

  const openNext = jest.fn();
  queue.enter(openNext);
  queue.leave(sheet);
  await jest.advanceTimersByTimeAsync(5000);
  expect(openNext).not.toHaveBeenCalled();
  page.close();
  await jest.advanceTimersByTimeAsync(5000);
  expect(openNext).toHaveBeenCalled();
});

test('a page waits for a sheet that closes, which would take it along', async () => {
  const queue = new ModalQueue();
  const sheet = queue.enter(() => {});
  const page = showPage(queue);
  sheet.isClosing = true;
  await jest.advanceTimersByTimeAsync(5000);
  expect(page.isShown).toBe(false);
  queue.leave(sheet);
  await jest.advanceTimersByTimeAsync(5000);
  expect(page.isShown).toBe(true);

  page.close();
  await jest.advanceTimersByTimeAsync(5000);
});

test('a sheet below a page of the system has to stay until the page is gone', async () => {
  const innerSheets = new ModalQueue();
  const page = showPage(new ModalQueue());
  await jest.advanceTimersByTimeAsync(0);
  expect(innerSheets.isBusy()).toBe(true);
  page.close();
  await jest.advanceTimersByTimeAsync(5000);
  expect(innerSheets.isBusy()).toBe(false);
});

test('a page that goes without a word is over once the traveller touches the app', async () => {
  const queue = new ModalQueue();
  showPage(queue);
  await jest.advanceTimersByTimeAsync(0);
  const openNext = jest.fn();
  queue.enter(openNext);
  // The second tap of a double tap.
  tellTouch();
  await jest.advanceTimersByTimeAsync(5000);
  expect(openNext).not.toHaveBeenCalled();
  tellTouch();
  expect(queue.isBusy()).toBe(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(openNext).toHaveBeenCalled();
});
