import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { LinkHandler } from './linkHandler';
import type { GetRoutePartsFromUrl, IsUniversalLink } from './linkPaths';
import type { LinkParameters } from './linkPathTypesKeys';
import type { PublishLinkEvent } from './publishLinkEvent';

export const _handleUniversalLink = async (
  getRoutePartsFromUrl: GetRoutePartsFromUrl,
  publishLinkEvent: PublishLinkEvent,
  address: string,
  dispatchParams?: LinkParameters,
): Promise<void> => {
  const { params, linkPathTypeKey } = getRoutePartsFromUrl(address);
  if (linkPathTypeKey) {
    publishLinkEvent(linkPathTypeKey, params ? { ...dispatchParams, ...params } : dispatchParams);
  }
};

/** Addresses of the brand's secure sites that the phone hands to the app. */
export const universalLinksHandler: LinkHandler = {
  shouldHandle: withDependencies(
    (isUniversalLink: IsUniversalLink, address: string) => isUniversalLink(address),
    ServiceKeys.IsUniversalLink,
  ),
  handle: withDependencies(
    _handleUniversalLink,
    ServiceKeys.GetRoutePartsFromUrl,
    ServiceKeys.PublishLinkEvent,
  ),
};
