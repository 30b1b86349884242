import type { TypedServiceKey } from '../core/di/container';
import type {
  DatabaseServiceKeys,
  LoggingDataServiceKeys,
  ServiceKeys,
} from '../core/di/serviceKeys';

// Takes one group after the other.
type KeyOf<Group> = Group extends object ? Group[keyof Group] : never;

/** Groups whose features aren't finished. Whoever binds the last key of one takes it out. */
type ToCome = KeyOf<
  | typeof DatabaseServiceKeys
  | typeof LoggingDataServiceKeys
>;

type Untyped = Exclude<KeyOf<typeof ServiceKeys>, TypedServiceKey | ToCome>;

/** Fails to compile, and names them, when keys of finished features have no type. */
export const everyKeyIsTyped: [Untyped] extends [never] ? true : Untyped = true;
