import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { createStore } from '../../../core/stores/createStore';
import { Text } from '../Text';
import { ErrorScreen } from './ErrorScreen';
import { SkeletonListControlledView } from './SkeletonListControlledView';
import { SpinnerControlledView } from './SpinnerControlledView';
import { useOfflineResourceErrorSignal } from './useOfflineResourceErrorSignal';

const trips = ['Rome'];
const failure = new Error('refused');
const errorTitle = "Oops, that didn't work";
const whatShows = (texts: Record<string, string>) =>
  Object.keys(texts)
    .filter((name) => screen.queryByText(texts[name]))
    .join(' ');

describe('SpinnerControlledView', () => {
  test.each([
    { state: 'first load', resource: new Resource().load(), shows: 'loader' },
    { state: 'refresh', resource: new Resource(trips).load(), shows: 'content' },
    { state: 'empty and idle', resource: new Resource(), shows: 'content' },
    { state: 'failure', resource: new Resource().failure(failure), shows: 'error' },
    { state: 'failed refresh', resource: new Resource(trips).failure(failure), shows: 'error' },
    {
      state: 'failed refresh with cache',
      resource: new Resource(trips).failure(failure),
      enabledCache: true,
      shows: 'content',
    },
    {
      state: 'failure with an empty cache',
      resource: new Resource().failure(failure),
      enabledCache: true,
      shows: 'error',
    },
  ])('shows the $shows: $state', async ({ resource, enabledCache, shows }) => {
    await renderWithProviders(
      <SpinnerControlledView
        resource={resource}
        enabledCache={enabledCache}
        loadingMessage="Please wait"
        errorTitle={errorTitle}
      >
        <Text>Trips</Text>
      </SpinnerControlledView>,
    );
    expect(whatShows({ loader: 'Please wait', content: 'Trips', error: errorTitle })).toBe(shows);
  });

  test('offers to try again', async () => {
    const retry = jest.fn();
    await renderWithProviders(
      <SpinnerControlledView resource={new Resource().failure(failure)} onErrorCtaPress={retry}>
        {null}
      </SpinnerControlledView>,
    );
    await fireEvent.press(screen.getByRole('button'));
    expect(retry).toHaveBeenCalledTimes(1);
  });
});

describe('SkeletonListControlledView', () => {
  const Skeleton = ({ isLoading }: { isLoading: boolean }) => (
    <Text>{isLoading ? 'Skeleton' : 'Header'}</Text>
  );

  test.each([
    { state: 'first load', resource: new Resource().load(), isRefreshing: false, shows: 'skeleton' },
    { state: 'next page', resource: new Resource(trips).load(), isRefreshing: true, shows: 'header list' },
    { state: 'results', resource: new Resource(trips), isRefreshing: false, shows: 'header list' },
    {
      state: 'failed next page',
      resource: new Resource(trips).failure(failure),
      isRefreshing: false,
      shows: 'header list',
    },
    { state: 'empty and idle', resource: new Resource(), isRefreshing: false, shows: '' },
    { state: 'failure', resource: new Resource().failure(failure), isRefreshing: false, shows: 'error' },
  ])('shows "$shows": $state', async ({ resource, isRefreshing, shows }) => {
    await render(
      <SkeletonListControlledView
        resource={resource}
        isRefreshing={isRefreshing}
        loadingComponent={Skeleton}
        loadingComponentProps={{}}
        errorTitle={errorTitle}
      >
        <Text>Hotels</Text>
      </SkeletonListControlledView>,
    );
    expect(whatShows({ skeleton: 'Skeleton', header: 'Header', list: 'Hotels', error: errorTitle })).toBe(
      shows,
    );
  });
});

test('the offline screen shows only when nothing else explains an empty screen', async () => {
  const store = createStore({ hasConnection: false, isReadyToShowNetworkAlert: true });
  jest.spyOn(diContainer, 'get').mockReturnValue(store);
  const Probe = ({ resource }: { resource: Resource<unknown> }) => (
    <Text>{String(useOfflineResourceErrorSignal(resource))}</Text>
  );
  const { rerender } = await render(<Probe resource={new Resource()} />);
  expect(screen.getByText('true')).toBeOnTheScreen();
  for (const resource of [new Resource().load(), new Resource(trips), new Resource().failure(failure)]) {
    await rerender(<Probe resource={resource} />);
    expect(screen.getByText('false')).toBeOnTheScreen();
  }
  await rerender(<Probe resource={new Resource()} />);
  await act(async () => store.setState({ hasConnection: true }));
  expect(screen.getByText('false')).toBeOnTheScreen();
  expect(diContainer.get).toHaveBeenCalledWith(ServiceKeys.NetworkStore);
});

test.each([undefined, ''] as const)(
  'an error screen without a title for its button has none (%p)',
  async (ctaTitleKey) => {
    await render(<ErrorScreen image="flightNoResults" body="Nothing found" ctaTitleKey={ctaTitleKey} />);
    expect(screen.queryByRole('button')).toBeNull();
  },
);
