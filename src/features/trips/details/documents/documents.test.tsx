import '../../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { resourceHelper } from '../../../../core/resourceHelper';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import type { NativeShareService } from '../../../../core/services/share/nativeShareService';
import { bookingsStore, initialState } from '../../../../core/stores/bookingsStore';
import { sessions } from '../../../../core/user/session/sessions';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { navigationService } from '../../../../navigation/navigationService';
import { RootStack } from '../../../../navigation/rootStack';
import type { PdfProps } from '../../../../platform/pdf/pdfTypes';
import type { BookingService } from '../../data/backEnd/bookingServices';
import { aBookedCheckIn, aBookedLeg, aBooking, aTripDetails } from '../../tripBuilders';
import type { Base64Document } from '../../tripRecords';
import BookingDetailsNavigator from '../BookingDetailsNavigator';

/** Stands for the view of a document. A text that is no document fails. */
jest.mock('../../../../platform/pdf/PdfView', () => {
  const { useEffect } = jest.requireActual('react');
  const { Text: Words } = jest.requireActual('react-native');
  return {
    __esModule: true,
    default: function PdfView({ source, onLoad, onError }: PdfProps) {
      const content = source.split(',')[1];
      useEffect(() => {
        if (content.startsWith('broken')) {
          onError(new Error(content));
        } else {
          onLoad({ width: 600, height: 800 });
        }
      }, [content]);
      return <Words>{content}</Words>;
    },
  };
});

type Request = { address: string; skipCache?: boolean; reply(text: string): void; fail(): void };

const requests: Request[] = [];
const download = (address: string | number, skipCache?: boolean) =>
  new Promise<Base64Document>((resolve, reject) => {
    requests.push({
      address: String(address),
      skipCache,
      reply: (rawData) => resolve({ title: 'Pass.PDF', rawData }),
      fail: () => reject(new Error('offline')),
    });
  });
const service: Partial<BookingService> = {
  getBoardingPassBase64Data: download,
  getTransferVoucherBase64Data: download,
  getLondonEyeTicketBase64Data: download,
};
const sharePdfData = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
diContainer.register(ServiceKeys.LegacyBookingServiceFactory, () => () => service as BookingService);
diContainer.register(
  ServiceKeys.NativeShareService,
  () => ({ sharePdfData }) as unknown as NativeShareService,
);

const passengers = [
  { name: 'Giulia Rossi', boardingPassDocUrl: '/passes/giulia' },
  { name: 'Leo Rossi' },
  { name: 'Marco Rossi', boardingPassDocUrl: '/passes/marco' },
];
const trip = aTripDetails({
  legacy: aBooking({
    flight: {
      legs: [aBookedLeg({ checkIn: aBookedCheckIn({ boardingPass: { estimatedTime: 1, passengers } }) })],
    },
    ancillaries: {
      transfer: { pnr: 'T1', voucherLink: 'https://vouchers.example/1' },
      londonEye: { ticketsUrl: '/tickets', numberOfPassengers: 2 },
    },
  }),
});
const [{ legId }] = trip.legacy.flight?.legs ?? [];

