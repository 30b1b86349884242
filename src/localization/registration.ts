import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import {
  getLocalisedValueForCount,
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from './localize';

declare module '../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.GetLocalizedValueFor]: typeof getLocalizedValueFor;
    [ServiceKeys.GetLocalizedWithPlaceHoldersValueFor]: typeof getLocalizedWithPlaceHoldersValueFor;
    [ServiceKeys.GetLocalisedValueForCount]: typeof getLocalisedValueForCount;
  }
}

diContainer.register(ServiceKeys.GetLocalizedValueFor, () => getLocalizedValueFor);
diContainer.register(
  ServiceKeys.GetLocalizedWithPlaceHoldersValueFor,
  () => getLocalizedWithPlaceHoldersValueFor,
);
diContainer.register(ServiceKeys.GetLocalisedValueForCount, () => getLocalisedValueForCount);
