import { createContext } from 'react';
import type { View } from 'react-native';

/** Where the fields of a step show their errors. */
export const ErrorPlaces = createContext<Set<View> | undefined>(undefined);
