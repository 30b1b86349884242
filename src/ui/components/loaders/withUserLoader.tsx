import type { ComponentType } from 'react';
import { userStore } from '../../../core/stores/userStore';
import { FullScreenLoader } from './FullScreenLoader';

/** While a sign-in is going on the screen waits behind a loader. */
export function withUserLoader<P extends object>(Screen: ComponentType<P>): ComponentType<P> {
  return function ScreenWithUserLoader(properties: P) {
    const isLoading = userStore((state) => state.user.isLoading);
    return isLoading ? <FullScreenLoader /> : <Screen {...properties} />;
  };
}
