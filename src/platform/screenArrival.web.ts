import { appIdentity } from './appIdentity';

const COVERED = '[aria-hidden="true"], [inert]';
const LOOK_EVERY_MS = 250;
/** Enough for a screen whose code or content is still on its way. */
const PATIENCE_MS = 15_000;
/** A screen without a heading begins with its first button. */
const HEADING_TIME_MS = 1500;

/** Where each screen had the focus when another one came. */
const leftAt = new Map<string, WeakRef<Element>>();
let current: string | undefined;
let timer: ReturnType<typeof setInterval>;

// Whoever goes on by themselves isn't led any more.
for (const action of ['keydown', 'pointerdown']) {
  window.addEventListener(action, () => clearInterval(timer), true);
}

/**
 * Leads the focus to the heading of a screen that opens, and back to where it was on one that is returned to: the
 * element that was pressed is gone, and screen readers would fall silent. A screen that takes the focus itself keeps it.
 */
export function followScreen(screen: string | undefined, isOverTabs: boolean): void {
  if (!screen || screen === current) {
    return;
  }
  const previous = current;
  current = screen;
  if (!previous) {
    // The page itself has just opened, and is read from its top.
    return;
  }
  if (document.activeElement) {
    leftAt.set(previous, new WeakRef(document.activeElement));
  }
  const start = Date.now();
  let beginning: Element | undefined;
  clearInterval(timer);
  timer = setInterval(() => {
    const time = Date.now() - start;
    // Web pages bring their own title, and leave that of their screen empty.
    const heading = findFirst('h1:not(:empty)') ?? findFirst('h2');
    if (heading && isOverTabs && document.title === appIdentity.name) {
      document.title = heading.textContent;
    }
    const isAtBeginning = beginning !== undefined && document.activeElement === beginning;
    // Placeholders take the heading along that has the focus.
    const hasMovedOn = beginning?.isConnected ? !isAtBeginning : hasFocus();
    if (hasMovedOn || time > PATIENCE_MS) {
      clearInterval(timer);
    } else if (!isAtBeginning && !focus(leftAt.get(screen)?.deref())) {
      const first = heading ?? (time > HEADING_TIME_MS ? findFirst(':is(button, a)') : undefined);
      beginning = focus(first) ? first : undefined;
    }
  }, LOOK_EVERY_MS);
}

const isReachable = (element: Element) => element.getClientRects().length > 0 && !element.closest(COVERED);

const hasFocus = () =>
  document.activeElement !== null &&
  document.activeElement !== document.body &&
  isReachable(document.activeElement);

const findFirst = (tag: string) => [...document.querySelectorAll(`#root ${tag}`)].find(isReachable);

function focus(element: Element | undefined): boolean {
  if (!(element instanceof HTMLElement) || element === document.body || !isReachable(element)) {
    return false;
  }
  if (/^H\d$/.test(element.tagName)) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}
