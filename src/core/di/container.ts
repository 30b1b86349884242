import type { ServiceKey } from './serviceKeys';

/**
 * The types of the services by their keys. Every registration file names its services once, and adds their types:
 * `declare module '.../core/di/container' { interface ServiceRegistry extends Bound<typeof services> {} }`.
 */
export interface ServiceRegistry {}

/** What a record of factories gives. */
export type Bound<T> = { [K in keyof T]: T[K] extends () => infer S ? S : never };

export type TypedServiceKey = keyof ServiceRegistry;

const factories = new Map<string, () => unknown>();
const services = new WeakSet<object>();

/** Whether the registry has handed this out. Reports leave services out: one can hold all the app's texts. */
export const isService = (value: unknown): boolean => services.has(value as object);

function register<K extends TypedServiceKey>(key: K, factory: () => ServiceRegistry[K]): void {
  factories.set(key, factory);
}

function registerAll(bindings: Partial<Record<ServiceKey, () => unknown>>): void {
  for (const [key, factory] of Object.entries(bindings)) {
    factories.set(key, factory);
  }
}

function get<K extends TypedServiceKey>(key: K): ServiceRegistry[K];
function get<K extends TypedServiceKey>(key: K, required: false): ServiceRegistry[K] | Record<string, never>;
function get(key: ServiceKey, required = true): unknown {
  const factory = factories.get(key);
  if (factory) {
    const service = factory();
    if (typeof service === 'function' || (typeof service === 'object' && service !== null)) {
      services.add(service);
    }
    return service;
  }
  if (required) {
    throw new Error(`No instance found for key: ${key}`);
  }
  return {};
}

/** The process-wide registry of services. A factory runs at every lookup; nothing is cached here. */
export const diContainer = { register, registerAll, get };

type Services<K extends TypedServiceKey[]> = { [I in keyof K]: ServiceRegistry[K[I]] };

/** A function that begins with the services of the keys. */
type Dependent<K extends TypedServiceKey[]> = (...args: [...Services<K>, ...never[]]) => unknown;

/** What the callers of such a function give themselves. */
type OwnArguments<F, K extends TypedServiceKey[]> = F extends (
  ...args: [...Services<K>, ...infer A]
) => unknown
  ? A
  : never;

/**
 * Declares the collaborators of a function once. They are looked up at every call and come first,
 * in the order of their keys; the caller's own arguments follow.
 */
export function withDependencies<K extends TypedServiceKey[], F extends Dependent<K>>(
  fn: F,
  ...keys: K
): (...args: OwnArguments<F, K>) => ReturnType<F>;
export function withDependencies(fn: (...args: unknown[]) => unknown, ...keys: TypedServiceKey[]) {
  return (...args: unknown[]) => {
    const collaborators = keys.map((key) => get(key));
    return fn(...collaborators, ...args);
  };
}
