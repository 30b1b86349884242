import { sessions } from '../../../../core/user/session/signOut';
import { CheckoutContactInfo } from '../../cart/checkoutContactInfo';

let typed = new CheckoutContactInfo();
let isSameSession = sessions.join();

/**
 * What somebody without an account types into the contact step, for the next flight's cart, too. Forms edit it in
 * place. Whoever signs in has details of their own; after their sign-out it is empty.
 */
export function getTypedContactInfo(): CheckoutContactInfo {
  if (!isSameSession()) {
    typed = new CheckoutContactInfo();
    isSameSession = sessions.join();
  }
  return typed;
}
