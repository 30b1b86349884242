import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type PublisherSubscriber, publisherSubscriberService } from './publisherSubscriberService';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.PublisherSubscriber]: PublisherSubscriber;
  }
}

diContainer.register(ServiceKeys.PublisherSubscriber, () => publisherSubscriberService);
