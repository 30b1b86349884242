import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Color } from '../../../ui/tokens/color';
import { aFlightLeg, aFlightSegment, aReturnLeg } from '../flightBuilders';
import { FlightCardBody, type FlightCardBodyProps } from './FlightCardBody';

const show = (props: Partial<FlightCardBodyProps>) =>
  renderWithProviders(<FlightCardBody showAirportAndBaggageInfo outbound={aFlightLeg()} {...props} />);

const flownBy = (...airlines: [code: string, name: string][]) =>
  aFlightLeg({
    segments: airlines.map(([airlineCode, airlineName]) => aFlightSegment({ airlineCode, airlineName })),
  });

test.each([
  [
    'one airline twice',
    [
      ['BW', 'Britannic'],
      ['BW', 'Britannic'],
    ],
    ['BW'],
    'Britannic',
  ],
  [
    'two airlines',
    [
      ['BW', 'Britannic'],
      ['HK', 'Hikari'],
    ],
    ['BW', 'HK'],
    'Britannic, Hikari',
  ],
  [
    'two airlines of one name',
    [
      ['S9', 'Solanda'],
      ['S8', 'Solanda'],
    ],
    ['S9', 'S8'],
    'Solanda',
  ],
  [
    'more airlines',
    [
      ['BW', 'a'],
      ['HK', 'b'],
      ['S9', 'c'],
    ],
    ['MULTI'],
    'Multiple Airlines',
  ],
] satisfies [string, [string, string][], string[], string][])(
  'names %s',
  async (_, airlines, codes, names) => {
    await show({ outbound: flownBy(...airlines) });
    expect(screen.getByTestId('FlightLegSegmentOutboundAirlines')).toHaveTextContent(names);
    expect(screen.getAllByTestId(/^FlightLegSegmentOutboundAirline[^s]/)).toHaveLength(codes.length);
    for (const code of codes) {
      expect(screen.getByTestId(`FlightLegSegmentOutboundAirline${code}`)).toBeOnTheScreen();
    }
  },
);

test('a leg with stops tells how long the traveller waits, and that it lands a day later', async () => {
  const first = aFlightSegment({ arrivalTime: '2027-03-07T12:00:00' });
  const second = aFlightSegment({
    departureTime: '2027-03-07T13:05:00',
    arrivalTime: '2027-03-08T01:10:00',
    arrivalIataCode: 'SYD',
  });
  await show({
    outbound: aFlightLeg({ segments: [first, second], duration: 910, dayDifferenceToDisplay: '+1' }),
  });
  expect(screen.getByTestId('FlightLegStopsOutbound')).toHaveTextContent('1 stop (1h 5m)');
  expect(screen.getByTestId('#0Stop')).toBeOnTheScreen();
  expect(screen.queryByTestId('#1Stop')).toBeNull();
  expect(screen.getByTestId('FlightLegDurationOutbound')).toHaveTextContent('15h 10m');
  expect(screen.getByTestId('FlightLegDurationOutboundMoonIcon')).toBeOnTheScreen();
  expect(screen.getByText('01:10')).toBeOnTheScreen();
  expect(screen.getByTestId('FlightLegSegmentOutboundArrivalDayDifference')).toHaveTextContent('+1');
});

test('marks the two airports of a return flight that leaves from elsewhere', async () => {
  await show({ inbound: aReturnLeg(), hasDifferentDepartureAirport: true });
  const isMarked = (end: string) =>
    StyleSheet.flatten(screen.getByTestId(`FlightLegSegment${end}IataCode`).props.style).color ===
    Color.warning800;
  expect(
    ['OutboundDeparture', 'OutboundArrival', 'InboundDeparture', 'InboundArrival'].map(isMarked),
  ).toEqual([false, true, true, false]);
});

test('without luggage there is only the airline', async () => {
  await show({ outbound: aFlightLeg({ baggage: undefined }) });
  expect(screen.queryByTestId(/Baggage/)).toBeNull();
  expect(screen.getByText('Britannic Airways')).toBeOnTheScreen();
});
