import { useEffect, useEffectEvent } from 'react';
import { userStore } from '../../stores/userStore';

/**
 * For what invites to sign in: calls back as soon as somebody is signed in. That may come when nobody waits for it any
 * more, since Android's sign-in page outlives a look at the app.
 */
export function useSignedIn(onSignedIn: () => void): void {
  const isSignedIn = userStore((state) => state.user.hasData());
  const tell = useEffectEvent(onSignedIn);
  useEffect(() => {
    if (isSignedIn) {
      tell();
    }
  }, [isSignedIn]);
}
