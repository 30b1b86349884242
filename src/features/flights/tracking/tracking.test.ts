import { aFlightLeg, aFlightOffer, aFlightSegment, aReturnLeg } from '../flightBuilders';
import { hasFlightCode } from '../offer/hasFlightCode';
import { _shouldApplyRyanairLogic } from '../offer/shouldApplyRyanairLogic';
import { buildLuggageType } from './buildLuggageType';
import { flightLuggageCounter } from './flightLuggageCounter';
import { FlightSearchResultsTrackingHelper } from './flightSearchResultsTrackingHelper';

const withCheckedBag = aFlightLeg({ baggage: { smallItem: true, carryOn: false, checked: true } });
const withSmallItem = aFlightLeg({ baggage: { smallItem: true, carryOn: false, checked: false } });

test('luggage is counted by leg', () => {
  const flights = [
    aFlightOffer({ outbound: withCheckedBag, inbound: withCheckedBag }),
    aFlightOffer({ outbound: withCheckedBag, inbound: withSmallItem }),
    aFlightOffer({ outbound: withSmallItem }),
  ];
  expect(flightLuggageCounter(flights)).toEqual({
    totalNumberOfShownFlights: 3,
    totalNumberOfShownBackpack: 5,
    totalNumberOfShownSuitcase: 3,
    totalNumberOfShownHandLuggage: 0,
  });
});

test('luggage is told by leg', () => {
  expect(buildLuggageType(aFlightOffer({ inbound: withSmallItem }))).toBe('outbound:0,1#inbound:0');
  expect(buildLuggageType(aFlightOffer({ outbound: withSmallItem }))).toBe('outbound:0');
  expect(buildLuggageType(null)).toBe('');
});

test('airlines are named once, and clicks by their search', () => {
  const helper = new FlightSearchResultsTrackingHelper({ generate: () => '0123456789' });
  const segments = ['AZ', 'LH', 'AZ'].map((airlineCode) => aFlightSegment({ airlineCode }));
  expect(helper.getUniqueAirlineCodes(aFlightLeg({ segments }))).toBe('AZ,LH');
  expect(helper.getUniqueAirlineCodes(null)).toBe('');
  expect(helper.generateUniqueClickId('search-1-')).toBe('search-1-012345');
});

test.each([
  ['RK', true, true],
  ['RK', false, false],
  ['BW', true, false],
])(
  'the rules of some airlines apply to a return by %s with the feature %s: %s',
  (airlineCode, feature, applies) => {
    const inbound = aReturnLeg({ segments: [aFlightSegment(), aFlightSegment({ airlineCode })] });
    const configuration = { getConfigurationAsJson: () => ['FR', 'RK'] };
    expect(
      _shouldApplyRyanairLogic(() => feature, hasFlightCode, configuration, aFlightOffer({ inbound })),
    ).toBe(applies);
  },
);
