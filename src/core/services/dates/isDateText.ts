import { dateToUnixConverter } from './dateServices';

/** For data from outside: tells a text that names a day, with or without its time. */
export const isDateText = (value: unknown): value is string =>
  typeof value === 'string' && Number.isFinite(dateToUnixConverter.convertFromFullDate(value));
