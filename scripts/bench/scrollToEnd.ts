import type { Page } from '@playwright/test';

/** Moves the list by so much in every frame until it ends, and tells what the page was like meanwhile. */
function scroll({ testId, step }: { testId: string; step: number }) {
  const list = document.querySelector(`[data-testid="${testId}"]`);
  const scroller = [list, ...(list?.querySelectorAll('*') ?? [])].find(
    (element) =>
      element &&
      element.scrollHeight > 2 * element.clientHeight &&
      getComputedStyle(element).overflowY === 'auto',
  );
  return new Promise<{ elements: number; longestTask: number }>((resolve) => {
    const endWatching = window.notes.watchTasks();
    let elements = 0;
    const move = () => {
      const before = scroller?.scrollTop;
      scroller?.scrollBy(0, step);
      elements = Math.max(elements, document.querySelectorAll('*').length);
      if (before === scroller?.scrollTop) {
        setTimeout(() => resolve({ elements, longestTask: endWatching() }), 500);
      } else {
        requestAnimationFrame(move);
      }
    };
    move();
  });
}

export const scrollToEnd = (page: Page, testId: string, step: number) =>
  page.evaluate(scroll, { testId, step });
