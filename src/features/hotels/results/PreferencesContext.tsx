import { createContext, type ReactNode } from 'react';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';

type HotelCardsPreferences = { searchPreferences?: HotelSearchPreferences };

/** The search that the hotel cards of a screen belong to. */
export const PreferencesContext = createContext<HotelCardsPreferences | undefined>(undefined);

export function PreferencesContextProvider({
  value,
  children,
}: {
  value: HotelCardsPreferences;
  children: ReactNode;
}) {
  return <PreferencesContext value={value}>{children}</PreferencesContext>;
}
