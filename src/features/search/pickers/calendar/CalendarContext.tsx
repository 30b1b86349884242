import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

type CalendarContextValue = {
  /** Set by whoever wants the month of the date being edited on the screen; the month list resets it. */
  shouldScrollToSelectedMonth: boolean;
  setShouldScrollToSelectedMonth: (shouldScroll: boolean) => void;
};

const CalendarContext = createContext<CalendarContextValue>({
  shouldScrollToSelectedMonth: false,
  setShouldScrollToSelectedMonth: () => {},
});

export function CalendarContextProvider({ children }: { children: ReactNode }) {
  const [shouldScrollToSelectedMonth, setShouldScrollToSelectedMonth] = useState(false);
  const value = useMemo(
    () => ({ shouldScrollToSelectedMonth, setShouldScrollToSelectedMonth }),
    [shouldScrollToSelectedMonth],
  );
  return <CalendarContext value={value}>{children}</CalendarContext>;
}

export const useCalendarContext = () => useContext(CalendarContext);
