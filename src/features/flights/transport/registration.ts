import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getSearchIdBodyBuilder, getSearchIdRepository, getSearchIdService } from './getSearchId';
import { retrieveSearchBodyBuilder, retrieveSearchRepository, retrieveSearchService } from './retrieveSearch';
import { createSearch, updateSearch } from './transportSearchActions';

const services = {
  [ServiceKeys.GetSearchIdBodyBuilder]: () => getSearchIdBodyBuilder,
  [ServiceKeys.GetSearchIdService]: () => getSearchIdService,
  [ServiceKeys.GetSearchIdRepository]: () => getSearchIdRepository,
  [ServiceKeys.RetrieveSearchBodyBuilder]: () => retrieveSearchBodyBuilder,
  [ServiceKeys.RetrieveSearchService]: () => retrieveSearchService,
  [ServiceKeys.RetrieveSearchRepository]: () => retrieveSearchRepository,
  [ServiceKeys.CreateSearch]: () => createSearch,
  [ServiceKeys.UpdateSearch]: () => updateSearch,
};

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
