import '../../app/registrationRoot';
import { publisherSubscriberService } from '../../core/services/events/publisherSubscriberService';
import { FlightFunnelNavigationHelper } from './flightFunnelNavigationHelper';

test('a link that is answered at once leaves the toast of others alone', async () => {
  const hide = jest.fn();
  publisherSubscriberService.subscribe('toast_hide', hide);
  await FlightFunnelNavigationHelper.handleFlightResultsDeepLink({ pathName: 'flights', params: {} });
  expect(hide).not.toHaveBeenCalled();
});
