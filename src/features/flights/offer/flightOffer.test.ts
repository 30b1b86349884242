import {
  aFlightLeg,
  aFlightOffer,
  aFlightPrice,
  aFlightSegment,
  aReturnLeg,
  someSearchOptions,
} from '../flightBuilders';
import type { FlightOfferLeg } from '../flightRecords';
import { flightHelper } from './flightHelper';
import { LegDisplayFormatter } from './legDisplayFormatter';

describe('texts of a leg', () => {
  test.each([
    [0, ''],
    [45, '45m'],
    [60, '1h'],
    [130, '2h 10m'],
    [1505, '25h 5m'],
  ])('%d minutes are told as "%s"', (minutes, text) =>
    expect(LegDisplayFormatter.getFormattedDuration(minutes)).toBe(text),
  );

  test.each([
    ['2027-03-07T23:30:00', '2027-03-08T01:10:00', '+1', '+1 DAY'],
    ['2027-03-07T00:10:00', '2027-03-10T00:05:00', '+3', '+3 DAYS'],
    ['2027-03-07T00:30:00', '2027-03-06T17:10:00', '-1', '-1 DAY'],
    ['2027-03-07T00:01:00', '2027-03-07T23:59:00', undefined, undefined],
    ['2027-03-07T00:01:00', undefined, undefined, undefined],
    // In Cairo the clocks go forward at the first midnight.
    ['2030-04-26T12:00:00+02:00', '2030-04-27T12:00:00+02:00', '+1', '+1 DAY'],
  ])('a flight from %s to %s lands %s', (departure, arrival, short, full) => {
    expect(LegDisplayFormatter.getDayDifferenceToDisplay(departure, arrival)).toBe(short);
    expect(LegDisplayFormatter.getFullDayDifferenceToDisplay(departure, arrival)).toBe(full);
  });

  test('times are those of the airports, whatever the device does with its clock', () => {
    // The clocks go forward at two that night in New York, at one in Europe two weeks later.
    expect(LegDisplayFormatter.getFormattedTime('2027-03-14T02:30:00')).toBe('02:30');
    expect(LegDisplayFormatter.getFormattedTime('2027-03-28T02:30:00')).toBe('02:30');
    expect(LegDisplayFormatter.getFormattedConnection('2027-03-28T01:30:00', '2027-03-28T03:30:00')).toBe(
      '2h',
    );
    expect(LegDisplayFormatter.getFormattedTime(undefined)).toBeUndefined();
    const now = new Date(2027, 5, 1, 18, 5);
    expect(LegDisplayFormatter.getFormattedTime(now.toISOString())).toBe('18:05');
  });

  test('waiting times add up', () => {
    const stop = (arrivalTime: string, departureTime: string) =>
      aFlightSegment({ arrivalTime, departureTime });
    const segments = [
      stop('2027-03-07T10:00:00', '2027-03-07T08:00:00'),
      stop('2027-03-07T14:00:00', '2027-03-07T11:20:00'),
      stop('2027-03-07T16:00:00', '2027-03-07T14:45:00'),
    ];
    expect(LegDisplayFormatter.getFormattedDurationOfStops(segments)).toBe('2h 5m');
    expect(LegDisplayFormatter.getFormattedDurationOfStops(segments.slice(0, 1))).toBe('');
  });

  test('stops', () => {
    expect([0, 1, 2].map(LegDisplayFormatter.getFormattedStops)).toEqual(['Direct', '1 stop', '2 stops']);
  });

  test('one airline of a whole leg is shown by its picture', () => {
    const flownBy = (...codes: string[]) => codes.map((airlineCode) => aFlightSegment({ airlineCode }));
    expect(LegDisplayFormatter.getCumulativeAirlineImage(flownBy('U2', 'U2'))).toMatch(
      /\/Airlines\/Icons\/U2\.png$/,
    );
    expect(LegDisplayFormatter.getCumulativeAirlineImage(flownBy('U2', 'FR'))).toBeUndefined();
    expect(LegDisplayFormatter.getAirlineImage('MULTI').source).toBeUndefined();
  });
});

