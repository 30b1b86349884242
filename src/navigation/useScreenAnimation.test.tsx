import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useScreenAnimation } from './useScreenAnimation';

test.each([
  [false, 'default'],
  [true, 'none'],
])('screens move, less motion wished: %s', async (isReduced, animation) => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isReduced);
  const { result } = await renderHook(useScreenAnimation);
  await act(async () => undefined);
  expect(result.current).toBe(animation);
});
