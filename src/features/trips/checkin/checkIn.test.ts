/*
 * Checks the rules behind both kinds of check-in without rendering anything: filling texts,
 * mapping a status to an action, finding and listing procedures, and building event parameters.
 * Builders supply default records, and the tests override the fields that matter to them. One leg
 * with two hops and two airlines is shared by several tests, so a change to it affects their
 * expected strings.
 */
import { BookingFlightBoardingPassStatus as Status } from '../bookingRecords';
import { aBookedCheckIn, aCheckInProcedure, anItinerary, aTripDetails, aTripHop } from '../tripBuilders';
import { CheckInStatusStatus } from '../tripRecords';
import {
  CheckInZorvellAction as Action,
  getCheckInZorvellAction,
  isWaitingForBoardingPass,
} from './actions/checkInZorvellAction';
import { _getLocalizedValueForPlaceholderMap } from './getLocalizedValueForPlaceholderMap';
import { getTripDetailCheckInDefaultParams } from './getTripDetailCheckInDefaultParams';
import { getCheckInInfoProcedure, getTripDetailCheckInStatusEventAction } from './screens/checkInInfo';
import { getHopsListToBeShown } from './screens/getHopsListToBeShown';

// A name without a value, like {date}, stays as it is, while an empty value still replaces its
// placeholder. The price holds '$&', which String.replace reads as "the matched text" in a
// replacement string: inserted that way, the result would be 'Pay {price} 5'.
test.each([
  { text: 'From {time} on {date}', expected: 'From 14:00 on {date}' },
  { text: 'Pay {price}', expected: 'Pay $& 5' },
  { text: '{none}', expected: '' },
  { text: undefined, expected: '' },
])('fills the named placeholders of "$text"', ({ text, expected }) => {
  const values = { time: '14:00', price: '$& 5', none: '' };
  expect(_getLocalizedValueForPlaceholderMap(() => text, 'key', values)).toBe(expected);
});

describe('the automatic check-in', () => {
  const documents = (...urls: (string | undefined)[]) => ({
    estimatedTime: 1,
    passengers: urls.map((boardingPassDocUrl) => ({ name: 'Giulia Rossi', boardingPassDocUrl })),
  });

  // Done appears twice: without documents the traveller still waits, with one the pass is offered.
  // In that second row the first passenger has no URL, so the search must go on to '/pass/2'.
  test.each([
    { status: Status.None, action: Action.None, waits: false },
    { status: Status.MissingInfo, action: Action.SubmitInfo, waits: false },
    { status: Status.Processing, action: Action.None, waits: true },
    { status: Status.Done, action: Action.None, waits: true },
    {
      status: Status.Done,
      boardingPass: documents(undefined, '/pass/2'),
      action: Action.BoardingPass,
      waits: false,
    },
    { status: Status.Error, action: Action.DefaultToManualCheckIn, waits: false },
  ])('in status $status offers $action', ({ action, waits, ...changes }) => {
    // hasBoughtProduct is set for all rows, because isWaitingForBoardingPass is false without it
    // whatever the status.
    const checkIn = aBookedCheckIn({ hasBoughtProduct: true, ...changes });
    expect(getCheckInZorvellAction(checkIn)).toBe(action);
    expect(isWaitingForBoardingPass(checkIn)).toBe(waits);
  });
});

/**
 * The procedures stand in reverse order, hop 1 before hop 0, so that finding one by hopId and
 * taking one by position give different results. The second hop has no pnr, which shows in the
 * event parameters below.
 */
const legWithTwoAirlines = anItinerary({
  hops: [
    aTripHop(),
    aTripHop({
      pnr: undefined,
      transportation: { code: 'SO', name: 'Solanda' },
      departure: { hub: { name: 'Heathrow' }, dateTime: 1 },
      arrival: { hub: { name: 'Dublin' }, dateTime: 2 },
    }),
  ],
  checkInInfo: { procedures: [aCheckInProcedure({ hopId: 1 }), aCheckInProcedure({ hopId: 0 })] },
});

