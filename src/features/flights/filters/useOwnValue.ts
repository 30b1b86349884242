import { useState } from 'react';

/** A value that a thumb moves, until another one is given. */
export function useOwnValue(given: number): [number, (value: number) => void] {
  const [own, setOwn] = useState({ given, value: given });
  if (own.given !== given) {
    setOwn({ given, value: given });
  }
  return [own.given === given ? own.value : given, (value) => setOwn({ given, value })];
}
