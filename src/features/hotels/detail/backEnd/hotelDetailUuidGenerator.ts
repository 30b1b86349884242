import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../../core/services/tools/uuidGenerator';

const ACTION_ID_LENGTH = 45;

type HotelDetailUuids = {
  appSearchId: string;
  productDetailKey: string;
  productDetailRoomKey: string;
  actionId: string;
};

export type HotelDetailUuidGenerator = (appSearchId?: string) => HotelDetailUuids;

export function _hotelDetailUuidGenerator(
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  knownAppSearchId?: string,
): HotelDetailUuids {
  const appSearchId = knownAppSearchId || uuidGenerator.generate();
  return {
    appSearchId,
    productDetailKey: uuidGenerator.generate(),
    productDetailRoomKey: uuidGenerator.generate(),
    actionId: (appSearchId + uuidGenerator.generate()).slice(0, ACTION_ID_LENGTH),
  };
}

/** The ids under which analytics follow one look at a hotel. */
export const hotelDetailUuidGenerator: HotelDetailUuidGenerator = withDependencies(
  _hotelDetailUuidGenerator,
  ServiceKeys.UUIDGenerator,
);
