import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { type ResourceRecord, resourceHelper } from '../../../core/resourceHelper';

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
