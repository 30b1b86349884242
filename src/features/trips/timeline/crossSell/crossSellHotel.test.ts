import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import { dateToUnixConverter } from '../../../../core/services/dates/dateServices';
import { UTCTimestampAdapter } from '../../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { BookingProductType, BookingStatus } from '../../bookingRecords';
import { aBookedLeg, aBookedReturnLeg, aBooking } from '../../tripBuilders';
import {
  _getBookingMaxStayDuration,
  _openCrossSellHotel,
  _shouldShowCrossSellHotel,
  type CrossSellOptions,
} from './crossSellHotel';

const datesInUtc = new UnixDateGenerator(new UTCTimestampAdapter());
const at = (date: string) => Date.parse(`${date}Z`) / 1000;

// These hold in every time zone. Run them with TZ set to America/Los_Angeles, too.
test.each([
  { name: 'a confirmed flight to come', isShown: true },
  { name: 'the switch off', isOn: false, isShown: false },
  { name: 'a past flight', isUpcoming: false, isShown: false },
  { name: 'a cancelled flight', status: BookingStatus.Cancelled, isShown: false },
  { name: 'a package', productType: BookingProductType.DynamicPackage, isShown: false },
  {
    name: 'a journey within one day',
    startJourneyDate: '2027-03-07T00:30:00',
    endJourneyDate: '2027-03-07T23:30:00',
    isShown: false,
  },
  {
    name: 'a journey over midnight',
    startJourneyDate: '2027-03-07T23:30:00',
    endJourneyDate: '2027-03-08T00:30:00',
    isShown: true,
  },
])('$name: offered $isShown', ({ name, isOn = true, isShown, ...changes }) => {
  const isEnabled = (flag: FeatureFlagKey) => isOn && flag === FeatureFlagKey.CrossSelling;
  expect(_shouldShowCrossSellHotel(dateToUnixConverter, datesInUtc, isEnabled, aBooking(changes))).toBe(
    isShown,
  );
});

test('the nights lie between the days of landing and leaving, whatever the hours', () => {
  const booking = aBooking({
    flight: {
      legs: [
        aBookedLeg({ arrivalTime: at('2027-05-01T23:45:00') }),
        aBookedReturnLeg({ departureTime: at('2027-05-05T00:15:00') }),
      ],
    },
  });
  const getDates = ({ flight }: typeof booking): [number, number] => [
    flight?.legs[0].arrivalTime ?? 0,
    flight?.legs[1].departureTime ?? 0,
  ];
  expect(_getBookingMaxStayDuration(getDates, datesInUtc, booking)).toBe(4);
});

test('a booking without a flight opens and logs nothing', () => {
  const [showResults, log] = [jest.fn(), jest.fn()];
  const options: CrossSellOptions = {
    subsource: 'S01PDB10S03RR01',
    screenName: 'Booking_List',
    label: 'CTA',
  };
  _openCrossSellHotel(showResults, () => undefined, jest.fn(), { log }, aBooking(), options);
  expect([showResults.mock.calls, log.mock.calls]).toEqual([[], []]);
});
