import { adaptReadable } from '../../../../core/adaptReadable';
import { atomicAction } from '../../../../core/di/atomicAction';
import type { TripDetailsItem } from '../../tripRecords';

/** A flight that is checked in by itself. */
export type FindFlightsListItem = {
  airlineCode: string;
  airlineName: string;
  departure: string;
  arrival: string;
  legId: string;
  /** Absent when one check-in covers the whole leg. */
  procedureHopId?: number;
};

const NO_HOPS: FindFlightsListItem[] = [];

/** One for each procedure, of one leg or of all. One that names no flight of its leg doesn't take the others along. */
export const getHopsListToBeShown: (
  trip: Pick<TripDetailsItem, 'itineraries'>,
  legId?: string,
) => FindFlightsListItem[] = atomicAction(function getHopsListToBeShown(
  { itineraries }: Pick<TripDetailsItem, 'itineraries'>,
  legId?: string,
) {
  return itineraries
    .filter(({ id }) => !legId || id === legId)
    .flatMap(({ id, hops, departure, arrival, checkInInfo }) =>
      adaptReadable(
        checkInInfo.procedures,
        ({ hopId }) => {
          const { transportation, ...hop } = hops[hopId ?? 0];
          const isWholeLeg = hopId === undefined;
          return {
            airlineCode: transportation.code,
            airlineName: transportation.name,
            departure: isWholeLeg ? departure.place.city : hop.departure.hub.name,
            arrival: isWholeLeg ? arrival.place.city : hop.arrival.hub.name,
            legId: id,
            procedureHopId: hopId,
          };
        },
        'getHopsListToBeShown',
      ),
    );
}, NO_HOPS);
