import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { flightStore } from '../../../core/stores/flightStore';

/** Later searches carry the id of the web search that a link continued. */
export const _setupWeb2AppSearchId = function setupWeb2AppSearchId(
  store: Pick<typeof flightStore, 'setState'>,
  web2appSearchId?: string,
): void {
  store.setState({ web2appSearchId });
};

export type SetupWeb2AppSearchId = (web2appSearchId?: string) => void;

export const setupWeb2AppSearchId: SetupWeb2AppSearchId = withDependencies(
  atomicAction(_setupWeb2AppSearchId),
  ServiceKeys.FlightStore,
);
