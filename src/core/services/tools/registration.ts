import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { adaptSchemeForImageUrl, fastImagesPrefetch } from './imageAddresses';
import { jwtTokenDecoder } from './jwtTokenDecoder';
import { chunks } from './lists';
import { uuidGenerator } from './uuidGenerator';
import { versionCompare } from './versionCompare';

const services = {
  [ServiceKeys.VersionCompare]: () => versionCompare,
  [ServiceKeys.UUIDGenerator]: () => uuidGenerator,
  [ServiceKeys.JwtTokenDecoder]: () => jwtTokenDecoder,
  [ServiceKeys.AdaptSchemeForImageUrl]: () => adaptSchemeForImageUrl,
  [ServiceKeys.FastImagesPrefetch]: () => fastImagesPrefetch,
  [ServiceKeys.Chunks]: () => chunks,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
