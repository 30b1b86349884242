import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../Text';
import { CommonArrowItemSection } from './CommonArrowItemSection';
import { CommonSwitchItemWithIconList } from './CommonSwitchItemWithIconList';
import { CommonArrowItem } from './commonArrowItem';
import { CommonSwitchItemWithIcon } from './commonSwitchItem';
import { GenericListFilterSection } from './GenericListFilterSection';
import {
  GenericListAccessorySelectionType as Accessory,
  type AccessoryItem,
  GenericTypeWithAccessoryItemList,
} from './GenericTypeWithAccessoryItemList';

const renderTitle = (title: string) => <Text>{title}</Text>;

describe('GenericTypeWithAccessoryItemList', () => {
  const renderList = (type: Accessory, items: AccessoryItem<string>[], onItemPress = jest.fn()) =>
    render(
      <GenericTypeWithAccessoryItemList
        type={type}
        itemsToDisplay={items}
        selectedItems={['Pool']}
        rowItemToDisplay={renderTitle}
        onItemPress={onItemPress}
      />,
    );

  test.each([
    { type: Accessory.PlainCheckmark, role: 'radio' as const },
    { type: Accessory.BoxedCheckmark, role: 'checkbox' as const },
  ])('a $role answers unless it is disabled', async ({ type, role }) => {
    const onItemPress = jest.fn();
    await renderList(type, [{ item: 'Pool' }, { item: 'Spa', disabled: true }], onItemPress);
    expect(screen.getByRole(role, { checked: true })).toHaveTextContent('Pool');
    for (const id of ['item#0', 'item#1']) {
      await fireEvent.press(screen.getByTestId(id));
    }
    expect(onItemPress.mock.calls).toEqual([['Pool']]);
  });

  test('only the switch of a switch row answers', async () => {
    const onItemPress = jest.fn();
    await renderList(Accessory.Switch, [{ item: 'Pool' }], onItemPress);
    await fireEvent.press(screen.getByTestId('item#0'));
    expect(onItemPress).not.toHaveBeenCalled();
    await fireEvent(screen.getByRole('switch'), 'valueChange', false);
    expect(onItemPress).toHaveBeenCalledWith('Pool');
  });

  test('shows a counter of zero, and none where there is none', async () => {
    await renderList(Accessory.None, [{ item: 'Pool', counter: 0 }, { item: 'Spa' }]);
    expect(screen.getByTestId('item#0')).toHaveTextContent('Pool0');
    expect(screen.getByTestId('item#1')).toHaveTextContent('Spa');
  });
});

test('the system reads out what a switch is for', async () => {
  const item = new CommonSwitchItemWithIcon('Direct flights', true);
  await render(<CommonSwitchItemWithIconList commonSwitchItems={[item]} onPress={jest.fn()} />);
  expect(screen.getByRole('switch').props.accessibilityLabel).toBe('Direct flights');
});

describe('GenericListFilterSection', () => {
  test.each([
    { selected: undefined, pressed: 'Spa', next: ['Spa'] },
    { selected: ['Pool', 'Spa', 'Gym'], pressed: 'Spa', next: ['Pool', 'Gym'] },
    { selected: ['Gym', 'Pool'], pressed: 'Spa', next: ['Gym', 'Pool', 'Spa'] },
  ])('$pressed on $selected gives $next', async ({ selected, pressed, next }) => {
    const onChange = jest.fn();
    await render(
      <GenericListFilterSection
        title="Facilities"
        type={Accessory.BoxedCheckmark}
        itemsToDisplay={['Pool', 'Spa', 'Gym'].map((item) => ({ item }))}
        selectedItems={selected && Object.freeze(selected)}
        rowItemToDisplay={renderTitle}
        onChange={onChange}
      />,
    );
    await fireEvent.press(screen.getByText(pressed));
    expect(onChange).toHaveBeenCalledWith(next);
  });
});

test('a row with an arrow runs its action', async () => {
  const actions = [jest.fn(), jest.fn()];
  await render(
    <CommonArrowItemSection
      items={actions.map((action, index) => new CommonArrowItem(`Row ${index}`, action))}
      testID="Help"
    />,
  );
  await fireEvent.press(screen.getByTestId('HelpCommonArrowItemListField#1'));
  expect(actions.map((action) => action.mock.calls.length)).toEqual([0, 1]);
});
