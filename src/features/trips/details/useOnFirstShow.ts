import { useEffect, useEffectEvent } from 'react';

/** Reports that something came on the screen: once, whatever changes in it later. */
export function useOnFirstShow(report: () => void): void {
  const onFirstShow = useEffectEvent(report);
  useEffect(() => {
    onFirstShow();
  }, []);
}
