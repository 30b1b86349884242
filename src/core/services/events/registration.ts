import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { publisherSubscriberService } from './publisherSubscriberService';

const services = {
  [ServiceKeys.PublisherSubscriber]: () => publisherSubscriberService,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
