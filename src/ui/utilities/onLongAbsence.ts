import { appState } from '../../platform/appState';

const LONG_ABSENCE_MS = 30 * 60 * 1000;

/** Calls back whenever the app comes to the front after half an hour or more, until the returned function is called. */
export function onLongAbsence(callback: () => void): () => void {
  let leftAt: number | undefined;
  return appState.subscribe((state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const isLong = leftAt !== undefined && Date.now() - leftAt >= LONG_ABSENCE_MS;
    leftAt = undefined;
    if (isLong) {
      callback();
    }
  });
}
