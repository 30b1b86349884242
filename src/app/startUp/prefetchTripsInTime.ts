import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { prefetchTrips } from '../../features/trips/data/prefetchTrips';
import { afterArrival } from '../../ui/utilities/afterArrival';

/** The trips are for later: at the start they leave the device to the first screen, whichever that is. */
export async function prefetchTripsInTime(prefetch: () => Promise<void> = prefetchTrips): Promise<void> {
  const network = diContainer.get(ServiceKeys.NetworkStore);
  if (!network.getState().isReadyToShowNetworkAlert) {
    await new Promise<void>((resolve) => {
      const stopListening = network.subscribe(({ isReadyToShowNetworkAlert: isStartOver }) => {
        if (isStartOver) {
          stopListening();
          afterArrival(resolve);
        }
      });
    });
  }
  await prefetch();
}
