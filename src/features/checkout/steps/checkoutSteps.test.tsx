import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { forgetTraveller } from '../../../core/stores/createStore';
import { flightStore } from '../../../core/stores/flightStore';
import { userStore } from '../../../core/stores/userStore';
import { UserSubscription } from '../../../core/user/userSubscription';
import { CheckoutFunnelNavigationHelper } from '../../../navigation/helpers/checkoutFunnelNavigationHelper';
import { navigationService } from '../../../navigation/navigationService';
import type { RouteName } from '../../../navigation/rootParamList';
import { RootStack } from '../../../navigation/rootStack';
import { AddressFieldType, ContactInfoFieldType } from '../../../ui/forms/fieldTypes';
import { aFlightOffer, aFlightPrice } from '../../flights/flightBuilders';
import { aPlace } from '../../search/model/searchBuilders';
import { CheckoutFare, CheckoutFareRank } from '../cart/checkoutFare';
import { CheckoutStep } from '../store/checkoutStep';
import type { FlightFunnelState } from '../store/flightFunnelState';
import { flightFunnelStore } from '../store/flightFunnelStore';
import FlightCheckoutContactDetailsScreen from './contact/FlightCheckoutContactDetailsScreen';
import FlightCheckoutFaresScreen from './fares/FlightCheckoutFaresScreen';
import { FlightCartHeader } from './header/FlightCartHeader';

const Other = () => <Text>other</Text>;
const enabled = new Set<string>();
diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => (flag) => enabled.has(flag));

const actions = {
  createCart: jest.fn(),
  quoteCart: jest.fn(),
  addContactInfo: jest.fn(),
  loadFares: jest.fn(),
  loadFlightPrice: jest.fn(),
  addFare: jest.fn(),
};

