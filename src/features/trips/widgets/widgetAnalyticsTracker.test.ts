import '../registration';
import { widgetManager } from '../../../platform/widgetManager';
import { WidgetAnalyticsTracker } from './widgetAnalyticsTracker';
import { WidgetUserDefaultRepository } from './widgetUserDefaultRepository';

const log = jest.fn();
const stored = new Map<string, string>();

function createTracker(isiOS = true) {
  const storage = new WidgetUserDefaultRepository(
    { getAppGroupName: () => 'group' },
    {
      ...widgetManager,
      getItem: async (key) => stored.get(key) ?? null,
      setItem: async (key, text) => void stored.set(key, text),
      getInspirationalWidgetViews: async () => 3,
    },
  );
  return new WidgetAnalyticsTracker(
    { log },
    storage,
    { recordError: async () => undefined },
    { areWidgetsSupported: () => true },
    { isiOS: () => isiOS },
  );
}

beforeEach(() => log.mockClear());

test('an installed widget is reported once', async () => {
  jest.spyOn(widgetManager, 'getInstalledWidgets').mockResolvedValue(['CorvantaBookingWidget']);
  await createTracker(false).trackIOSWidgetsInstalls();
  expect(log).not.toHaveBeenCalled();
  await createTracker().trackIOSWidgetsInstalls();
  await createTracker().trackIOSWidgetsInstalls();
  expect(log.mock.calls).toEqual([['booking_widget', { event_label: 'install' }]]);
});

test('every view of a widget is an event', async () => {
  await createTracker().trackIOSWidgetsViews();
  expect(log.mock.calls).toEqual(Array(3).fill(['inspirational_widget_search', { event_label: 'view' }]));
});
