import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { isAttributionUrl } from './attributionLinks';
import { buildFlightResultParams } from './buildFlightResultParams';
import { dispatchLink } from './dispatchLink';
import {
  getLinkPathTypeKey,
  getRoutePartsFromUrl,
  isEnabledLinkPath,
  isUniversalLink,
  makeUniversalLinkUrl,
} from './linkPaths';
import { getPathParams, makeFullPathname } from './pathTemplates';
import { publishLinkEvent } from './publishLinkEvent';

const services = {
  [ServiceKeys.DispatchLink]: () => dispatchLink,
  [ServiceKeys.BuildFlightResultParams]: () => buildFlightResultParams,
  [ServiceKeys.IsAttributionUrl]: () => isAttributionUrl,
  [ServiceKeys.IsEnabledLinkPath]: () => isEnabledLinkPath,
  [ServiceKeys.IsUniversalLink]: () => isUniversalLink,
  [ServiceKeys.MakeUniversalLinkUrl]: () => makeUniversalLinkUrl,
  [ServiceKeys.PublishLinkEvent]: () => publishLinkEvent,
  [ServiceKeys.MakeFullPathname]: () => makeFullPathname,
  [ServiceKeys.GetPathParams]: () => getPathParams,
  [ServiceKeys.GetRoutePartsFromUrl]: () => getRoutePartsFromUrl,
  [ServiceKeys.GetLinkPathTypeKey]: () => getLinkPathTypeKey,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
