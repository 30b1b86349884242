import type { RootStackNavigator } from '../../navigation/rootStack';

/** The filters of the flash sales and the offer to be notified of deals. */
export function FlashSalesGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
