import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Resource } from '../../../core/resource';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { forgetTraveller } from '../../../core/stores/createStore';
import { flightStore } from '../../../core/stores/flightStore';
import { userStore } from '../../../core/stores/userStore';
import { ContactInfo } from '../../../core/user/contactInfo';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { TravelBuddy } from '../../../core/user/travelBuddy';
import { AccountIdentifiers, User } from '../../../core/user/user';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { PersonalDetailsFieldType, TravelDocumentsFieldType } from '../../../ui/forms/fieldTypes';
import { aFlightOffer, aFlightPrice } from '../../flights/flightBuilders';
import { FlightError, NO_ANSWER } from '../../flights/flightError';
import { aPlace } from '../../search/model/searchBuilders';
import { TravelDocument, Traveller } from '../cart/traveller';
import { loadCartPrice } from '../steps/quoteAgain';
import { flightFunnelStore } from '../store/flightFunnelStore';
import FlightCheckoutTravellersScreen from './FlightCheckoutTravellersScreen';

const day = (text: string) => Date.parse(text) / 1000;
const aPerson = (name: string, birthDate = '1990-05-17') =>
  new PersonalDetails('F', name, 'Lind', undefined, day(birthDate));
const owner = new User(new AccountIdentifiers('1', 'hash'), 'google', aPerson('Olga'), new ContactInfo());
const ada = new TravelBuddy(0, aPerson('Ada'));
const kim = new TravelBuddy(1, aPerson('Kim', '2020-05-17'));

const names = [PersonalDetailsFieldType.Name, PersonalDetailsFieldType.Surname];
const aConfiguration = (documentFields: TravelDocumentsFieldType[] = []) => {
  const fields = {
    mandatoryPersonalDetailFields: names,
    mandatoryTravelDocumentFields: documentFields,
    allowedDocumentTypes: [],
  };
  return new Resource({
    travellers: { adult: fields, child: fields, infant: fields },
    contact: { mandatoryBaseFields: [], mandatoryAddressFields: [] },
  });
};

const addTravellers = jest.fn<Promise<boolean>, [readonly Traveller[], ...unknown[]]>();
const loadFlightPrice = jest.fn<Promise<void>, []>();
const { navigationRef } = navigationService;
const Other = () => null;

type Checkout = { adults?: number; ages?: number[]; owner?: User; buddies?: TravelBuddy[] };

async function open({ adults = 1, ages = [], owner: user, buddies = [] }: Checkout = {}) {
  flightStore.setState({
    searchPreferences: {
      origin: aPlace({ code: 'FCO' }),
      destination: aPlace({ code: 'LON' }),
      adultsNumber: adults,
      children: ages.map((age) => ({ age })),
      departureDate: day('2027-03-07'),
      flightClass: 'A',
      vtSubSource: '',
    },
  });
  await encryptedTravelBuddiesStorage.save('hash', buddies);
  userStore.setState({ user: new Resource(user), travelBuddies: buddies });
  await renderWithProviders(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'FlightContactInfo' }, { name: 'FlightCartTravellers' }] }}
    >
      <RootStack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <RootStack.Screen name="FlightContactInfo" component={Other} />
        <RootStack.Screen name="FlightCartTravellers" component={FlightCheckoutTravellersScreen} />
        <RootStack.Screen name="FlightCartWebView" component={Other} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
const goBackAndOn = async () => {
  await act(async () => navigationRef.current?.goBack());
  await act(async () => jest.runOnlyPendingTimers());
  await act(async () => navigationRef.current?.navigate('FlightCartTravellers'));
};
const type = async (label: string, text: string, form = 0) =>
  fireEvent.changeText(screen.getAllByLabelText(label)[form], text);
const typeNames = async (name: string, form = 0) => {
  await type('First name(s)', name, form);
  await type('Surname(s)', 'Lind', form);
};
const tapContinue = () =>
  act(async () => {
    fireEvent.press(screen.getByLabelText('Continue'));
    await jest.advanceTimersByTimeAsync(1);
  });
