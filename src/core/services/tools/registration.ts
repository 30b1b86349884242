import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { adaptSchemeForImageUrl, fastImagesPrefetch } from './imageAddresses';
import { type JwtTokenDecoder, jwtTokenDecoder } from './jwtTokenDecoder';
import { chunks } from './lists';
import { type UUIDGenerator, uuidGenerator } from './uuidGenerator';
import { versionCompare } from './versionCompare';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.VersionCompare]: typeof versionCompare;
    [ServiceKeys.UUIDGenerator]: UUIDGenerator;
    [ServiceKeys.JwtTokenDecoder]: JwtTokenDecoder;
    [ServiceKeys.AdaptSchemeForImageUrl]: typeof adaptSchemeForImageUrl;
    [ServiceKeys.FastImagesPrefetch]: typeof fastImagesPrefetch;
    [ServiceKeys.Chunks]: typeof chunks;
  }
}

diContainer.register(ServiceKeys.VersionCompare, () => versionCompare);
diContainer.register(ServiceKeys.UUIDGenerator, () => uuidGenerator);
diContainer.register(ServiceKeys.JwtTokenDecoder, () => jwtTokenDecoder);
diContainer.register(ServiceKeys.AdaptSchemeForImageUrl, () => adaptSchemeForImageUrl);
diContainer.register(ServiceKeys.FastImagesPrefetch, () => fastImagesPrefetch);
diContainer.register(ServiceKeys.Chunks, () => chunks);
