import { createStore, forgetAtSignOut } from '../../../../core/stores/createStore';
import { CheckoutContactInfo } from '../../cart/checkoutContactInfo';

const typed = forgetAtSignOut(
  createStore<{ contactInfo: CheckoutContactInfo | undefined }>({ contactInfo: undefined }),
);

/**
 * What somebody without an account types into the contact step, for the next flight's cart, too. Forms edit it in
 * place. Whoever signs in has details of their own; after their sign-out it is empty.
 */
export function getTypedContactInfo(): CheckoutContactInfo {
  const { contactInfo = new CheckoutContactInfo() } = typed.getState();
  typed.setState({ contactInfo });
  return contactInfo;
}
