import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import {
  dateToUnixConverter,
  dateToUnixConverterLocal,
  unixDateFormatter,
  unixDateGenerator,
  unixDateGeneratorUtc,
} from './dateServices';

const services = {
  [ServiceKeys.UnixDateGenerator]: () => unixDateGenerator,
  [ServiceKeys.UnixDateGeneratorUtc]: () => unixDateGeneratorUtc,
  [ServiceKeys.UnixDateFormatter]: () => unixDateFormatter,
  [ServiceKeys.DateToUnixConverter]: () => dateToUnixConverter,
  [ServiceKeys.DateToUnixConverterLocal]: () => dateToUnixConverterLocal,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
