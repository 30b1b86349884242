import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { languageDateFormatAdapter } from './dateServices';
import { DateToUnixConverter } from './dateToUnixConverter';
import { LocalTimestampAdapter, UTCTimestampAdapter } from './timestampAdapter';
import { UnixDateFormatter } from './unixDateFormatter';
import { UnixDateGenerator } from './unixDateGenerator';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.UnixDateGenerator]: UnixDateGenerator;
    [ServiceKeys.UnixDateGeneratorUtc]: UnixDateGenerator;
    [ServiceKeys.UnixDateFormatter]: UnixDateFormatter;
    [ServiceKeys.DateToUnixConverter]: DateToUnixConverter;
    [ServiceKeys.DateToUnixConverterLocal]: DateToUnixConverter;
  }
}

diContainer.register(ServiceKeys.UnixDateGenerator, () => new UnixDateGenerator(new LocalTimestampAdapter()));
diContainer.register(
  ServiceKeys.UnixDateGeneratorUtc,
  () => new UnixDateGenerator(new UTCTimestampAdapter()),
);
diContainer.register(
  ServiceKeys.UnixDateFormatter,
  () => new UnixDateFormatter(new LocalTimestampAdapter(), languageDateFormatAdapter),
);
diContainer.register(
  ServiceKeys.DateToUnixConverter,
  () => new DateToUnixConverter(new UTCTimestampAdapter()),
);
diContainer.register(
  ServiceKeys.DateToUnixConverterLocal,
  () => new DateToUnixConverter(new LocalTimestampAdapter()),
);
