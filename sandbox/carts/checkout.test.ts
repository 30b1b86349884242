import '../../src/app/registrationRoot';
import { encryptedStorageMPTokenProvider } from '../../src/core/networking/tokens/encryptedStorageMPTokenProvider';
import { flightStore } from '../../src/core/stores/flightStore';
import { Phone, PhonePrefix } from '../../src/core/user/contactInfo';
import { PersonalDetails } from '../../src/core/user/personalDetails';
import { CheckoutContactInfo } from '../../src/features/checkout/cart/checkoutContactInfo';
import { CheckoutFareRank } from '../../src/features/checkout/cart/checkoutFare';
import { createFlightCartService } from '../../src/features/checkout/cart/createFlightCartService';
import { Traveller } from '../../src/features/checkout/cart/traveller';
import { flightFunnelStore } from '../../src/features/checkout/store/flightFunnelStore';
import { getSanitizedFlightSearchPreferences } from '../../src/features/flights/actions/getSanitizedFlightSearchPreferences';
import { searchFlight } from '../../src/features/flights/actions/searchFlight';
import { aPlace } from '../../src/features/search/model/searchBuilders';
import { connectToSandbox } from '../../testing/connectToSandbox';
import { issueToken } from '../tokens';

// The app's own checkout, from the results to the payment page.

jest.setTimeout(30_000);

const DAY = 24 * 60 * 60;
connectToSandbox();
beforeAll(() => {
  // Node has no encrypted storage to keep the session in.
  jest.spyOn(encryptedStorageMPTokenProvider, 'get').mockResolvedValue(issueToken({ uuid: 'device-1' }));
});

const people = { adultsNumber: 1, children: [{ age: 1 }] };
const ids = ['search', 'app', 'click'] as const;
const checkout = () => flightFunnelStore.getState();

test('contact, travellers and a fare reach the payment page at the price of the last step', async () => {
  const departureDate = Math.floor(Date.now() / 1000) + 60 * DAY;
  const search = getSanitizedFlightSearchPreferences({
    origin: aPlace({ code: 'ROM' }),
    destination: aPlace({ code: 'LON' }),
    departureDate,
    returnDate: departureDate + 7 * DAY,
    ...people,
    flightClass: 'A',
    vtSubSource: '',
  });
  await searchFlight(search);
  const [flight] = flightStore.getState().searchResource.data ?? [];
  checkout().chooseFlight(flight);
  checkout().chooseFlightPriceType('STD');
  await checkout().createCart(people, flightStore.getState().searchId ?? '', 'app', 'click');
  expect(checkout().cartQuotation.data).toBe(true);
  expect(checkout().cartConfiguration.data?.travellers.infant.mandatoryPersonalDetailFields).toContain(
    'BIRTH_DATE',
  );

  const phone = new Phone(new PhonePrefix('+39', 'IT', ''), '3401234567');
  const contact = new CheckoutContactInfo('Ada', 'Lee', 'ada@refused.example', phone);
  expect(await checkout().addContactInfo(contact, ...ids)).toBe(false);
  expect(checkout().contactInfo.error).toEqual({ code: 400, inputErrors: ['CONTACT_EMAIL'] });
  contact.email = 'ada@mail.example';
  expect(await checkout().addContactInfo(contact, ...ids)).toBe(true);
  const travellers = ['Ada', 'Bo'].map(
    (name) => new Traveller(new PersonalDetails('F', name, 'Lee', undefined, DAY)),
  );
  expect(await checkout().addTravellers(travellers, ...ids)).toBe(true);

  await checkout().loadFares(...ids);
  const fares = checkout().fares.data ?? [];
  expect(fares.map(({ rank }) => rank)).toEqual([0, 1, 2]);
  expect(checkout()).toMatchObject({ priceDifference: null, hasPriceIncreased: false });
  const flexible = fares[CheckoutFareRank.flexible];
  expect(flexible.includedServices?.filter(({ included }) => included)).toHaveLength(2);
  const premium = fares[CheckoutFareRank.premium];
  // An answer that the store never got: the cart takes no second fare before the first is found and removed.
  await createFlightCartService().addFare(premium, checkout().cartId ?? '');
  expect(await checkout().addFare(premium, ...ids)).toBe(false);
  for (const fare of [premium, flexible]) {
    expect(await checkout().addFare(fare, ...ids)).toBe(true);
  }

  const payment = checkout().checkoutUrl?.replace('https:/', `${process.env.EXPO_PUBLIC_SANDBOX}/~`) ?? '';
  const page = await (await fetch(payment)).text();
  expect(page).toContain('Ada Lee, Bo Lee');
  const total = ((flexible.totalPrice.amountAsNumber * 2) / 100).toLocaleString('en-GB', {
    minimumFractionDigits: 2,
  });
  expect(page).toContain(`class="price">€${total}<`);
});