const settle = (act_: () => unknown = () => undefined) =>
  act(async () => {
    await act_();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

async function start() {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <RootStack.Screen name="Home">{() => <Text>home</Text>}</RootStack.Screen>
        <RootStack.Screen name="BookingsHotelDetailsNavigator" component={BookingDetailsNavigator} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

beforeEach(() => {
  requests.length = 0;
  sharePdfData.mockReset();
  bookingsStore.setState({
    ...initialState,
    tripsDetails: resourceHelper.success(resourceHelper.get(), [trip]),
  });
});

test('nobody sees the boarding pass of another passenger', async () => {
  await start();
  await settle(() => BookingNavigationHelper.navigateToBookingBoardingDocs(trip.orderId, legId));
  expect(screen.getAllByText('View PDF')).toHaveLength(2);

  await settle(() => fireEvent.press(screen.getAllByText('View PDF')[0]));
  await settle(() => navigationService.goBack());
  await settle(() => fireEvent.press(screen.getByRole('button', { name: 'View PDF, Marco Rossi' })));
  expect(requests.map(({ address }) => address)).toEqual(['/passes/giulia', '/passes/marco']);
  await settle(() => requests[0].reply('pass of Giulia'));
  expect(screen.queryByText('pass of Giulia')).toBeNull();
  await settle(() => requests[1].reply('pass of Marco'));
  expect(screen.getByText('pass of Marco')).toBeOnTheScreen();

  // The first screen has slid away, and takes nothing along.
  await settle(() => new Promise((resolve) => setTimeout(resolve, 800)));
  expect(screen.getByText('pass of Marco')).toBeOnTheScreen();
  await settle(() =>
    BookingNavigationHelper.navigateToBookingBoardingPdfDoc(trip.orderId, legId, '/passes/giulia'),
  );
  expect(screen.queryByText('pass of Marco')).toBeNull();
});

const kinds = [
  {
    kind: 'boarding pass',
    open: () => BookingNavigationHelper.navigateToBookingBoardingPdfDoc(trip.orderId, legId, '/passes/marco'),
    skipsCacheAfterDownload: true,
  },
  {
    kind: 'voucher',
    open: () => BookingNavigationHelper.navigateToTransferVoucher(trip.orderId),
    skipsCacheAfterDownload: false,
  },
  {
    kind: 'ticket',
    open: () => BookingNavigationHelper.navigateToLondonEyeTicket(trip.orderId),
    skipsCacheAfterDownload: false,
  },
];

describe.each(kinds)('a $kind', ({ open, skipsCacheAfterDownload }) => {
  const retry = () => settle(() => fireEvent.press(screen.getByText('Retry')));
  const lastSkipsCache = () => requests[requests.length - 1].skipCache;

  test('is asked for past a broken copy, and from the device after anything else', async () => {
    await start();
    await settle(open);
    expect(lastSkipsCache()).toBe(false);
    await settle(() => requests[0].fail());
    await retry();
    expect(lastSkipsCache()).toBe(skipsCacheAfterDownload);

    await settle(() => requests[1].reply('broken'));
    await retry();
    expect(lastSkipsCache()).toBe(true);
    // Without a network the broken copy is still there.
    await settle(() => requests[2].fail());
    await retry();
    expect(lastSkipsCache()).toBe(true);
    await settle(() => requests[3].reply('sound'));
    expect(screen.getByText('sound')).toBeOnTheScreen();

    sharePdfData.mockRejectedValue(new Error('no share sheet'));
    await settle(() => fireEvent.press(screen.getByRole('button', { name: 'Share' })));
    expect(sharePdfData).toHaveBeenCalledWith({ title: 'Pass', rawData: 'sound' });
    await retry();
    expect(lastSkipsCache()).toBe(false);
  });

  test('doesn’t come back when the session ends while it is shared', async () => {
    let closeSheet = () => {};
    sharePdfData.mockReturnValue(
      new Promise<void>((resolve) => {
        closeSheet = resolve;
      }),
    );
    await start();
    await settle(open);
    await settle(() => requests[0].reply('sound'));
    await settle(() => fireEvent.press(screen.getByRole('button', { name: 'Share' })));
    sessions.begin();
    await settle(() => bookingsStore.setState(initialState));
    await settle(closeSheet);
    expect(JSON.stringify(bookingsStore.getState())).not.toContain('sound');
  });

  test('gives way to an error when its booking goes away', async () => {
    await start();
    await settle(open);
    await settle(() => requests[0].reply('sound'));
    log.mockClear();
    await settle(() => bookingsStore.setState(initialState));
    expect(screen.getByText('Retry')).toBeOnTheScreen();
    expect(screen.queryByText('sound')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
    expect(log).not.toHaveBeenCalled();
  });
});
