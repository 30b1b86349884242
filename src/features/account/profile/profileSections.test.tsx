import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { KestBackendUserSessionService } from '../../../core/user/account/kestBackendUserSessionService';
import type { User } from '../../../core/user/user';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { RootStack } from '../../../navigation/rootStack';
import { linkOpener } from '../../../platform/linkOpener';
import { anAccountOwner } from '../accountBuilders';
import { getSupportUrls } from './getSupportUrls';
import { isWidgetPromotionAvailable } from './isWidgetPromotionAvailable';
import { PrivacyAndDataSection } from './PrivacyAndDataSection';
import ProfileScreen from './ProfileScreen';
import { YourAppSection } from './YourAppSection';

const supportUrls = {
  shareFeedback: 'https://feedback.example',
  generalTermsAndConditions: 'https://brand.example/terms',
  generalPrivacyPolicy: 'https://brand.example/privacy',
  plusTermsAndConditions: '',
  callCenterPrivacyPolicy: '',
};
const rows = () => screen.getAllByRole('button');

test('without the addresses of the pages a consent can still be withdrawn', async () => {
  const broken = () => {
    throw new SyntaxError('no JSON');
  };
  await renderWithProviders(<PrivacyAndDataSection supportUrls={getSupportUrls({ get: broken })} />);
  expect(screen.getByText('Cookie settings')).toBeOnTheScreen();
  expect(rows()).toHaveLength(1);
});

test('the pages of the law open where they have an address', async () => {
  await renderWithProviders(<PrivacyAndDataSection supportUrls={supportUrls} />);
  expect(screen.getByText('Terms & conditions')).toBeOnTheScreen();
  expect(screen.getByText('Privacy policy')).toBeOnTheScreen();
});

test('a feedback form that can’t be opened harms nobody', async () => {
  const open = jest.spyOn(linkOpener, 'open').mockRejectedValue(new Error('no browser'));
  await renderWithProviders(<YourAppSection supportUrls={supportUrls} />);
  await act(async () => fireEvent.press(screen.getByText('Give us feedback')));
  expect(open).toHaveBeenCalledWith(supportUrls.shareFeedback);
});

test.each([
  { isiOS: true, brand: true, launcher: false, expected: true },
  { isiOS: true, brand: false, launcher: true, expected: false },
  { isiOS: false, brand: false, launcher: true, expected: true },
])('widgets: %j', async ({ isiOS, brand, launcher, expected }) => {
  const isAvailable = await isWidgetPromotionAvailable(
    { isiOS: () => isiOS },
    { areWidgetsSupported: () => brand },
    { canPlaceWidgets: async () => launcher },
  );
  expect(isAvailable).toBe(expected);
});

test('a sign-in brings the account, which isn’t asked for again, and a save above the profile is still confirmed', async () => {
  const openDetails = jest
    .spyOn(ProfileAreaNavigationHelper, 'navigateToPersonalDetailsScreen')
    .mockImplementation(() => undefined);
  const ask = jest.spyOn(KestBackendUserSessionService.prototype, 'getUserInformation').mockRejectedValue(0);
  await renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="ProfileScreen" component={ProfileScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('Personal details'));
  await act(async () => userStore.setState({ user: new Resource<User>().load() }));
  await act(async () => userStore.setState({ user: new Resource(anAccountOwner()) }));
  expect(screen.getByText('Sign out')).toBeOnTheScreen();
  expect(ask).not.toHaveBeenCalled();

  const [confirmSave] = openDetails.mock.calls[0];
  await act(async () => confirmSave());
  expect(screen.getByText('Your details have been saved')).toBeOnTheScreen();
});
