import { isRecord } from '../../../core/isRecord';
import type { FlightOfferLeg, FlightOfferSegment } from '../../flights/flightRecords';
import { flightHelper } from '../../flights/offer/flightHelper';
import { LegDisplayFormatter } from '../../flights/offer/legDisplayFormatter';
import { adaptHotelProduct } from '../../hotels/search/adapters/adaptHotelProduct';
import { adaptPartialHotelProducts } from '../../hotels/search/adapters/adaptPartialHotelProducts';
import { adaptProductList } from '../../hotels/search/adapters/adaptProductList';
import type { HostroveProduct } from '../../hotels/search/client/hostroveProduct';
import type { DpFlight, DpProduct, PartialDpProduct } from '../dpProduct';

type StopReply = { datetime: string; hub: { id: string; name: string } };

type SegmentReply = {
  departure: StopReply;
  arrival: StopReply;
  transport: { operativeId: string; class: string; companyCode: string; companyName: string };
};

type LegReply = { segments: SegmentReply[]; durationInMinutes: number };

type FlightReply = { outbound: LegReply; inbound?: LegReply | null; transportId: string; tripId: string };

const adaptSegment = ({ departure, arrival, transport }: SegmentReply): FlightOfferSegment => ({
  departureTime: departure.datetime,
  departureIataCode: departure.hub.id,
  departureAirportName: departure.hub.name,
  arrivalTime: arrival.datetime,
  arrivalIataCode: arrival.hub.id,
  arrivalAirportName: arrival.hub.name,
  flightNumber: transport.operativeId,
  flightClass: transport.class,
  airlineCode: transport.companyCode,
  airlineName: transport.companyName,
  hasSeatsDisclaimer: flightHelper.hasSeatsDisclaimer(transport.companyCode),
});

const adaptLeg = ({ segments, durationInMinutes }: LegReply, isReturn: boolean): FlightOfferLeg => ({
  segments: segments.map(adaptSegment),
  duration: durationInMinutes,
  isReturn,
  dayDifferenceToDisplay: LegDisplayFormatter.getDayDifferenceToDisplay(
    segments.at(0)?.departure.datetime,
    segments.at(-1)?.arrival.datetime,
  ),
});

/** The back end chooses one flight for all hotels of a reply. */
function adaptFlight(transport: unknown): DpFlight | undefined {
  const [flight]: (FlightReply | undefined)[] =
    isRecord(transport) && Array.isArray(transport.data) ? transport.data : [];
  if (!flight) {
    return undefined;
  }
  const outbound = adaptLeg(flight.outbound, false);
  const inbound = flight.inbound ? adaptLeg(flight.inbound, true) : undefined;
  return {
    outbound,
    inbound,
    mac: flight.transportId,
    requestId: flight.tripId,
    hasDifferentInboundArrivalAirport: flightHelper.hasDifferentArrivalAirport(outbound, inbound),
    hasDifferentInboundDepartureAirport: flightHelper.hasDifferentDepartureAirport(outbound, inbound),
  };
}

export type AdaptDpProducts = (products: unknown, transport?: unknown) => DpProduct[] | undefined;

/** Fails for a flight that can't be read: without it the price would be that of something else. */
export const adaptDpProducts: AdaptDpProducts = (products, transport) => {
  const flight = adaptFlight(transport);
  return adaptProductList(
    products,
    (product: HostroveProduct) => ({ hotel: adaptHotelProduct(product), transport: flight }),
    'adaptDpProducts',
  );
};

export type AdaptPartialDpProducts = (products: unknown) => PartialDpProduct[] | undefined;

export const adaptPartialDpProducts: AdaptPartialDpProducts = (products) =>
  adaptPartialHotelProducts(products)?.map((hotel) => ({ hotel }));
