import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { isRecord } from '../../../../core/isRecord';
import { isCancelled } from '../../../../core/networking/client/isCancelled';
import type { TravellersRoom } from '../../../search/model/searchRecords';
import type { RoomsPricing } from '../../hotelDetailRecords';
import type { AdaptPricingError } from './adaptHotelDetailErrors';
import type { CreatePricingRepository, PricingParameters } from './createPricing';
import type { GetPricingRepository } from './getPricing';
import type { HotelDetailRoomPricingError } from './hotelDetailRequests';

type RoomsPricingRequest = Omit<PricingParameters, 'travellers'> & {
  rooms: readonly TravellersRoom[];
  nights: number;
  createPricingId: string;
  getPricingId: string;
};

export type RoomsPricingResult = { roomsData: RoomsPricing; pricingId: string };

/** The status is missing where no reply came. */
export type RoomsPricingFailure = { error: HotelDetailRoomPricingError; status?: number };

export type GetRoomsPricingRepository = (request: RoomsPricingRequest) => Promise<RoomsPricingResult>;

/** Fails with a `RoomsPricingFailure`, or with the cancellation as it came. */
export async function _getRoomsPricingRepository(
  createPricing: CreatePricingRepository,
  getPricing: GetPricingRepository,
  adaptError: AdaptPricingError,
  { rooms, nights, createPricingId, getPricingId, ...stay }: RoomsPricingRequest,
): Promise<RoomsPricingResult> {
  try {
    const pricingId = await createPricing({ ...stay, travellers: rooms }, createPricingId);
    return { roomsData: await getPricing({ pricingId, nights }, getPricingId), pricingId };
  } catch (failure) {
    if (isCancelled(failure)) {
      throw failure;
    }
    const status = isRecord(failure) && typeof failure.status === 'number' ? failure.status : undefined;
    throw { error: adaptError(failure), status } satisfies RoomsPricingFailure;
  }
}

export const getRoomsPricingRepository: GetRoomsPricingRepository = withDependencies(
  _getRoomsPricingRepository,
  ServiceKeys.CreatePricingRepository,
  ServiceKeys.GetPricingRepository,
  ServiceKeys.AdaptPricingError,
);
