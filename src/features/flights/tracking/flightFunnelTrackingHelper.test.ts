import '../../../core/services/registration';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { flightFunnelTrackingHelper } from './flightFunnelTrackingHelper';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
beforeEach(() => log.mockClear());

test('a page view is told twice with the same parameters', () => {
  flightFunnelTrackingHelper.logPageShown('Flight_Details', 'search-1', 'app-1', {
    click_id: 'c',
    searchID: 'other',
  });
  const parameters = {
    page_category: 'flight',
    app_screen_name: 'Flight_Details',
    searchID: 'other',
    appSearchID: 'app-1',
    click_id: 'c',
  };
  expect(log.mock.calls).toEqual([
    ['page_shown', parameters],
    ['screen_view', parameters],
  ]);
});

test('an error without details is unknown', () => {
  flightFunnelTrackingHelper.logError({ api_name: 'createCart' });
  flightFunnelTrackingHelper.logError({ error_detail: 'name' });
  expect(log.mock.calls.map(([, parameters]) => parameters?.error_detail)).toEqual(['Unknown', 'name']);
});

test('sorting and filtering are told alike', () => {
  flightFunnelTrackingHelper.logSortAction('app-1', 'price.asc');
  flightFunnelTrackingHelper.logFilterAction('app-1', 'stops');
  const shared = {
    page_category: 'flight',
    product_category: 'flight',
    appSearchID: 'app-1',
    app_screen_name: 'Flight_Filters',
  };
  expect(log.mock.calls).toEqual([
    ['sorting', { ...shared, event_action: 'price.asc' }],
    ['filtering', { ...shared, event_action: 'apply', filter_category: 'stops' }],
  ]);
});
