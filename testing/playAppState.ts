import { type AppStateStatus, appState } from '../src/platform/appState';

/** Lets a test leave the app and come back. Call it before anything listens; it gives what changes the state. */
export function playAppState(): (...states: AppStateStatus[]) => void {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  return (...states) => {
    for (const state of states) {
      for (const tell of [...listeners]) {
        tell(state);
      }
    }
  };
}
