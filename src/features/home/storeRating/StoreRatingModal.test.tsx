import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { StoreRatingModal } from './StoreRatingModal';
import { storeRatingHelper } from './storeRatingHelper';
import { StoreRatingTouchPoint } from './storeRatingTouchPoint';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue(undefined);
const openStars = jest.spyOn(storeRatingHelper, 'openNativeModal').mockReturnValue();
const openForm = jest.spyOn(storeRatingHelper, 'openFeedbackForm').mockReturnValue();
const onFinish = jest.fn();

const logged = () => log.mock.calls.map(([event, parameters]) => `${event}: ${parameters?.event_label}`);

let setFocused: (isFocused: boolean) => void;

function Home() {
  const [visible, setVisible] = useState(true);
  const [isFocused, setIsFocused] = useState(true);
  setFocused = setIsFocused;
  return (
    <StoreRatingModal
      visible={visible}
      isFocused={isFocused}
      touchPoint={StoreRatingTouchPoint.HotelCheckout}
      onFinish={() => {
        onFinish();
        setVisible(false);
      }}
    />
  );
}

async function ask({ doubleStep }: { doubleStep: boolean }) {
  storeRatingHelper.configuration = {
    enabled: true,
    frequency: 30,
    touchPoints: [{ name: 'hotelCheckout', enabled: true, doubleStep }],
  };
  await renderWithProviders(<Home />);
}
const press = (label: string) => fireEvent.press(screen.getByText(label));
const wait = (duration: number) => act(async () => jest.advanceTimersByTime(duration));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('without a question of its own the app opens the store’s stars at once', async () => {
  await ask({ doubleStep: false });
  expect(openStars).toHaveBeenCalledWith('hotelCheckout');
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(logged()).toEqual([]);
});

test('a good answer leads to the stars', async () => {
  await ask({ doubleStep: true });
  await press('Love it!');
  expect(openStars).toHaveBeenCalledTimes(1);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(logged()).toEqual(['app_feedback_popup: shown', 'app_feedback_popup: good']);
  expect(log.mock.calls[0][1]?.event_action).toBe('booking_experience_hotel');
});

test.each([
  ['Share feedback', 'sure', 1],
  ['Not now', 'maybe another time', 0],
])('a bad answer leads to the second sheet, where "%s" ends the dialogue', async (label, answer, forms) => {
  await ask({ doubleStep: true });
  await press('Needs work');
  expect(screen.queryByText(label)).toBeNull();
  await wait(500);
  await press(label);
  expect(openForm).toHaveBeenCalledTimes(forms);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(openStars).not.toHaveBeenCalled();
  expect(logged().slice(1)).toEqual([
    'app_feedback_popup: bad',
    'internal_review_popup: shown',
    `internal_review_popup: ${answer}`,
  ]);
});

test('the second sheet doesn’t open over another screen', async () => {
  await ask({ doubleStep: true });
  await press('Needs work');
  await act(async () => setFocused(false));
  await wait(1000);
  expect(screen.queryByText('Share feedback')).toBeNull();
  await act(async () => setFocused(true));
  await wait(500);
  expect(screen.getByText('Share feedback')).toBeTruthy();
});
