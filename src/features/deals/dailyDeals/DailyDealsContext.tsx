import { createContext } from 'react';

/** What the carousel shares with its cards: the height of the header that they fill. */
export const DailyDealsContext = createContext<{ height?: number }>({});

export const DailyDealsContextProvider = DailyDealsContext.Provider;
