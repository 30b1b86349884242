import { createContext } from 'react';

type LoggingDataContextValue = {
  /** Copies the text and confirms it with a toast. */
  onShowToast: (text?: string) => void;
};

export const LoggingDataContext = createContext<LoggingDataContextValue>({ onShowToast: () => undefined });
