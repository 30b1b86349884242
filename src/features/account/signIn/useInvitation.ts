import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSignedIn } from '../../../core/user/signIn/useSignedIn';
import { navigationService } from '../../../navigation/navigationService';

type Accept = (signIn: () => Promise<boolean>) => Promise<void>;

/**
 * For a screen that invites to sign in, or up: it closes when `signIn` answers true. Tells whether that is going on; a
 * loader stands in the screen's place until then, since nobody who has just signed in is invited again.
 */
export function useInvitation(): [isSigningIn: boolean, accept: Accept] {
  const navigation = useNavigation();
  const [isSigningIn, setSigningIn] = useState(false);
  const close = () => {
    // In the browser the traveller may have closed this screen while the provider's page was open.
    const isThere = navigation.isFocused();
    if (isThere) {
      navigationService.pop();
    }
    return isThere;
  };
  useSignedIn(() => !isSigningIn && close());
  const accept: Accept = async (signIn) => {
    setSigningIn(true);
    const isClosed = (await signIn()) && close();
    setSigningIn(isClosed);
  };
  return [isSigningIn, accept];
}
