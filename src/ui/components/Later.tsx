import { type ReactNode, useDeferredValue } from 'react';

type LaterProps = {
  /** Shows them at once after all: buttons that must not be pressed any more. */
  isUrgent?: boolean;
  children: ReactNode;
};

/**
 * Shows a change of its children after whatever else changes with it. So the buttons around a list don't hold up its new
 * cards.
 */
export function Later({ isUrgent = false, children }: LaterProps) {
  const earlier = useDeferredValue(children);
  return isUrgent ? children : earlier;
}
