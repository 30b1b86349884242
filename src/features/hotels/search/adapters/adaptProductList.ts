import { adaptReadable } from '../../../../core/adaptReadable';

/** Nothing without a list. Fails when not one of its products can be read: that isn't "nothing found". */
export function adaptProductList<Reply, Product>(
  products: unknown,
  adapt: (product: Reply) => Product,
  name: string,
): Product[] | undefined {
  if (!Array.isArray(products)) {
    return undefined;
  }
  const adapted = adaptReadable<Reply, Product>(products, adapt, name);
  if (products.length > 0 && adapted.length === 0) {
    throw new Error('No product of the reply can be read');
  }
  return adapted;
}
