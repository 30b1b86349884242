import { isRecord } from '../isRecord';
import { diContainer, isService } from './container';
import { ServiceKeys } from './serviceKeys';

export const AtomicActionError = {
  /** Put by the HTTP client on every failure it reports: the transport's failures are no faults of an action. */
  NetworkServiceError: 'NetworkServiceError',
} as const;

type FilteredInputs = Record<string, string | undefined>;
type ErrorHandler = (
  error: unknown,
  actionName: string,
  filteredInputs: FilteredInputs,
  errorType?: unknown,
) => void;

/** What a caller gets of an action that may fail: its result, or the fallback. */
type Guarded<R, F> = R extends Promise<infer V> ? Promise<V | F> : R | F;

function encode(value: unknown): string | undefined {
  if (isService(value)) {
    return undefined;
  }
  try {
    return JSON.stringify(value);
  } catch {
    // Services can refer to themselves; a report without this argument is better than none.
    return undefined;
  }
}

export function defaultErrorInputFilter(...args: unknown[]): FilteredInputs {
  return Object.fromEntries(args.map((arg, position) => [String(position), encode(arg)]));
}

type ErrorRecorder = {
  recordError(error: unknown, name: string, attributes?: Record<string, unknown>): unknown;
};

export function handleActionError(
  error: unknown,
  actionName: string,
  filteredInputs: FilteredInputs = {},
  errorType?: unknown,
  errorMonitoring: ErrorRecorder = diContainer.get(ServiceKeys.ErrorMonitoring),
): void {
  if (errorType === AtomicActionError.NetworkServiceError) {
    return;
  }
  errorMonitoring.recordError(error, actionName || 'handleActionError', {
    ...filteredInputs,
    ...(actionName ? { actionName } : {}),
  });
}

function isPending(result: unknown): result is Promise<unknown> {
  return isRecord(result) && typeof result.then === 'function';
}

/**
 * Makes a failing action harmless to its caller: the failure is reported under the action's own name
 * and the caller gets the fallback value.
 */
export function atomicAction<A extends unknown[], R, F = undefined>(
  action: (...args: A) => R,
  fallback?: F,
  inputFilter: (...args: A) => FilteredInputs = defaultErrorInputFilter,
  errorHandler: ErrorHandler = handleActionError,
): (...args: A) => Guarded<R, F> {
  const onFailure = (error: unknown, args: A) => {
    errorHandler(error, action.name, inputFilter(...args), isRecord(error) ? error.errorType : undefined);
    return fallback;
  };
  const guarded = (...args: A): unknown => {
    try {
      const result = action(...args);
      return isPending(result) ? result.then(undefined, (error: unknown) => onFailure(error, args)) : result;
    } catch (error) {
      return onFailure(error, args);
    }
  };
  return guarded as (...args: A) => Guarded<R, F>;
}
