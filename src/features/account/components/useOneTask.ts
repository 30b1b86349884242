import { useCallback, useRef, useState } from 'react';

/** Runs one task at a time: a second press is ignored. Tells whether one is running. */
export function useOneTask(): [boolean, (task: () => Promise<void>) => void] {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const run = useCallback((task: () => Promise<void>) => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    setIsBusy(true);
    void task().finally(() => {
      isRunning.current = false;
      setIsBusy(false);
    });
  }, []);
  return [isBusy, run];
}
