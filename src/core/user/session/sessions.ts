import { RunCounter } from '../../runCounter';

/** A run lasts until the next sign-out or sign-in: what began before it must bring nobody back. */
export const sessions = new RunCounter();
