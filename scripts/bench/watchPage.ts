/** What the page itself notes for the benchmark. */
interface Notes {
  /** When the tabs began to show. */
  tabsSeen: Promise<number>;
  /** After a change has fulfilled the condition and is drawn. */
  whenDrawn(isThere: () => boolean): Promise<number>;
  /** When the last answer to a call with this part in its address had arrived. */
  answeredAt(part: string): number;
  /** From the next press to the first change that is drawn after it. */
  nextPress(): Promise<number>;
  /** From the next press to the frame that fulfils the condition. */
  nextPressUntil(isThere: () => boolean): Promise<number>;
  /** From the next key to the frame that shows its letter in a field. */
  nextLetter(): Promise<number>;
  /** Watches the tasks of the page's script. The answer ends that, and tells how long the longest one took. */
  watchTasks(): () => number;
}

declare global {
  interface Window {
    notes: Notes;
  }
}

/** Runs in the page before the app does. */
export function watchPage(): void {
  /** The frame that is being made now is on the screen when the next task begins: this one, ahead of the app's. */
  const afterFrame = (run: (time: number) => void) =>
    requestAnimationFrame(
      () => void scheduler.postTask(() => run(performance.now()), { priority: 'user-blocking' }),
    );
  // It looks at changes instead of frames: asking for every frame would slow the page.
  const whenDrawn = (isThere: () => boolean) =>
    new Promise<number>((resolve) => {
      const observer = new MutationObserver(() => {
        if (isThere()) {
          observer.disconnect();
          afterFrame(resolve);
        }
      });
      observer.observe(document, { attributes: true, childList: true, subtree: true });
    });

  const answers: { address: string; at: number }[] = [];
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function sendWatched(...body) {
    this.addEventListener('readystatechange', () => {
      if (this.readyState === XMLHttpRequest.DONE) {
        answers.push({ address: this.responseURL, at: performance.now() });
      }
    });
    send.apply(this, body);
  };

  const nextPressUntil = (isThere: () => boolean) =>
    new Promise<number>((resolve) => {
      const onPress = ({ timeStamp }: Event) =>
        void whenDrawn(isThere).then((time) => resolve(time - timeStamp));
      window.addEventListener('pointerdown', onPress, { capture: true, once: true });
    });

  const notes: Notes = {
    whenDrawn,
    // They fade in from here on, which takes its fixed time like the splash screen's pause.
    tabsSeen: whenDrawn(() => document.querySelector('[role="tab"]') !== null),
    answeredAt: (part) => answers.findLast(({ address }) => address.includes(part))?.at ?? Number.NaN,
    nextPress: () => nextPressUntil(() => true),
    nextPressUntil,
    nextLetter: () =>
      new Promise((resolve) => {
        const onKey = ({ timeStamp }: Event) => {
          // A letter changes no element of the page.
          const onInput = () => afterFrame((time) => resolve(time - timeStamp));
          window.addEventListener('input', onInput, { capture: true, once: true });
        };
        window.addEventListener('keydown', onKey, { capture: true, once: true });
      }),
    watchTasks: () => {
      let longest = 0;
      const note = (entries: PerformanceEntryList) => {
        longest = Math.max(longest, ...entries.map(({ duration }) => duration));
      };
      // The browser tells of tasks that take 50 ms or more.
      const tasks = new PerformanceObserver((list) => note(list.getEntries()));
      tasks.observe({ type: 'longtask' });
      return () => {
        note(tasks.takeRecords());
        tasks.disconnect();
        return longest;
      };
    },
  };
  window.notes = notes;
}
