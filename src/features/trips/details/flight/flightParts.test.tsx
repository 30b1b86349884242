import '../../../../app/registrationRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { linkOpener } from '../../../../platform/linkOpener';
import {
  type BookingFlightAirline,
  BookingFlightETicketStatus,
  BookingFlightLuggageType,
  BookingFlightPassengerType,
  BookingFlightSupplier,
} from '../../bookingRecords';
import { aBookedLeg, aBookedSegment } from '../../tripBuilders';
import { FlightLegScheduleActionsBox } from './FlightLegScheduleActionsBox';
import { FlightLegScheduleCard } from './FlightLegScheduleCard';
import { FlightLuggageDisclaimer } from './FlightLuggageDisclaimer';
import { FlightPassengerCard } from './FlightPassengerCard';

const nothing = () => undefined;

const place = (iataCode: string, date: string) => ({
  airport: { iataCode, name: iataCode, city: iataCode },
  date,
});

test('the schedule tells the wait between flights, over midnight too', async () => {
  const segments = [
    aBookedSegment({
      departure: place('FCO', '2027-03-07T20:00:00'),
      arrival: place('ORY', '2027-03-07T23:10:00'),
      airline: { code: 'FR' },
      flight: { number: 'FR1234' },
    }),
    aBookedSegment({
      segmentId: 2,
      departure: place('ORY', '2027-03-08T07:05:00'),
      arrival: place('LHR', '2027-03-08T08:00:00'),
    }),
  ];
  await renderWithProviders(
    <FlightLegScheduleCard leg={aBookedLeg({ segments })} onPnrPress={nothing} onEticketPress={nothing} />,
  );
  for (const text of ['Flight FR1234', '+1 DAY', 'Connection time 7h 55m', '1 stop']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test.each([
  { eTicketStatus: BookingFlightETicketStatus.None, assistanceCode: undefined, buttons: 0 },
  { eTicketStatus: BookingFlightETicketStatus.None, assistanceCode: 'A1', buttons: 1 },
  { eTicketStatus: BookingFlightETicketStatus.Pending, assistanceCode: 'A1', buttons: 2 },
])('a leg offers what it has: %p', async ({ buttons, ...changes }) => {
  const leg = aBookedLeg({ confirmationCode: undefined, ...changes });
  await renderWithProviders(
    <FlightLegScheduleActionsBox leg={leg} onPnrPress={nothing} onEticketPress={nothing} />,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

test('a passenger card opens to what may be taken along', async () => {
  const [passenger] = aBookedLeg().passengers;
  await renderWithProviders(
    <FlightPassengerCard
      leg={aBookedLeg()}
      passenger={{
        ...passenger,
        type: BookingFlightPassengerType.Child,
        birthDate: '1990-02-28',
        luggage: [
          { type: BookingFlightLuggageType.HandBag, amount: 2, size: '40 x 30 x 20 cm', weight: '8 kg' },
          { type: BookingFlightLuggageType.CheckedLuggage, amount: 0 },
        ],
      }}
    />,
  );
  expect(screen.getByText('Child  •  28/02/1990')).toBeOnTheScreen();
  // Closed, nobody hears of it.
  expect(screen.queryByText('2 x small bag')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { expanded: false }));
  for (const text of ['2 x small bag', '40 x 30 x 20 cm, 8 kg', 'No checked luggage']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

describe('the luggage disclaimer', () => {
  const policy = 'https://britannic.example/luggage';
  const open = jest.spyOn(linkOpener, 'open').mockRejectedValue(new Error('refused'));
  const show = (airlines: BookingFlightAirline[], supplier = BookingFlightSupplier.Unknown) =>
    renderWithProviders(
      <FlightLuggageDisclaimer
        leg={{ supplier, segments: airlines.map((airline) => aBookedSegment({ airline })) }}
      />,
    );

  test.each([
    { airlines: [{ code: 'BW' }], text: /check the airline’s website/, links: 0 },
    { airlines: [{ code: 'BW', name: 'Britannic' }, { code: 'GL' }], text: /Britannic's website/, links: 0 },
    {
      airlines: [
        { code: 'BW', name: 'Britannic', luggagePolicyUrl: policy },
        { code: 'GL', name: 'Gallia' },
      ],
      text: /check each airline’s website/,
      links: 1,
    },
  ])('names the airlines that have a name: %p', async ({ airlines, text, links }) => {
    await show(airlines);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(screen.queryAllByRole('link')).toHaveLength(links);
  });

  test('opens the page of the offline integration, and nothing without an address', async () => {
    const { unmount } = await show([{ code: 'FR' }], BookingFlightSupplier.RyanairOfflineIntegration);
    await fireEvent.press(screen.getByRole('link'));
    expect(open).not.toHaveBeenCalled();
    await unmount();
    await show([{ code: 'FR', luggagePolicyUrl: policy }], BookingFlightSupplier.RyanairOfflineIntegration);
    await fireEvent.press(screen.getByRole('link'));
    expect(open).toHaveBeenCalledWith(policy);
  });
});
