import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { languageDateFormatAdapter } from './dateServices';
import { DateToUnixConverter } from './dateToUnixConverter';
import { LocalTimestampAdapter, UTCTimestampAdapter } from './timestampAdapter';
import { UnixDateFormatter } from './unixDateFormatter';
import { UnixDateGenerator } from './unixDateGenerator';

const services = {
  [ServiceKeys.UnixDateGenerator]: () => new UnixDateGenerator(new LocalTimestampAdapter()),
  [ServiceKeys.UnixDateGeneratorUtc]: () => new UnixDateGenerator(new UTCTimestampAdapter()),
  [ServiceKeys.UnixDateFormatter]: () =>
    new UnixDateFormatter(new LocalTimestampAdapter(), languageDateFormatAdapter),
  [ServiceKeys.DateToUnixConverter]: () => new DateToUnixConverter(new UTCTimestampAdapter()),
  [ServiceKeys.DateToUnixConverterLocal]: () => new DateToUnixConverter(new LocalTimestampAdapter()),
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
