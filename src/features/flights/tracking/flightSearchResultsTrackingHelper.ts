import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import type { FlightOfferLeg } from '../flightRecords';

const CLICK_ID_LENGTH = 6;

export class FlightSearchResultsTrackingHelper {
  constructor(private readonly uuidGenerator: Pick<UUIDGenerator, 'generate'>) {}

  /** "AZ,LH", in flight order. */
  getUniqueAirlineCodes(leg?: Pick<FlightOfferLeg, 'segments'> | null): string {
    return [...new Set(leg?.segments?.map(({ airlineCode }) => airlineCode))].join(',');
  }

  /** Names one opening of an offer. */
  generateUniqueClickId(searchId: string): string {
    return `${searchId}${this.uuidGenerator.generate().slice(0, CLICK_ID_LENGTH)}`;
  }
}
