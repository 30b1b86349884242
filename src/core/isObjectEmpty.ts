import { atomicAction } from './di/atomicAction';

export const isObjectEmpty = atomicAction(function isObjectEmpty(value: unknown): boolean {
  if (value === undefined || value === null) {
    return true;
  }
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}, false);
