import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { readAddress } from '../../core/readAddress';
import type { IsAttributionUrl } from './attributionLinks';
import { DeepLinkError, type LinkHandler } from './linkHandler';
import type { GetLinkPathTypeKey, IsEnabledLinkPath } from './linkPaths';
import { type LinkParameters, LinkPathTypesKeys } from './linkPathTypesKeys';
import type { PublishLinkEvent } from './publishLinkEvent';
import { decodeQueryString, parseUri } from './uri';

/** A whole query travels in one sub-parameter. */
function readQuery(parameter: unknown): LinkParameters {
  return typeof parameter === 'string' ? parseUri(decodeQueryString(parameter)).query : {};
}

export const adaptHotelResultParams = (params?: LinkParameters) => readQuery(params?.deep_link_sub1);
/** The second query holds what the first had no room for. */
export const adaptFlightResultParams = (params?: LinkParameters) => ({
  ...readQuery(params?.deep_link_sub1),
  ...readQuery(params?.deep_link_sub2),
});

const appsFlyerDeeplinkParametersAdapters: Readonly<
  Record<string, ((params?: LinkParameters) => LinkParameters) | undefined>
> = {
  [LinkPathTypesKeys.FlightResults]: adaptFlightResultParams,
  [LinkPathTypesKeys.Hotel]: adaptHotelResultParams,
};

/** "flights/results" of "flights/results?x=1"; of a whole address the path with its leading slash. */
function getLinkPath(link: string): string {
  return readAddress(link)?.pathname ?? link.replace(/[?#].*$/s, '');
}

export const _shouldHandle = (
  isAttributionUrl: IsAttributionUrl,
  isEnabledLinkPath: IsEnabledLinkPath,
  link: string,
): boolean => isAttributionUrl(link) || isEnabledLinkPath(getLinkPath(link));

export const _handle = async (
  isEnabledLinkPath: IsEnabledLinkPath,
  getLinkPathTypeKey: GetLinkPathTypeKey,
  publishLinkEvent: PublishLinkEvent,
  link: string,
  params?: LinkParameters,
): Promise<void> => {
  const path = getLinkPath(link);
  if (!isEnabledLinkPath(path)) {
    throw DeepLinkError.unknown(path);
  }
  const key = getLinkPathTypeKey(path);
  if (key) {
    publishLinkEvent(key, appsFlyerDeeplinkParametersAdapters[key]?.(params) ?? params);
  }
};

/** The places that the attribution service gives for its short links: bare paths such as "flights/results". */
export const appsFlyerDeepLinkHandler: LinkHandler = {
  shouldHandle: withDependencies(_shouldHandle, ServiceKeys.IsAttributionUrl, ServiceKeys.IsEnabledLinkPath),
  handle: withDependencies(
    _handle,
    ServiceKeys.IsEnabledLinkPath,
    ServiceKeys.GetLinkPathTypeKey,
    ServiceKeys.PublishLinkEvent,
  ),
};