describe('shared text', () => {
  const rome = { city: 'Rome', code: 'ROM' };
  const london = { city: 'London', code: 'LON' };

  test('tells both ways, the total of both travellers and the address', () => {
    const offer = aFlightOffer({ inbound: aReturnLeg() });
    expect(LegDisplayFormatter.getFlightDetailShareMessage(offer, [rome, london], 2, 'https://s/1')).toBe(
      [
        'Check out this trip I found ',
        '',
        'DEPARTING FLIGHT',
        'From Rome (ROM) to London (LON)',
        'Sunday, 7 March',
        '10:00 - 11:35',
        'Direct · 2h 35m',
        'Britannic Airways',
        '',
        'RETURNING FLIGHT',
        'From London (LON) to Rome (ROM)',
        'Tuesday, 9 March',
        '18:20 - 21:50',
        'Direct · 2h 35m',
        'Britannic Airways',
        '',
        '€247 Total',
        '',
        'https://s/1',
      ].join('\n'),
    );
  });

  test('has no titles for one way, and tells an unknown place by its code', () => {
    const message = LegDisplayFormatter.getFlightDetailShareMessage(
      aFlightOffer(),
      [{ city: '', code: 'FCO' }, london],
      1,
      '',
    );
    expect(message).toContain('\n\nFrom FCO to London (LON)\n');
    expect(message).toContain('\n€123.50 Total\n');
  });
});

describe('a flight offer', () => {
  test.each([
    ['Cheapest', 12350, 12350, 12350],
    ['Fastest', 18900, 12350, 18900],
    [undefined, 15000, 12350, 18900],
    [undefined, 15000, undefined, undefined],
  ])('is shown as %s at %d', (label, amountAsNumber, cheapestPriceAmount, fastestPriceAmount) => {
    const { shouldHighlight, copy } = flightHelper.shouldHighlightCard(
      aFlightOffer({ priceToShow: aFlightPrice({ amountAsNumber }) }),
      someSearchOptions({ cheapestPriceAmount, fastestPriceAmount }),
    );
    expect(shouldHighlight).toBe(Boolean(label));
    expect(copy?.split('.').pop()).toBe(label?.toLowerCase());
  });

  test('has a price for each kind of fare', () => {
    const [standard, plus] = [aFlightPrice(), aFlightPrice({ typeCode: 'CORVANTA_PLUS' })];
    const offer = aFlightOffer({ priceToShow: plus, otherPrices: [standard] });
    expect(flightHelper.getFlightPriceBasedOnType('STD', offer)).toBe(standard);
    expect(flightHelper.getFlightPriceBasedOnType('CORVANTA_PLUS', offer)).toBe(plus);
    expect(flightHelper.getFlightPriceBasedOnType('STD', null)).toBeUndefined();
  });

  const lhr = { departureIataCode: 'LHR', departureAirportName: 'Heathrow' };
  const lgw = { departureIataCode: 'LGW', departureAirportName: 'Gatwick' };
  const cia = { arrivalIataCode: 'CIA', arrivalAirportName: 'Ciampino' };
  const fco = { arrivalIataCode: 'FCO', arrivalAirportName: 'Fiumicino' };
  test.each([
    [{ ...lhr, ...fco }, undefined],
    [
      { ...lgw, ...fco },
      'Please note that your flight arrives at (LHR) Heathrow but returns from (LGW) Gatwick.',
    ],
    [
      { ...lhr, ...cia },
      'Please note that your flight leaves from (FCO) Fiumicino but returns to (CIA) Ciampino.',
    ],
    [{ ...lgw, ...cia }, 'Your outbound and return flights will use different airports.'],
  ])('warns of a return by %j', (airports, warning) => {
    const outbound = aFlightLeg();
    const inbound = aReturnLeg({ segments: [aFlightSegment(airports)] });
    const offer = aFlightOffer({
      outbound,
      inbound,
      hasDifferentInboundArrivalAirport: flightHelper.hasDifferentArrivalAirport(outbound, inbound),
      hasDifferentInboundDepartureAirport: flightHelper.hasDifferentDepartureAirport(outbound, inbound),
    });
    expect(flightHelper.getInfoBoxDisclaimer(offer)).toBe(warning);
  });

  const withBag = aFlightLeg({ baggage: { smallItem: true, carryOn: true, checked: true } });
  const withoutBag = aFlightLeg({ baggage: undefined });
  test.each<[boolean, FlightOfferLeg, FlightOfferLeg | null]>([
    [false, withBag, null],
    [true, withoutBag, null],
    [false, withBag, withBag],
    [true, withBag, withoutBag],
    [true, withoutBag, withBag],
  ])('more luggage can be bought: %s', (expected, outbound, inbound) =>
    expect(flightHelper.canBuyMoreLuggage(outbound, inbound)).toBe(expected),
  );

  test('mixes airlines only as a round trip', () => {
    const mixed = aFlightLeg({ segments: [aFlightSegment(), aFlightSegment({ airlineCode: 'AB' })] });
    expect(flightHelper.isDoubleOneWay(mixed, null)).toBe(false);
    expect(flightHelper.isDoubleOneWay(mixed, aReturnLeg())).toBe(true);
    expect(flightHelper.isDoubleOneWay(aFlightLeg(), aReturnLeg())).toBe(false);
  });
});
