import { useEffect, useEffectEvent, useRef } from 'react';
import { getDayByKey } from './getDayByKey';
import type { ArrowKeysOptions } from './useArrowKeys';

/**
 * Makes the list one stop of the Tab key. The arrow keys lead to the next day and week, Home and End to the ends of
 * the week, Page up and down to the next month.
 */
export function useArrowKeys({ list, startDay, firstDay, lastDay, scrollToMonthOf }: ArrowKeysOptions): void {
  // A day whose month isn't drawn yet gets the focus as soon as it is.
  const awaitedDay = useRef<string | null>(null);

  const focusAwaitedDay = () => {
    const day = awaitedDay.current && document.getElementById(awaitedDay.current);
    if (day) {
      awaitedDay.current = null;
      day.focus();
    }
    return Boolean(day);
  };
  const focusDay = useEffectEvent((day: string) => {
    awaitedDay.current = day < firstDay ? firstDay : day > lastDay ? lastDay : day;
    if (!focusAwaitedDay()) {
      scrollToMonthOf(awaitedDay.current);
    }
  });
  const focusStartDay = useEffectEvent(() => focusDay(startDay));

  useEffect(() => {
    focusAwaitedDay();
  });

  useEffect(() => {
    const element: unknown = list.current;
    if (!(element instanceof HTMLElement)) {
      return undefined;
    }
    const listeners = new AbortController();
    const { signal } = listeners;
    element.tabIndex = 0;

    const onFocusIn = ({ target }: FocusEvent) => {
      if (target !== element) {
        // Shift and Tab would otherwise lead from a day back to the list around it.
        element.tabIndex = -1;
        setTabIndex(target, 0);
      } else if (element.matches(':focus-visible')) {
        focusStartDay();
      }
    };
    const onFocusOut = ({ target, relatedTarget }: FocusEvent) => {
      if (target !== element) {
        setTabIndex(target, -1);
      }
      if (!(relatedTarget instanceof Node && element.contains(relatedTarget))) {
        element.tabIndex = 0;
      }
    };
    const onKeyDown = (event: KeyboardEvent) => {
      const { target, key } = event;
      const day = target instanceof HTMLElement && target !== element && getDayByKey(key, target.id);
      if (day) {
        event.preventDefault();
        focusDay(day);
      }
    };
    element.addEventListener('focusin', onFocusIn, { signal });
    element.addEventListener('focusout', onFocusOut, { signal });
    element.addEventListener('keydown', onKeyDown, { signal });
    return () => listeners.abort();
  }, [list]);
}

/** Only the day in focus can be reached by the Tab key. */
function setTabIndex(day: EventTarget | null, tabIndex: number): void {
  if (day instanceof HTMLElement) {
    day.tabIndex = tabIndex;
  }
}
