import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const appState = {
  getCurrent(): AppStateStatus {
    return AppState.currentState;
  },
  /** Calls the listener with every new state until the returned function is called. */
  subscribe(listener: (state: AppStateStatus) => void): () => void {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
