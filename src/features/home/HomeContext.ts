import { createContext } from 'react';

export type HomeRefresh = {
  /** The traveller has pulled the home down to see newer deals. */
  isRefreshing: boolean;
  setIsRefreshing: (isRefreshing: boolean) => void;
};

/** What the home shares with everything that it shows. */
export const HomeContext = createContext<HomeRefresh | undefined>(undefined);