describe('the airlines’ own check-in', () => {
  test('the procedure is that of the hop, or the first', () => {
    const { checkInInfo } = legWithTwoAirlines;
    // Hop 0 is at index 1. A lookup that took 0 for "no hop given" would return index 0 and fail
    // here.
    expect(getCheckInInfoProcedure(checkInInfo, 0)).toBe(checkInInfo.procedures[1]);
    expect(getCheckInInfoProcedure(checkInInfo)).toBe(checkInInfo.procedures[0]);
    // A hop that was asked for but has no procedure gives undefined, not the first procedure.
    expect(getCheckInInfoProcedure(checkInInfo, 7)).toBeUndefined();
    expect(getCheckInInfoProcedure(undefined)).toBeUndefined();
  });

  test('each procedure is listed with its own flight, or with the whole leg', () => {
    // The leg has no second flight: that procedure costs itself alone.
    const procedures = [aCheckInProcedure({ hopId: 1 }), aCheckInProcedure()];
    // Of the four procedures in this trip, three are listed. The last has no hopId, so it shows
    // the cities of the whole leg, Rome and London, and its line ends in a comma because join
    // writes undefined as nothing.
    const wayBack = anItinerary({ id: '1-2', checkInInfo: { procedures } });
    const trip = { itineraries: [legWithTwoAirlines, wayBack] };
    expect(
      getHopsListToBeShown(trip).map(({ airlineName, departure, arrival, legId, procedureHopId }) =>
        [airlineName, departure, arrival, legId, procedureHopId].join(),
      ),
    ).toEqual([
      'Solanda,Heathrow,Dublin,1-1,1',
      'Britannic Airways,Fiumicino,Heathrow,1-1,0',
      'Britannic Airways,Rome,London,1-2,',
    ]);
    // With a leg id the list is limited to that leg, where one of two procedures can be shown.
    expect(getHopsListToBeShown(trip, '1-2')).toHaveLength(1);
  });

  test('events tell of one leg, or of the whole booking', () => {
    const trip = aTripDetails({
      orderId: 4711,
      itineraries: [legWithTwoAirlines, anItinerary({ id: '1-2', checkInInfo: { procedures: [] } })],
    });
    // Airlines are joined over the hops, giving 'BW,SO', but the pnr list has one entry, since the
    // missing one is skipped rather than left as a gap.
    expect(getTripDetailCheckInDefaultParams(trip, '1-1')).toEqual({
      booking_id: '4711',
      airline: 'BW,SO',
      pnr: 'QK7P2X',
      flight_detail: 'outbound',
      flight_id: '1',
      leg_id: '1-1',
    });
    // Over the whole booking the values are joined without removing repeats: three hops give
    // 'BW,SO,BW', two legs give '1,1'. The leg's own fields, leg_id and flight_detail, drop out.
    expect(getTripDetailCheckInDefaultParams(trip)).toEqual({
      booking_id: '4711',
      airline: 'BW,SO,BW',
      pnr: 'QK7P2X,QK7P2X',
      flight_id: '1,1',
    });
    // An unknown leg still reports the id that was asked for, with no flight data.
    expect(getTripDetailCheckInDefaultParams(trip, '9-9')).toEqual({ booking_id: '4711', leg_id: '9-9' });
  });

  // A status with no matching event action, or none at all, gives undefined rather than a default.
  test.each([
    { status: CheckInStatusStatus.NOT_OPEN_YET, action: 'wci_not_opened' },
    { status: CheckInStatusStatus.BOARDING_PASS_WAITING, action: undefined },
    { status: undefined, action: undefined },
  ])('status $status is told as $action', ({ status, action }) => {
    const itinerary = anItinerary({ checkInInfo: { checkInStatus: { status }, procedures: [] } });
    expect(getTripDetailCheckInStatusEventAction({ itineraries: [itinerary] }, itinerary.id)).toBe(action);
  });
});
