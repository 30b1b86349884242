import { type ReactNode, useDeferredValue } from 'react';

/**
 * Shows a change of its children after whatever else changes with it. So the buttons around a list don't hold up its new
 * cards.
 */
export function Later({ children }: { children: ReactNode }) {
  return useDeferredValue(children);
}
