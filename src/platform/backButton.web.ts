import type { BackTarget } from './backButton';

let target: BackTarget | undefined;
let isStepDownOurs = false;

/** One entry above the page's own stands for everything that can be gone back from. */
const isInsideApp = () => window.history.state?.isInsideApp === true;

function update(): void {
  // The browser takes a step after a while; a second one would leave the page.
  if (isStepDownOurs) {
    return;
  }
  const canGoBack = target?.canGoBack() ?? false;
  if (canGoBack && !isInsideApp()) {
    window.history.pushState({ isInsideApp: true }, '');
  } else if (!canGoBack && isInsideApp()) {
    isStepDownOurs = true;
    window.history.back();
  }
}

function onHistoryChange(): void {
  if (isStepDownOurs) {
    isStepDownOurs = false;
    update();
    return;
  }
  // A new fragment is an entry too, and so is the one that the forward button leads to.
  if (!window.location.hash && !isInsideApp()) {
    const note = document.querySelector<HTMLDialogElement>('dialog[open]');
    if (note) {
      note.close();
    } else if (document.querySelector('[role="dialog"][aria-modal="true"]')) {
      document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    } else {
      target?.goBack();
    }
  }
  // What didn't close needs the entry again.
  setTimeout(update);
}

/** Makes the browser's back button close the screen, or the sheet, that lies on top. */
export const backButton = {
  connect(newTarget: BackTarget): void {
    if (!target) {
      window.addEventListener('popstate', onHistoryChange);
    }
    target = newTarget;
    update();
  },
  /** After every change of what is open. */
  update,
};
