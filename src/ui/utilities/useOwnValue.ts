import { useState } from 'react';

/** A value that can be changed here, until another one is given. */
export function useOwnValue<T>(given: T): [T, (value: T) => void] {
  const [own, setOwn] = useState({ given, value: given });
  if (own.given !== given) {
    setOwn({ given, value: given });
  }
  return [own.given === given ? own.value : given, (value) => setOwn({ given, value })];
}
