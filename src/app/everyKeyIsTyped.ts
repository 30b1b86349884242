import type { TypedServiceKey } from '../core/di/container';
import type { ServiceKeys } from '../core/di/serviceKeys';

// Takes one group after the other.
type KeyOf<Group> = Group extends object ? Group[keyof Group] : never;

/** Nothing binds these two. */
type Unused = 'GetAllLoggingData' | 'GetCountLoggingData';

type Untyped = Exclude<KeyOf<typeof ServiceKeys>, TypedServiceKey | Unused>;

/** Fails to compile, and names them, when keys have no type. */
export const everyKeyIsTyped: [Untyped] extends [never] ? true : Untyped = true;
