import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { StorageKeys } from '../../core/networking/storage/storageKeys';

const KEY = StorageKeys.gamesKeys.trumkeloHighestScore;

/** The fewest moves of any game that was won, or 0. Fails when the device can't be read. */
export async function readBestScore(): Promise<number> {
  return Number.parseInt((await keyValueStorage.getItem(KEY)) ?? '', 10) || 0;
}

/** Reads the best score anew: one that couldn't be read at the start mustn't be lost. */
export async function keepBestScore(score: number): Promise<void> {
  const best = await readBestScore();
  if (best === 0 || score < best) {
    await keyValueStorage.setItem(KEY, String(score));
  }
}
