import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Color } from '../../tokens/color';
import { ActionPillsList } from './ActionPillsList';

const pill = (id: string, properties = {}) => ({
  id,
  testID: `${id}Pill`,
  icon: 'sort' as const,
  label: id,
  touchableDisabled: false,
  showDot: false,
  onPress: jest.fn(),
  ...properties,
});

test('the pills answer unless they are disabled, which they show in either bar', async () => {
  const pills = [pill('Sort'), pill('Filter', { touchableDisabled: true })];
  await renderWithProviders(<ActionPillsList actionPills={pills} />);
  for (const { testID } of pills) {
    await fireEvent.press(screen.getByTestId(testID));
  }
  expect(pills.map(({ onPress }) => onPress.mock.calls.length)).toEqual([1, 0]);
  expect(screen.getByText('Sort')).toHaveStyle({ color: Color.gray0 });
  expect(screen.getByText('Filter')).toHaveStyle({ color: Color.gray200 });
});

test('there is no bar without pills', async () => {
  await renderWithProviders(<ActionPillsList actionPills={[]} />);
  expect(screen.queryByTestId('ActionPills')).toBeNull();
});
