import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { LoadPageCallToAction } from './LoadPageCallToAction';
import { usePull } from './usePull';

describe('usePull', () => {
  const pullBy = async (distance: number, refreshing = false) => {
    const onRefresh = jest.fn();
    const { result } = await renderHook(() => usePull(refreshing, onRefresh, jest.fn()));
    const release = () =>
      act(async () => {
        result.current.begin();
        result.current.move(distance);
        result.current.end();
      });
    await release();
    return { onRefresh, release };
  };

  test.each([
    { distance: 95, refreshing: false, refreshes: 0 },
    { distance: 96, refreshing: false, refreshes: 1 },
    { distance: 130, refreshing: true, refreshes: 0 },
  ])('refreshes $refreshes times when let go at $distance', async ({ distance, refreshing, refreshes }) => {
    const { onRefresh } = await pullBy(distance, refreshing);
    expect(onRefresh).toHaveBeenCalledTimes(refreshes);
  });

  test('asks once until the owner answers', async () => {
    const { onRefresh, release } = await pullBy(120);
    await release();
    expect(onRefresh).toHaveBeenCalledTimes(1);
  });
});

test('the link at the foot of a list gives way to a spinner while the next page loads', async () => {
  const onPress = jest.fn();
  const link = { title: 'Show more', testID: 'Trips', onPress };
  const { rerender } = await render(<LoadPageCallToAction {...link} />);
  await fireEvent.press(screen.getByTestId('TripsShowMorePressable'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await rerender(<LoadPageCallToAction {...link} isLoading />);
  expect(screen.getByTestId('LoadPageLoader')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<LoadPageCallToAction {...link} isVisible={false} />);
  expect(screen.toJSON()).toBeNull();
});
