import type { ServiceKey } from './serviceKeys';

/**
 * The types of the services by their keys. Every registration file adds the keys that it binds:
 * `declare module '.../core/di/container' { interface ServiceRegistry { [ServiceKeys.X]: X } }`.
 */
export interface ServiceRegistry {}

export type TypedServiceKey = keyof ServiceRegistry;

const factories = new Map<string, () => unknown>();

function register<K extends TypedServiceKey>(key: K, factory: () => ServiceRegistry[K]): void {
  factories.set(key, factory);
}

function get<K extends TypedServiceKey>(key: K): ServiceRegistry[K];
function get<K extends TypedServiceKey>(key: K, required: false): ServiceRegistry[K] | Record<string, never>;
function get(key: ServiceKey, required = true): unknown {
  const factory = factories.get(key);
  if (factory) {
    return factory();
  }
  if (required) {
    throw new Error(`No instance found for key: ${key}`);
  }
  return {};
}

/** The process-wide registry of services. A factory runs at every lookup; nothing is cached here. */
export const diContainer = { register, get };

type Service<K extends TypedServiceKey> = ServiceRegistry[K];
type Key = TypedServiceKey;

/**
 * Declares the collaborators of a function once. They are looked up at every call and come first,
 * in the order of their keys; the caller's own arguments follow.
 */
export function withDependencies<A extends unknown[], R>(fn: (...args: A) => R): (...args: A) => R;
export function withDependencies<A extends unknown[], R, K1 extends Key>(
  fn: (d1: Service<K1>, ...args: A) => R,
  k1: K1,
): (...args: A) => R;
export function withDependencies<A extends unknown[], R, K1 extends Key, K2 extends Key>(
  fn: (d1: Service<K1>, d2: Service<K2>, ...args: A) => R,
  k1: K1,
  k2: K2,
): (...args: A) => R;
export function withDependencies<A extends unknown[], R, K1 extends Key, K2 extends Key, K3 extends Key>(
  fn: (d1: Service<K1>, d2: Service<K2>, d3: Service<K3>, ...args: A) => R,
  k1: K1,
  k2: K2,
  k3: K3,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
>(
  fn: (d1: Service<K1>, d2: Service<K2>, d3: Service<K3>, d4: Service<K4>, ...args: A) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
>(
  fn: (d1: Service<K1>, d2: Service<K2>, d3: Service<K3>, d4: Service<K4>, d5: Service<K5>, ...args: A) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
  K12 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    d12: Service<K12>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
  k12: K12,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
  K12 extends Key,
  K13 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    d12: Service<K12>,
    d13: Service<K13>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
  k12: K12,
  k13: K13,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
  K12 extends Key,
  K13 extends Key,
  K14 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    d12: Service<K12>,
    d13: Service<K13>,
    d14: Service<K14>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
  k12: K12,
  k13: K13,
  k14: K14,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
  K12 extends Key,
  K13 extends Key,
  K14 extends Key,
  K15 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    d12: Service<K12>,
    d13: Service<K13>,
    d14: Service<K14>,
    d15: Service<K15>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
  k12: K12,
  k13: K13,
  k14: K14,
  k15: K15,
): (...args: A) => R;
export function withDependencies<
  A extends unknown[],
  R,
  K1 extends Key,
  K2 extends Key,
  K3 extends Key,
  K4 extends Key,
  K5 extends Key,
  K6 extends Key,
  K7 extends Key,
  K8 extends Key,
  K9 extends Key,
  K10 extends Key,
  K11 extends Key,
  K12 extends Key,
  K13 extends Key,
  K14 extends Key,
  K15 extends Key,
  K16 extends Key,
>(
  fn: (
    d1: Service<K1>,
    d2: Service<K2>,
    d3: Service<K3>,
    d4: Service<K4>,
    d5: Service<K5>,
    d6: Service<K6>,
    d7: Service<K7>,
    d8: Service<K8>,
    d9: Service<K9>,
    d10: Service<K10>,
    d11: Service<K11>,
    d12: Service<K12>,
    d13: Service<K13>,
    d14: Service<K14>,
    d15: Service<K15>,
    d16: Service<K16>,
    ...args: A
  ) => R,
  k1: K1,
  k2: K2,
  k3: K3,
  k4: K4,
  k5: K5,
  k6: K6,
  k7: K7,
  k8: K8,
  k9: K9,
  k10: K10,
  k11: K11,
  k12: K12,
  k13: K13,
  k14: K14,
  k15: K15,
  k16: K16,
): (...args: A) => R;
export function withDependencies(fn: (...args: unknown[]) => unknown, ...keys: Key[]) {
  return (...args: unknown[]) => {
    const services = keys.map((key) => get(key));
    return fn(...services, ...args);
  };
}
