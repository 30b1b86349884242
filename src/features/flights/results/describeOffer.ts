import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { getLegAirlines, joinAirlineNames } from '../cards/getLegAirlines';
import type { FlightOffer, FlightOfferAgencyCommission, FlightOfferLeg } from '../flightRecords';
import { flightHelper } from '../offer/flightHelper';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';

/** A card in words, for travellers who hear it: "Cheapest, 10:00 FCO - 11:35 LHR, Direct, 2h 35m, …". */
export function describeOffer(
  { outbound, inbound, priceToShow }: FlightOffer,
  highlight: string,
  agencyFee?: FlightOfferAgencyCommission,
): string {
  const person = getLocalizedValueFor('mobile_app.search.cards.hdp.price.person');
  return [
    highlight,
    describeLeg(outbound),
    inbound && describeLeg(inbound),
    `${priceToShow.displayValueRounded}/${person}`,
    agencyFee && describeAgencyFee(agencyFee),
  ]
    .filter(Boolean)
    .join(', ');
}

export const describeAgencyFee = ({ displayValueRounded }: FlightOfferAgencyCommission): string =>
  getLocalizedWithPlaceHoldersValueFor('mobile_app.search.cards.flight.agencyCommission', [
    displayValueRounded,
  ]);

function describeLeg({ segments, duration, dayDifferenceToDisplay }: FlightOfferLeg): string {
  const { departureTime, departureIataCode } = flightHelper.getFirstSegment(segments);
  const { arrivalTime, arrivalIataCode } = flightHelper.getLastSegment(segments);
  const departure = `${LegDisplayFormatter.getFormattedTime(departureTime)} ${departureIataCode}`;
  const arrival = [
    LegDisplayFormatter.getFormattedTime(arrivalTime),
    dayDifferenceToDisplay,
    arrivalIataCode,
  ];
  return [
    `${departure} - ${arrival.filter(Boolean).join(' ')}`,
    LegDisplayFormatter.getFormattedStops(flightHelper.getSegmentsNumberOfStops(segments)),
    LegDisplayFormatter.getFormattedDuration(duration),
    joinAirlineNames(getLegAirlines(segments)),
  ].join(', ');
}
