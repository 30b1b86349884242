import type { ErrorRecorder } from '../../di/atomicAction';
import type { ServiceKeys } from '../../di/serviceKeys';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.ErrorMonitoring]: ErrorRecorder;
  }
}
