import { atomicAction } from '../../core/di/atomicAction';
import { isAttributionUrl, performAppAttribution } from './attributionLinks';
import { dispatchLink } from './dispatchLink';
import type { LinkParameters } from './linkPathTypesKeys';

export const _handleExternalLink = async function handleExternalLink(
  address: string,
  params?: LinkParameters,
): Promise<void> {
  if (isAttributionUrl(address)) {
    // Where it leads comes back through the attribution service's own listener.
    performAppAttribution(address);
    return;
  }
  await dispatchLink(address, params);
};

/** For links from outside the app. */
export const handleExternalLink = atomicAction(_handleExternalLink);