const sentNames = () => addTravellers.mock.lastCall?.[0].map(({ personalDetails }) => personalDetails?.name);
const cards = () => screen.queryAllByTestId(/TravellerCardView$/);
const refuse = (...inputErrors: string[]) =>
  act(async () => {
    const { travellers } = flightFunnelStore.getState();
    flightFunnelStore.setState({
      travellers: travellers.failure({ code: FlightError.INPUT_ERROR, inputErrors }),
    });
  });

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2027-01-01') });
  addTravellers.mockReset().mockResolvedValue(true);
  loadFlightPrice.mockReset();
  flightFunnelStore.setState({
    ...flightFunnelStore.getInitialState(),
    flight: aFlightOffer(),
    flightPrice: aFlightPrice(),
    cartId: 'cart-1',
    cartConfiguration: aConfiguration(),
    cartQuotation: new Resource<true>(true),
    addTravellers,
    loadFlightPrice,
  });
});
afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test('a family is sent in the order of its forms, and led to the payment', async () => {
  await open({ adults: 2, ages: [1, 5] });
  const subtitles = ['Adult (12+)', 'Adult (12+)', 'Child (2-11)', 'Infant (0-23m)'];
  expect(screen.getAllByText(/ \(.*\)$/).map((text) => text.props.children)).toEqual(subtitles);
  await typeNames('Ann');
  await tapContinue();
  expect(addTravellers).not.toHaveBeenCalled();
  expect(screen.getByText('One or more fields need attention')).toBeOnTheScreen();
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(6);
  for (const [position, name] of ['Ann', 'Bob', 'Cleo', 'Dan'].entries()) {
    await typeNames(name, position);
  }
  await tapContinue();
  expect(sentNames()).toEqual(['Ann', 'Bob', 'Cleo', 'Dan']);
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe('FlightCartWebView');
});

test('what was typed is still there after a step back, without its error', async () => {
  await open({ adults: 2 });
  await typeNames('Ann');
  await type('First name(s)', 'B0b', 1);
  await refuse('TRAVELLER_NAME');
  await goBackAndOn();
  const fields = screen.getAllByLabelText('First name(s)');
  expect(fields.map(({ props }) => props.defaultValue)).toEqual(['Ann', 'B0b']);
  expect(flightFunnelStore.getState().travellers.hasError()).toBe(false);
});

test.each([
  ['are there for the flight that is taken instead', () => undefined, ['Ann', 'Bob']],
  ['leave with who signs out', forgetTraveller, undefined],
])('travellers of results that became too old %s', async (_name, meanwhile, expected) => {
  await open({ adults: 2 });
  await typeNames('Ann');
  await typeNames('Bob', 1);
  await act(async () =>
    flightFunnelStore.setState({ fares: new Resource<never>().failure(FlightError.SESSION_EXPIRED) }),
  );
  expect(screen.getByText('Refresh results')).toBeOnTheScreen();
  await act(async () => navigationRef.current?.goBack());
  await act(async () => jest.runOnlyPendingTimers());
  meanwhile();
  // As a new cart begins.
  flightFunnelStore.setState({ fares: new Resource(), travellers: new Resource() });
  await act(async () => navigationRef.current?.navigate('FlightCartTravellers'));
  await tapContinue();
  expect(sentNames()).toEqual(expected);
});

test('a link that begins another search while this flight is being paid changes nothing here', async () => {
  await open({ adults: 2 });
  const total = screen.getByText(/ total$/).props.children;
  await typeNames('Ann');
  await typeNames('Bob', 1);
  await tapContinue();
  const { searchPreferences } = flightStore.getState();
  await act(async () =>
    flightStore.setState({
      searchPreferences: searchPreferences && { ...searchPreferences, adultsNumber: 1 },
    }),
  );
  await act(async () => navigationRef.current?.goBack());
  expect(screen.getByText(/ total$/)).toHaveTextContent(total);
  await tapContinue();
  expect(addTravellers).toHaveBeenCalledTimes(2);
  expect(sentNames()).toEqual(['Ann', 'Bob']);
});

test('who has gone back while the travellers were sent stays there', async () => {
  let answer = (_isSent: boolean) => undefined as unknown;
  addTravellers.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await open();
  await typeNames('Ann');
  await tapContinue();
  await act(async () => navigationRef.current?.goBack());
  await act(async () => answer(true));
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe('FlightContactInfo');
});

