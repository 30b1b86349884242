import { type NativeSearchProductsFactory, nativeSearchProductsFactory } from './nativeSearchProductsFactory';
import type { SearchProductViewModel } from './searchProductViewModel';

/** The product tabs on offer now. */
export function getSearchProducts(
  factory: Pick<NativeSearchProductsFactory, 'make'> = nativeSearchProductsFactory,
): SearchProductViewModel[] {
  return factory.make();
}
