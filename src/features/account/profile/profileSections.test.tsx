import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { linkOpener } from '../../../platform/linkOpener';
import { getSupportUrls } from './getSupportUrls';
import { isWidgetPromotionAvailable } from './isWidgetPromotionAvailable';
import { PrivacyAndDataSection } from './PrivacyAndDataSection';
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
