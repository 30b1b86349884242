import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import type { JsonConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import type { TargetBrandAttributesRetriever } from '../../core/config/targetBrandAttributesRetriever';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { isRecord } from '../../core/isRecord';
import { readAddress } from '../../core/readAddress';
import type { GetPathParams, MakeFullPathname } from './pathTemplates';
import { parseUri } from './uri';

type LinkPathConfigurationKey =
  typeof FirebaseRemoteConfigKeys.LinkPathTypes | typeof FirebaseRemoteConfigKeys.UniversalLinkPathTypes;

/** Key and path, or template, in the order of the configuration: the first that fits counts. */
function readPaths(configuration: JsonConfiguration, key: LinkPathConfigurationKey): [string, string][] {
  const paths = configuration.getConfigurationAsJson(key);
  return isRecord(paths)
    ? Object.entries(paths).filter((entry): entry is [string, string] => typeof entry[1] === 'string')
    : [];
}

export const _isEnabledLinkPath = (configuration: JsonConfiguration, path: string): boolean =>
  readPaths(configuration, FirebaseRemoteConfigKeys.LinkPathTypes).some(([, enabled]) => enabled === path);

export type IsEnabledLinkPath = (path: string) => boolean;
export const isEnabledLinkPath: IsEnabledLinkPath = withDependencies(
  _isEnabledLinkPath,
  ServiceKeys.FirebaseRemoteConfiguration,
);

export const _getLinkPathTypeKey = (
  configuration: JsonConfiguration,
  getPathParams: GetPathParams,
  path: string,
  key: LinkPathConfigurationKey = FirebaseRemoteConfigKeys.LinkPathTypes,
): string | undefined =>
  readPaths(configuration, key).find(([, template]) => getPathParams(path, template) !== undefined)?.[0];

export type GetLinkPathTypeKey = (path: string, key?: LinkPathConfigurationKey) => string | undefined;
export const getLinkPathTypeKey: GetLinkPathTypeKey = withDependencies(
  _getLinkPathTypeKey,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.GetPathParams,
);

/** Scheme, host and port; nothing for what has no host. */
function getOrigin(address: string): string | undefined {
  const { protocol, host } = readAddress(address) ?? {};
  return host && `${protocol}//${host}`;
}

/** Only the brand's own sites may open the app's screens, not whoever mentions them in an address. */
export function _isUniversalLink(
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getSecureAssociatedDomains'>,
  address: string,
): boolean {
  const origin = getOrigin(address);
  return !!origin && brandAttributes.getSecureAssociatedDomains().some((site) => getOrigin(site) === origin);
}

export type IsUniversalLink = (address: string) => boolean;
export const isUniversalLink: IsUniversalLink = withDependencies(
  _isUniversalLink,
  ServiceKeys.TargetBrandAttributesRetriever,
);

type RouteParts = {
  path?: string;
  params?: Readonly<Record<string, string>>;
  linkPathTypeKey?: string;
};

export function _getRoutePartsFromUrl(
  configuration: JsonConfiguration,
  getPathParams: GetPathParams,
  address: string,
): RouteParts {
  const { path } = parseUri(address);
  for (const [linkPathTypeKey, template] of readPaths(
    configuration,
    FirebaseRemoteConfigKeys.UniversalLinkPathTypes,
  )) {
    const params = getPathParams(path, template);
    if (params) {
      return { path, params, linkPathTypeKey };
    }
  }
  return { path };
}

export type GetRoutePartsFromUrl = (address: string) => RouteParts;
export const getRoutePartsFromUrl: GetRoutePartsFromUrl = withDependencies(
  _getRoutePartsFromUrl,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.GetPathParams,
);

export function _makeUniversalLinkUrl(
  configuration: JsonConfiguration,
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getSecureBaseUrl'>,
  makeFullPathname: MakeFullPathname,
  linkPathTypeKey: string,
  pathValues: readonly string[],
  query?: object,
): string | undefined {
  const templates = readPaths(configuration, FirebaseRemoteConfigKeys.UniversalLinkPathTypes);
  const template = templates.find(([key]) => key === linkPathTypeKey)?.[1];
  return template === undefined
    ? undefined
    : `${brandAttributes.getSecureBaseUrl()}/${makeFullPathname(template, pathValues, query)}`;
}

export type MakeUniversalLinkUrl = (
  linkPathTypeKey: string,
  pathValues: readonly string[],
  query?: object,
) => string | undefined;
/** The address on the brand's site that opens the app at a place; nothing for a place without one. */
export const makeUniversalLinkUrl: MakeUniversalLinkUrl = withDependencies(
  _makeUniversalLinkUrl,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.TargetBrandAttributesRetriever,
  ServiceKeys.MakeFullPathname,
);
