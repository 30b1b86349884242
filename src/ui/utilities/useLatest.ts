import { type RefObject, useEffect, useRef } from 'react';

/** For a function that stays the same, so that nothing that gets it is drawn anew, and still knows the newest value. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
