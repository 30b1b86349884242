/*
 * Importing this module registers the text functions with the container, as a side effect.
 */
import { type Bound, diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import {
  getLocalisedValueForCount,
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from './localize';

const services = {
  [ServiceKeys.GetLocalizedValueFor]: () => getLocalizedValueFor,
  [ServiceKeys.GetLocalizedWithPlaceHoldersValueFor]: () => getLocalizedWithPlaceHoldersValueFor,
  [ServiceKeys.GetLocalisedValueForCount]: () => getLocalisedValueForCount,
};

/**
 * Derives the container's types from services, so a new entry above is typed without a second
 * list.
 */
declare module '../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
