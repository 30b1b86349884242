/** The plain-record twin of `Resource`, for stores that keep plain records. */
export type ResourceRecord<T> = { data?: T; isLoading: boolean; error?: unknown };

function hasData(resource: ResourceRecord<unknown>): boolean {
  return resource.data !== undefined;
}

function hasError(resource: ResourceRecord<unknown>): boolean {
  return resource.error !== undefined && resource.error !== null;
}

export const resourceHelper = {
  get: <T>(): ResourceRecord<T> => ({ data: undefined, isLoading: false, error: undefined }),
  load: <T>(resource: ResourceRecord<T>, clear = false): ResourceRecord<T> => ({
    data: clear ? undefined : resource.data,
    isLoading: true,
    error: undefined,
  }),
  partial: <T>(resource: ResourceRecord<T>, data: T): ResourceRecord<T> => ({ ...resource, data }),
  success: <T>(_resource: ResourceRecord<T>, data: T): ResourceRecord<T> => ({
    data,
    isLoading: false,
    error: undefined,
  }),
  failure: <T>(resource: ResourceRecord<T>, error: unknown, clear = false): ResourceRecord<T> => ({
    data: clear ? undefined : resource.data,
    isLoading: false,
    error,
  }),
  isReady: (resource: ResourceRecord<unknown>) =>
    !resource.isLoading && !hasError(resource) && hasData(resource),
  isRefreshing: (resource: ResourceRecord<unknown>) => resource.isLoading && hasData(resource),
  hasData,
  hasError,
};
