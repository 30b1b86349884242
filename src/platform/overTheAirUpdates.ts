import type { ComponentType } from 'react';

/**
 * Lets a phone fetch newer script code without a new version from the store. No update service is set up: one takes
 * its place in `overTheAirUpdates.native.ts`. A browser gets the newest code anyway.
 */
export function withOverTheAirUpdates<P extends object>(root: ComponentType<P>): ComponentType<P> {
  return root;
}