test.each([
  ['name', 'TRAVELLER_NAME', 'First name(s)'],
  ['document', 'TRAVELLER_DOCUMENT_NUMBER', 'Document number'],
])('a refused %s holds Continue back until it is changed', async (_, code, label) => {
  flightFunnelStore.setState({
    cartConfiguration: aConfiguration([TravelDocumentsFieldType.documentNumber]),
  });
  await open();
  await typeNames('Ann1');
  await type('Document number', 'X1');
  await refuse(code);
  expect(screen.getByText('Something went wrong. Check your details and try again.')).toBeOnTheScreen();
  await tapContinue();
  expect(addTravellers).not.toHaveBeenCalled();
  await type(label, 'Eve');
  await tapContinue();
  expect(JSON.stringify(addTravellers.mock.lastCall)).toContain('"Eve"');
});

test.each([
  ['of a chosen person', 'TRAVELLER_NAME'],
  ['that no field knows', 'TRAVELLER_SHOE_SIZE'],
])('a refusal %s does not hold Continue back', async (_, code) => {
  await open({ owner });
  expect(cards()).toHaveLength(1);
  await refuse(code);
  await tapContinue();
  expect(sentNames()).toEqual(['Olga']);
});

describe('the cart’s quotation', () => {
  const quoteCart = jest.fn(async () => undefined);
  const failWith = (error: unknown) =>
    act(async () => flightFunnelStore.setState({ cartQuotation: new Resource<true>().failure(error) }));
  beforeEach(() => {
    quoteCart.mockClear();
    flightFunnelStore.setState({ quoteCart });
  });

  test('refused, ends the step, which begins again with what was typed', async () => {
    await open();
    await typeNames('Ann');
    await failWith(500);
    expect(screen.getByText('Search again')).toBeOnTheScreen();
    await act(async () => navigationRef.current?.goBack());
    await act(async () => jest.runOnlyPendingTimers());
    flightFunnelStore.setState({ cartQuotation: new Resource<true>(true) });
    await act(async () => navigationRef.current?.navigate('FlightCartTravellers'));
    await tapContinue();
    expect(sentNames()).toEqual(['Ann']);
  });

  test('lost with the connection, is asked for again when that is back, and at Continue', async () => {
    const subscribe = jest.spyOn(localNetworkUtility, 'subscribe');
    await open();
    await typeNames('Ann');
    await failWith(NO_ANSWER);
    expect(quoteCart).not.toHaveBeenCalled();
    await act(async () => subscribe.mock.lastCall?.[0].onOnline());
    expect(quoteCart).toHaveBeenCalledTimes(1);
    await tapContinue();
    expect(quoteCart).toHaveBeenCalledTimes(2);
    expect(sentNames()).toEqual(['Ann']);
  });
});

describe('the price in the cart', () => {
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const openRoute = () => navigationRef.current?.getCurrentRoute()?.name;
  const fail = async (code = FlightError.GENERIC_ERROR) =>
    flightFunnelStore.setState({ fares: new Resource<never>().failure(code) });
  const rise = async () => {
    await new Promise((resolve) => setTimeout(resolve, 8000));
    flightFunnelStore.setState({
      fares: new Resource<never[]>([]),
      flightPrice: aFlightPrice({ amountAsNumber: 15_000 }),
      priceDifference: '€5.00',
      hasPriceIncreased: true,
    });
  };

  test.each([
    ['late', [rise]],
    ['only when asked for again', [() => fail(), rise]],
  ])('is told before the payment when it comes %s and is higher', async (_, calls) => {
    for (const call of calls) {
      loadFlightPrice.mockImplementationOnce(call);
    }
    void loadCartPrice();
    await open();
    await typeNames('Ann');
    await tapContinue();
    await pass(8000);
    expect(screen.getByText('The price has gone up by €5.00.')).toBeOnTheScreen();
    // An impatient tap is no answer to what has just appeared.
    await tapContinue();
    await pass(1000);
    expect(openRoute()).toBe('FlightCartTravellers');
    await tapContinue();
    expect(openRoute()).toBe('FlightCartWebView');
  });

  test.each([
    ['a flight that the cart takes no more', FlightError.SESSION_EXPIRED, true, 1],
    ['a page that can’t load', FlightError.GENERIC_ERROR, false, 2],
  ])('leads nobody to the payment: %s', async (_, code, isConnected, calls) => {
    const hasConnection = jest
      .spyOn(localNetworkUtility, 'hasNetworkConnection')
      .mockReturnValue(isConnected);
    loadFlightPrice.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      await fail(code);
    });
    void loadCartPrice();
    await open();
    await typeNames('Ann');
    await tapContinue();
    await pass(2000);
    expect(openRoute()).toBe('FlightCartTravellers');
    expect(loadFlightPrice).toHaveBeenCalledTimes(calls);
    hasConnection.mockRestore();
  });

  test('holds nobody back for more than ten seconds', async () => {
    loadFlightPrice.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 60_000)));
    await open();
    await typeNames('Ann');
    await tapContinue();
    await pass(9000);
    expect(openRoute()).toBe('FlightCartTravellers');
    await pass(1000);
    expect(openRoute()).toBe('FlightCartWebView');
  });
});

