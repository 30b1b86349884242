import { useMemo, useState } from 'react';
import type { HomeRefresh } from './HomeContext';

/** The pull beyond which the home refreshes. */
export const SCROLL_THRESHOLD = 150;

/** Whoever shows something of the day reads `refresh`, loads it anew and ends the refresh. */
export function useHomeRefresh() {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [pull] = useState(() => createPull(setIsRefreshing));
  const refresh = useMemo<HomeRefresh>(() => ({ isRefreshing, setIsRefreshing }), [isRefreshing]);
  return { refresh, ...pull };
}

export function createPull(setIsRefreshing: HomeRefresh['setIsRefreshing']) {
  let hasRefreshed = false;
  const startRefresh = () => {
    hasRefreshed = true;
    setIsRefreshing(true);
  };
  /** One pull starts one refresh, however soon that ends. */
  const followOffset = (y: number) => {
    if (y >= 0) {
      hasRefreshed = false;
      setIsRefreshing(false);
    } else if (y < -SCROLL_THRESHOLD && !hasRefreshed) {
      startRefresh();
    }
  };
  return { startRefresh, followOffset };
}
