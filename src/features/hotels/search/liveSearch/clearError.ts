import type { Resource } from '../../../../core/resource';

type ResultsStore<T> = {
  getState(): { productsResource: Resource<T> };
  setState(state: { productsResource: Resource<T> }): void;
};

/** Keeps what a list holds. */
export function clearError<T>(store: ResultsStore<T>): void {
  const { productsResource } = store.getState();
  if (productsResource.hasError()) {
    store.setState({ productsResource: productsResource.failure(null) });
  }
}