/** The last route is the one to look at. */
async function open(...names: RouteName[]) {
  await renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      initialState={{ index: names.length - 1, routes: names.map((name) => ({ name })) }}
    >
      <RootStack.Navigator
        screenOptions={{ animation: 'none', header: (properties) => <FlightCartHeader {...properties} /> }}
      >
        <RootStack.Screen name="MainBottomTab" component={Other} />
        <RootStack.Screen name="FlightResults" component={Other} />
        <RootStack.Screen
          name="FlightContactInfo"
          component={FlightCheckoutContactDetailsScreen}
          initialParams={{ currentCheckoutStep: CheckoutStep.contactInfo }}
        />
        <RootStack.Screen name="FlightCartTravellers" component={Other} />
        <RootStack.Screen
          name="FlightCartFareScreen"
          component={FlightCheckoutFaresScreen}
          initialParams={{ currentCheckoutStep: CheckoutStep.fares }}
        />
        <RootStack.Screen
          name="FlightCartWebView"
          component={Other}
          initialParams={{ currentCheckoutStep: CheckoutStep.webview }}
        />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
const openScreens = () => navigationService.getState()?.routes.map(({ name }) => name);
/** Also what a press or an opening screen starts, as far as nothing holds it up. */
const settle = (start?: () => unknown) =>
  act(async () => {
    await start?.();
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
const goOn = () => settle(() => fireEvent.press(screen.getByRole('button', { name: 'Continue' })));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

beforeEach(() => {
  jest.resetAllMocks();
  forgetTraveller();
  enabled.clear();
  flightStore.setState({
    searchPreferences: {
      origin: aPlace({ code: 'FCO' }),
      destination: aPlace({ code: 'LON' }),
      adultsNumber: 2,
      children: [{ age: 1 }],
      flightClass: 'A',
      vtSubSource: '',
    },
  });
  const price = aFlightPrice({ amountAsNumber: 12_345, currencyCode: 'GBP' });
  flightFunnelStore.setState({
    ...flightFunnelStore.getInitialState(),
    ...actions,
    cartId: 'cart-1',
    flight: aFlightOffer({ priceToShow: price }),
    flightPrice: price,
    cartConfiguration: new Resource({
      travellers: { adult: nothing, child: nothing, infant: nothing },
      contact: {
        mandatoryBaseFields: [ContactInfoFieldType.name, ContactInfoFieldType.email],
        mandatoryAddressFields: [AddressFieldType.city],
      },
    }),
  });
});
const nothing = {
  mandatoryPersonalDetailFields: [],
  mandatoryTravelDocumentFields: [],
  allowedDocumentTypes: [],
};

describe('the contact step', () => {
  const openContact = () => open('MainBottomTab', 'FlightResults', 'FlightContactInfo');
  const fill = async () => {
    await type('First name(s)', 'Ada');
    await type('Email', 'ada@travellers.example');
    await type('City', 'Rome');
  };
  const refuseWith = (...inputErrors: string[]) =>
    actions.addContactInfo.mockImplementationOnce(async () => {
      const { contactInfo } = flightFunnelStore.getState();
      flightFunnelStore.setState({ contactInfo: contactInfo.load() });
      await Promise.resolve();
      flightFunnelStore.setState({ contactInfo: contactInfo.failure({ code: 400, inputErrors }) });
      return false;
    });

  test('says what the flight costs, and sends nothing before every field is right', async () => {
    await openContact();
    expect(actions.createCart).toHaveBeenCalledTimes(1);
    expect(screen.getByText('£123.45')).toBeOnTheScreen();
    expect(screen.getByText('£370.35 total')).toBeOnTheScreen();
    await goOn();
    expect(screen.getByText('One or more fields need attention')).toBeOnTheScreen();
    await fill();
    await type('Email', 'ada@travellers');
    await goOn();
    expect(actions.addContactInfo).not.toHaveBeenCalled();
    await type('Email', 'ada@travellers.example');
    actions.addContactInfo.mockResolvedValue(true);
    flightFunnelStore.setState({ cartQuotation: new Resource<true>(undefined, false, 500) });
    actions.quoteCart.mockImplementation(async () =>
      flightFunnelStore.setState({ cartQuotation: new Resource<true>(true) }),
    );
    await goOn();
    expect(actions.quoteCart).toHaveBeenCalledTimes(1);
    expect(actions.loadFlightPrice).toHaveBeenCalledTimes(1);
    expect(actions.addContactInfo.mock.calls[0][0]).toMatchObject({
      name: 'Ada',
      email: 'ada@travellers.example',
      address: { city: 'Rome' },
      isTraveller: true,
    });
    expect(openScreens()?.at(-1)).toBe('FlightCartTravellers');
    await act(async () => navigationService.goBack());
    await goOn();
    expect(openScreens()?.at(-1)).toBe('FlightCartTravellers');
  });

  test.each([false, true])(
    'tells a change of the price, unless the fares step does (%s)',
    async (hasFaresStep) => {
      if (hasFaresStep) {
        enabled.add(FeatureFlagKey.IsCheckoutFareScreenEnabled);
      }
      flightFunnelStore.setState({ cartQuotation: new Resource<true>(true) });
      actions.loadFlightPrice.mockImplementation(async () =>
        flightFunnelStore.setState({
          fares: new Resource<CheckoutFare[]>([]),
          priceDifference: '€5.00',
          hasPriceIncreased: true,
        }),
      );
      await openContact();
      await settle();
      expect(screen.queryAllByText('The price has gone up by €5.00.')).toHaveLength(hasFaresStep ? 0 : 1);
    },
  );

  test('a cart that names no field is told what it always has to know', async () => {
    const contact = { mandatoryBaseFields: [], mandatoryAddressFields: [] };
    const { data } = flightFunnelStore.getState().cartConfiguration;
    flightFunnelStore.setState({ cartConfiguration: new Resource(data ? { ...data, contact } : null) });
    await openContact();
    for (const label of ['First name(s)', 'Surname(s)', 'Email', 'Phone number']) {
      expect(screen.getByLabelText(label)).toBeOnTheScreen();
    }
  });

  test('who goes back while the details are sent isn’t led on', async () => {
    let answer: (isSent: boolean) => void = () => undefined;
    actions.addContactInfo.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await openContact();
    await fill();
    await goOn();
    await goOn();
    expect(actions.addContactInfo).toHaveBeenCalledTimes(1);
    await act(async () => navigationService.goBack());
    await act(async () => answer(true));
    expect(openScreens()).toEqual(['MainBottomTab', 'FlightResults']);
  });

  test('a failure that names no field is told each time, and what is missing without a network', async () => {
    await openContact();
    await fill();
    for (const time of ['first', 'second']) {
      refuseWith();
      await goOn();
      expect([time, screen.queryByText('Something went wrong. Please try again')]).not.toContain(null);
    }
    const network = jest.spyOn(localNetworkUtility, 'hasNetworkConnection').mockReturnValue(false);
    refuseWith();
    await goOn();
    network.mockRestore();
    expect(screen.getByText('No internet connection')).toBeOnTheScreen();
  });

  test('what a guest typed can be changed after a member has signed out', async () => {
    userStore.setState({ userSubscription: UserSubscription.plus });
    await openContact();
    await fill();
    await act(async () => navigationService.goBack());
    await settle(() => navigationService.navigate('FlightContactInfo'));
    expect(screen.getByLabelText('First name(s)').props).toMatchObject({
      defaultValue: 'Ada',
      editable: true,
    });
  });

  test('what a guest typed is there for the next flight, until somebody signs out', async () => {
    const openAgain = async () => {
      await act(async () => navigationService.goBack());
      await settle(() => navigationService.navigate('FlightContactInfo'));
      return screen.getByLabelText('Email').props.defaultValue;
    };
    await openContact();
    await fill();
    expect(await openAgain()).toBe('ada@travellers.example');
    forgetTraveller();
    expect(await openAgain()).toBeUndefined();
  });

  test('a refused field holds Continue back until it is edited; a refusal without a field doesn’t', async () => {
    refuseWith('CONTACT_EMAIL', 'CONTACT_SURNAME', 'CONTACT_SHOE_SIZE');
    actions.addContactInfo.mockResolvedValue(true);
    await openContact();
    await fill();
    await goOn();
    expect(screen.getByText('Something went wrong. Check your details and try again.')).toBeOnTheScreen();
    await goOn();
    expect(actions.addContactInfo).toHaveBeenCalledTimes(1);
    await type('Email', 'ada@mail.example');
    await goOn();
    expect(actions.addContactInfo).toHaveBeenCalledTimes(2);
  });
});

describe('the fares step', () => {
  const aFare = (externalId: string, amountAsNumber: number) =>
    new CheckoutFare(
      externalId,
      null,
      `Fare ${externalId}`,
      { currencyCode: 'EUR', amountAsNumber: 0, decimalDigits: 2 },
      aFlightPrice({ amountAsNumber }),
      CheckoutFareRank.classic,
      false,
      [],
      null,
    );
  const light = aFare('light', 12_345);
  const full = aFare('full', 15_000);
  const openFares = () => open('MainBottomTab', 'FlightResults', 'FlightCartFareScreen');
  const isMarked = (name: string) => screen.queryByTestId(`${name}RadioButtonSelected`) !== null;

  beforeEach(() => {
    enabled.add(FeatureFlagKey.IsCheckoutFareScreenEnabled);
    flightFunnelStore.setState({ fares: new Resource([light, full]), selectedFare: new Resource() });
  });

  test('asks for a choice, whose price shows below', async () => {
    flightFunnelStore.setState({ hasPriceIncreased: true, priceDifference: '€5.00' });
    await openFares();
    expect(screen.getByText('The price has gone up by €5.00.')).toBeOnTheScreen();
    await goOn();
    expect(screen.getByText('Please select an option')).toBeOnTheScreen();
    await fireEvent.press(screen.getByTestId('Fare fullRadioButtonUnselected'));
    expect(screen.getByText('€450.00 total')).toBeOnTheScreen();
    actions.addFare.mockResolvedValue(true);
    await goOn();
    expect(actions.addFare.mock.calls[0][0]).toBe(full);
    expect(openScreens()?.at(-1)).toBe('FlightCartWebView');
    await act(async () => navigationService.goBack());
    await goOn();
    expect(openScreens()?.at(-1)).toBe('FlightCartWebView');
  });

  test('as the first step makes the cart before it asks for its fares', async () => {
    const calls: string[] = [];
    actions.createCart.mockImplementation(async () => {
      await Promise.resolve();
      calls.push('cart');
    });
    actions.loadFares.mockImplementation(async () => void calls.push('fares'));
    await open('MainBottomTab', 'FlightResults');
    await settle(() => CheckoutFunnelNavigationHelper.navigateToFlightCartFareScreen(true));
    expect(calls).toEqual(['cart', 'fares']);
  });

  test('a fare is added once, and who goes back meanwhile isn’t led on', async () => {
    let answer: (isInCart: boolean) => void = () => undefined;
    actions.addFare.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await openFares();
    await fireEvent.press(screen.getByTestId('Fare fullRadioButtonUnselected'));
    // Two taps before the screen is drawn again.
    const button = screen.getByRole('button', { name: 'Continue' });
    await settle(() => [fireEvent.press(button), fireEvent.press(button)]);
    expect(actions.addFare).toHaveBeenCalledTimes(1);
    await act(async () => navigationService.goBack());
    await act(async () => answer(true));
    expect(openScreens()).toEqual(['MainBottomTab', 'FlightResults']);
  });

  test('a fare that can’t be added stays marked', async () => {
    const inCart = light.cloneWithCartId('product-1');
    flightFunnelStore.setState({ selectedFare: new Resource<CheckoutFare | undefined>(inCart) });
    await openFares();
    expect(isMarked('Fare light')).toBe(true);
    await fireEvent.press(screen.getByTestId('Fare fullRadioButtonUnselected'));
    actions.addFare.mockImplementation(async () => {
      // What the store does once the fare before has left the cart.
      const selectedFare = new Resource<CheckoutFare | undefined>(light.cloneWithCartId(null), true);
      flightFunnelStore.setState({ selectedFare });
      flightFunnelStore.setState({ selectedFare: selectedFare.failure(500) });
      return false;
    });
    await goOn();
    expect(screen.getByText('Something went wrong. Please try again')).toBeOnTheScreen();
    expect([isMarked('Fare full'), openScreens()?.at(-1)]).toEqual([true, 'FlightCartFareScreen']);
  });

  test.each<[string, RouteName[]]>([
    ['the results', ['FlightResults', 'FlightCartFareScreen']],
    [
      'the travellers',
      ['FlightResults', 'FlightContactInfo', 'FlightCartTravellers', 'FlightCartFareScreen'],
    ],
  ])('without its cart, the way back from %s leads to the results as they were left', async (_, routes) => {
    flightFunnelStore.setState({ fares: new Resource<CheckoutFare[]>(undefined, false, 404) });
    await open('MainBottomTab', ...routes);
    const results = navigationService.getState()?.routes[1];
    await fireEvent.press(screen.getByText('Search again'));
    expect(openScreens()).toEqual(['MainBottomTab', 'FlightResults']);
    expect(navigationService.getState()?.routes[1]).toBe(results);
  });

  test('fares that couldn’t be loaded are asked for again', async () => {
    flightFunnelStore.setState({ fares: new Resource<CheckoutFare[]>(undefined, false, 500) });
    await openFares();
    actions.loadFares.mockImplementation(async () =>
      flightFunnelStore.setState({
        fares: new Resource([light, full]),
        selectedFare: new Resource<CheckoutFare | undefined>(full),
      }),
    );
    await settle(() => fireEvent.press(screen.getByText('Retry')));
    expect(screen.getByText('Fare light')).toBeOnTheScreen();
    expect(screen.getByText('€450.00 total')).toBeOnTheScreen();
  });
});

const failWith = (error: unknown) => new Resource<never>().failure(error);
test.each<[string, Partial<FlightFunnelState>]>([
  ['making the cart', { cartConfiguration: failWith(410) }],
  ['its quotation', { cartQuotation: failWith(410) }],
  ['the contact', { contactInfo: failWith({ code: 410, inputErrors: [] }) }],
  ['the travellers', { travellers: failWith({ code: 410, inputErrors: [] }) }],
  ['the fares', { fares: failWith(410) }],
  ['the choice of a fare', { selectedFare: failWith(410) }],
])('results that are too old for %s are searched anew', async (_, state) => {
  const search = jest.fn().mockRejectedValue(500);
  const service = diContainer.get(ServiceKeys.FlightFunnelService);
  diContainer.register(ServiceKeys.FlightFunnelService, () => Object.assign(service, { search }));
  await open('MainBottomTab', 'FlightResults', 'FlightContactInfo');
  await act(async () => flightFunnelStore.setState(state));
  expect(screen.queryByText(/try again/)).toBeNull();
  await settle(() => fireEvent.press(screen.getByText('Refresh results')));
  expect(openScreens()).toEqual(['MainBottomTab', 'FlightResults']);
  expect(search).toHaveBeenCalledTimes(1);
});

test.each<[boolean, boolean, RouteName, string]>([
  [true, true, 'FlightCartFareScreen', 'completed,completed,completed,active,next'],
  [true, false, 'FlightCartWebView', 'completed,completed,completed,active'],
  [false, true, 'FlightCartFareScreen', 'completed,active,next'],
])(
  'the way to the payment (own steps: %s, fares: %s), from %s',
  async (isNative, hasFares, route, expected) => {
    if (isNative) {
      enabled.add(FeatureFlagKey.FlightNativeCheckout);
    }
    if (hasFares) {
      enabled.add(FeatureFlagKey.IsCheckoutFareScreenEnabled);
    }
    await open(route);
    const steps = screen.getAllByTestId(/^FlightCartHeaderStep-/, { includeHiddenElements: true });
    expect(steps.map(({ props }) => props.testID.split('-')[1]).join()).toBe(expected);
  },
);
