import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { type IsAttributionUrl, isAttributionUrl } from './attributionLinks';
import { buildFlightResultParams } from './buildFlightResultParams';
import { type DispatchLink, dispatchLink } from './dispatchLink';
import {
  type GetLinkPathTypeKey,
  type GetRoutePartsFromUrl,
  getLinkPathTypeKey,
  getRoutePartsFromUrl,
  type IsEnabledLinkPath,
  type IsUniversalLink,
  isEnabledLinkPath,
  isUniversalLink,
  type MakeUniversalLinkUrl,
  makeUniversalLinkUrl,
} from './linkPaths';
import { type GetPathParams, getPathParams, type MakeFullPathname, makeFullPathname } from './pathTemplates';
import { type PublishLinkEvent, publishLinkEvent } from './publishLinkEvent';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.DispatchLink]: DispatchLink;
    [ServiceKeys.BuildFlightResultParams]: typeof buildFlightResultParams;
    [ServiceKeys.IsAttributionUrl]: IsAttributionUrl;
    [ServiceKeys.IsEnabledLinkPath]: IsEnabledLinkPath;
    [ServiceKeys.IsUniversalLink]: IsUniversalLink;
    [ServiceKeys.MakeUniversalLinkUrl]: MakeUniversalLinkUrl;
    [ServiceKeys.PublishLinkEvent]: PublishLinkEvent;
    [ServiceKeys.MakeFullPathname]: MakeFullPathname;
    [ServiceKeys.GetPathParams]: GetPathParams;
    [ServiceKeys.GetRoutePartsFromUrl]: GetRoutePartsFromUrl;
    [ServiceKeys.GetLinkPathTypeKey]: GetLinkPathTypeKey;
  }
}

diContainer.register(ServiceKeys.DispatchLink, () => dispatchLink);
diContainer.register(ServiceKeys.BuildFlightResultParams, () => buildFlightResultParams);
diContainer.register(ServiceKeys.IsAttributionUrl, () => isAttributionUrl);
diContainer.register(ServiceKeys.IsEnabledLinkPath, () => isEnabledLinkPath);
diContainer.register(ServiceKeys.IsUniversalLink, () => isUniversalLink);
diContainer.register(ServiceKeys.MakeUniversalLinkUrl, () => makeUniversalLinkUrl);
diContainer.register(ServiceKeys.PublishLinkEvent, () => publishLinkEvent);
diContainer.register(ServiceKeys.MakeFullPathname, () => makeFullPathname);
diContainer.register(ServiceKeys.GetPathParams, () => getPathParams);
diContainer.register(ServiceKeys.GetRoutePartsFromUrl, () => getRoutePartsFromUrl);
diContainer.register(ServiceKeys.GetLinkPathTypeKey, () => getLinkPathTypeKey);
