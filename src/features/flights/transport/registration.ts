import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  type GetSearchIdBodyBuilder,
  type GetSearchIdRepository,
  type GetSearchIdService,
  getSearchIdBodyBuilder,
  getSearchIdRepository,
  getSearchIdService,
} from './getSearchId';
import {
  type RetrieveSearch,
  type RetrieveSearchBodyBuilder,
  retrieveSearchBodyBuilder,
  retrieveSearchRepository,
  retrieveSearchService,
} from './retrieveSearch';
import { type CreateSearch, createSearch, updateSearch } from './transportSearchActions';

declare module '../../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.GetSearchIdBodyBuilder]: GetSearchIdBodyBuilder;
    [ServiceKeys.GetSearchIdService]: GetSearchIdService;
    [ServiceKeys.GetSearchIdRepository]: GetSearchIdRepository;
    [ServiceKeys.RetrieveSearchBodyBuilder]: RetrieveSearchBodyBuilder;
    [ServiceKeys.RetrieveSearchService]: RetrieveSearch;
    [ServiceKeys.RetrieveSearchRepository]: RetrieveSearch;
    [ServiceKeys.CreateSearch]: CreateSearch;
    [ServiceKeys.UpdateSearch]: RetrieveSearch;
  }
}

diContainer.register(ServiceKeys.GetSearchIdBodyBuilder, () => getSearchIdBodyBuilder);
diContainer.register(ServiceKeys.GetSearchIdService, () => getSearchIdService);
diContainer.register(ServiceKeys.GetSearchIdRepository, () => getSearchIdRepository);
diContainer.register(ServiceKeys.RetrieveSearchBodyBuilder, () => retrieveSearchBodyBuilder);
diContainer.register(ServiceKeys.RetrieveSearchService, () => retrieveSearchService);
diContainer.register(ServiceKeys.RetrieveSearchRepository, () => retrieveSearchRepository);
diContainer.register(ServiceKeys.CreateSearch, () => createSearch);
diContainer.register(ServiceKeys.UpdateSearch, () => updateSearch);
