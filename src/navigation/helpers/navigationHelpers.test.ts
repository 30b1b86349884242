import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { navigationService } from '../navigationService';
import { WebViewAuthRequirement } from '../webViewParameters';
import { BookingNavigationHelper } from './bookingNavigationHelper';
import { WebViewNavigationHelper } from './webViewNavigationHelper';

const navigate = jest.fn();
let openScreens: string[] = [];
diContainer.register(ServiceKeys.NavigationService, () => ({
  ...navigationService,
  navigate,
  getState: () => ({
    type: 'stack',
    stale: false,
    key: 'root',
    index: 0,
    routeNames: [],
    routes: openScreens.map((name) => ({ key: name, name })),
  }),
}));

const businessProfiles = { getBusinessProfile: () => 'P' as never };
const brandAttributes = { getKestFrontEndBaseUrl: () => 'https://secure.brand.example/base' as never };

beforeEach(() => {
  navigate.mockClear();
  openScreens = ['MainBottomTab'];
});

test('boarding passes have an arrow above the flight of the trip and a cross elsewhere', () => {
  BookingNavigationHelper.navigateToBookingBoardingDocs(123, 'leg');
  openScreens.push('BookingsFlightDetailsScreen');
  BookingNavigationHelper.navigateToBookingBoardingDocs(123, 'leg');
  const parameters = { screen: 'BookingsFlightBoardingDocsScreen', bookingId: 123, legId: 'leg' };
  expect(navigate.mock.calls).toEqual([
    ['BookingsHotelDetailsNavigator', { ...parameters, headerBackType: 1 }],
    ['BookingsHotelDetailsNavigator', { ...parameters, headerBackType: 0 }],
  ]);
});

test('the pages of a booking open with the login', () => {
  const page = [123, businessProfiles, brandAttributes, WebViewAuthRequirement.Authenticated] as const;
  BookingNavigationHelper.navigateToBookingWebview(...page);
  BookingNavigationHelper.navigateToBookingFlightAddLuggage(...page);
  expect(navigate.mock.calls.map(([, { webViewParams }]) => webViewParams)).toMatchObject([
    {
      initialUrl:
        'https://secure.brand.example/account/orders/123?businessProfileId=P&channel=APP&chatEntryPoint=MOBILE',
      authRequirement: 'Authenticated',
      title: '',
    },
    {
      initialUrl:
        'https://secure.brand.example/base/account/orders/123?chatEntryPoint=MOBILE&channel=APP&businessProfileId=P',
      authRequirement: 'Authenticated',
    },
  ]);
});

test('a web page needs an address and a title only', () => {
  WebViewNavigationHelper.navigateToWebViewScreen('https://www.brand.example', 'Title');
  WebViewNavigationHelper.navigateToHolidayWebViewScreen('https://www.brand.example', 'Title', false);
  const webViewParams = {
    initialUrl: 'https://www.brand.example',
    title: 'Title',
    manageConsents: true,
    customScript: null,
    closeUrlParameters: null,
    callCenterProductType: null,
    authRequirement: 'AuthenticationOptional',
  };
  expect(navigate.mock.calls).toEqual([
    ['WebViewScreen', { webViewParams, presentationStyleCard: true, customLoader: null }],
    ['HolidayWebViewScreen', { webViewParams: { ...webViewParams, manageConsents: false } }],
  ]);
});