describe('signed in', () => {
  test('offers everybody once, to the forms of their age', async () => {
    await open({ adults: 2, ages: [6], owner, buddies: [ada, kim] });
    const chips = () =>
      screen
        .queryAllByTestId('TravellerChip')
        .map((chip) => within(chip).queryAllByText(/ L\.$|Myself/)[0].props.children);
    expect(cards()).toHaveLength(1);
    expect(chips()).toEqual(['Ada L.', 'Kim L.']);
    await fireEvent.press(screen.getByText('Ada L.'));
    expect(chips()).toEqual(['Kim L.']);
    await fireEvent.press(screen.getByLabelText('Delete, Olga Lind'));
    expect(chips()).toEqual(['Myself', 'Kim L.']);
    await fireEvent.press(screen.getByLabelText('Delete, Ada Lind'));
    expect(chips()).toEqual(['Myself', 'Ada L.', 'Myself', 'Ada L.', 'Kim L.']);
  });

  test('who has booked for somebody else does not travel instead after a step back', async () => {
    await open({ owner });
    await fireEvent.press(screen.getByLabelText('Delete, Olga Lind'));
    await typeNames('Ann');
    await goBackAndOn();
    expect(cards()).toHaveLength(0);
    await tapContinue();
    expect(sentNames()).toEqual(['Ann']);
  });

  test('nor becomes a companion of their own, having chosen the second place', async () => {
    await open({ adults: 2, owner, buddies: [ada] });
    await fireEvent.press(screen.getByLabelText('Delete, Olga Lind'));
    await typeNames('Ann');
    await fireEvent.press(screen.getAllByText('Myself')[1]);
    await goBackAndOn();
    expect(screen.getByLabelText('Delete, Olga Lind')).toBeOnTheScreen();
    expect(screen.queryByText('Myself')).toBeNull();
    await tapContinue();
    expect(sentNames()).toEqual(['Ann', 'Olga']);
    expect(userStore.getState().travelBuddies.map(({ personalDetails }) => personalDetails.name)).toEqual([
      'Ada',
      'Ann',
    ]);
  });

  test('the document stays when a companion makes room for a typed traveller', async () => {
    flightFunnelStore.setState({
      cartConfiguration: aConfiguration([TravelDocumentsFieldType.documentNumber]),
      travellers: new Resource([new Traveller(ada.personalDetails, new TravelDocument())]),
    });
    await open({ owner, buddies: [ada] });
    await type('Document number', 'X123');
    await fireEvent.press(screen.getByLabelText('Delete, Ada Lind'));
    await typeNames('Ann');
    await goBackAndOn();
    await tapContinue();
    expect(addTravellers.mock.lastCall?.[0][0].travelDocument?.number).toBe('X123');
  });

  test('typed travellers become companions, unless their switch is off', async () => {
    await open({ adults: 3, owner, buddies: [ada] });
    await typeNames('Ann', 0);
    await typeNames('Bob', 1);
    await fireEvent(screen.getAllByLabelText('Save traveller details')[1], 'valueChange', false);
    // Also after a step back.
    await goBackAndOn();
    await tapContinue();
    expect(userStore.getState().travelBuddies.map(({ personalDetails }) => personalDetails.name)).toEqual([
      'Ada',
      'Ann',
    ]);
    expect(cards()).toHaveLength(0);
    await act(async () => navigationRef.current?.goBack());
    expect(cards()).toHaveLength(2);
  });
});
