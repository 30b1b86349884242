import type { RootStackNavigator } from '../../navigation/rootStack';

/** The filters of the flash sales and the offer to be notified of deals have no screens yet. */
export function FlashSalesGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
