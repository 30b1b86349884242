/*
 * Runs the app's own repositories against the sandbox and checks that they understand its trips.
 * The registrations are imported for their effect alone, the connection is set up as the file
 * loads, and each test then poses as a traveller with a token made on the spot. A shared helper
 * loads the list first and takes from it the ids whose details it asks for. One group of tests
 * covers many travellers broadly; the last looks closely at a single trip.
 */
import '../../src/app/registrationRoot';
import { diContainer } from '../../src/core/di/container';
import { ServiceKeys } from '../../src/core/di/serviceKeys';
import { encryptedAuthenticationTokenProvider } from '../../src/core/networking/tokens/encryptedAuthenticationTokenProvider';
import { BookingFlightBoardingPassStatus } from '../../src/features/trips/bookingRecords';
import { connectToSandbox } from '../../testing/connectToSandbox';
import { inSeconds, issueToken } from '../tokens';
import { busiestTraveller, people } from '../world/people';

// The trips of the sandbox's travellers as the app itself reads them.

jest.setTimeout(30_000);

connectToSandbox();

/**
 * Goes through the container, so the repositories are the ones the app is registered with. It
 * returns the whole list, but details for no more than its first ten trips.
 */
async function loadTripsOf(id: string) {
  // Stands in for signing in. The token is good for 600 seconds, and it is accepted only if the
  // sandbox that reads it uses the same signing key as this process.
  const token = issueToken({ use: 'access', sub: id, exp: inSeconds(600) });
  // Replaces the stored token. The provider is asked in two ways: bare gives the token alone,
  // otherwise "bearer " goes before it. Calling the helper again replaces the earlier answer, so
  // each test gets its own traveller.
  jest
    .spyOn(encryptedAuthenticationTokenProvider, 'get')
    .mockImplementation(async (isBare) => (isBare ? token : `bearer ${token}`));
  const list = await diContainer.get(ServiceKeys.TripsListRepository)(true);
  // Keeps the request small for the traveller with 200 trips; a list of seven is asked for in
  // full.
  const ids = list.slice(0, 10).map((trip) => trip.id);
  const details = await diContainer.get(ServiceKeys.TripDetailsRepository)(ids, true, true);
  return { list, details };
}

/**
 * People without a country code in their profile are left out.
 */
const travellers = people.filter(({ profile }) => profile.countryCode);
test.each(travellers.map(({ email, id }) => [email, id]))(
  'the app can read every trip of %s',
  async (_email, id) => {
    const { list, details } = await loadTripsOf(id);
    expect(list).toHaveLength(id === busiestTraveller ? 200 : 7);
    // Each leg of the flight must become one itinerary, with the same id and in the same order. A
    // trip without a flight must have none, hence the empty list as the fallback.
    for (const { legacy, itineraries } of details) {
      expect(itineraries.map((one) => one.id)).toEqual(legacy.flight?.legs.map(({ legId }) => legId) ?? []);
    }
  },
);

test('one trip has every kind of service, and a passenger without a boarding pass', async () => {
  const { list } = await loadTripsOf(people[0].id);
  // Found by its transfer, not by its position, so the order of the list may change. Only the
  // first match is looked at.
  const full = list.find(({ legacy }) => legacy.ancillaries?.transfer)?.legacy;
  // This also holds for an empty object, so it says nothing if no trip was found. The next
  // expectation covers that case: a missing phone number doesn't match the pattern.
  expect(Object.values(full?.ancillaries ?? {}).every(Boolean)).toBe(true);
  expect(full?.ancillaries?.transfer?.reconfirmationPhoneNumber).toMatch(/^\+[1-9]/);
  expect(full?.hotel?.images).toHaveLength(2);
  const [out, back] = full?.flight?.legs ?? [];
  expect(out.segments).toHaveLength(2);
  expect(out.checkIn.status).toBe(BookingFlightBoardingPassStatus.Done);
  // Compares whether there is a document, not its address, and fixes the number and order of
  // passengers: the first two have one, the third doesn't. The leg counts as done all the same, as
  // checked just before.
  expect(out.checkIn.boardingPass?.passengers?.map((one) => Boolean(one.boardingPassDocUrl))).toEqual([
    true,
    true,
    false,
  ]);
  // The way back differs from the way out, so one trip shows the app two states of the check-in.
  expect(back.checkIn.status).toBe(BookingFlightBoardingPassStatus.MissingInfo);
});
