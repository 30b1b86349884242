import { diContainer } from '../../../core/di/container';
import { type ResourceRecord, resourceHelper } from '../../../core/di/resourceHelper';
import { ServiceKeys } from '../../../core/di/serviceKeys';

/** Whether a screen has nothing to show because the device is offline, and for no other reason. */
export function useOfflineResourceErrorSignal(resource: ResourceRecord<unknown>): boolean {
  const useNetworkStore = diContainer.get(ServiceKeys.NetworkStore);
  const hasConnection = useNetworkStore((state) => state.hasConnection);
  return (
    !hasConnection &&
    !resource.isLoading &&
    !resourceHelper.hasData(resource) &&
    !resourceHelper.hasError(resource)
  );
}
