import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Color } from '../../tokens/color';
import { CollapsibleText } from './CollapsibleText';
import { HighlightableCard } from './HighlightableCard';
import { VerticalDashedDivider, type VerticalDashedDividerProps } from './VerticalDashedDivider';

describe('VerticalDashedDivider', () => {
  const renderParts = async (properties: Omit<VerticalDashedDividerProps, 'dashColor'>) => {
    const { root } = await render(<VerticalDashedDivider dashColor={Color.gray200} {...properties} />);
    return root.children
      .filter((child): child is ReactTestInstance => typeof child !== 'string')
      .map((part) => StyleSheet.flatten(part.props.style));
  };

  test.each([
    { verticalHeight: 100, dashesTopMargin: 2, dashes: 10, last: 6 },
    { verticalHeight: 95, dashesTopMargin: 2, dashes: 10, last: 5 },
    { verticalHeight: 90, dashesTopMargin: 1, dashes: 12, last: 2 },
    { verticalHeight: 96, dashesTopMargin: 1, dashes: 12, last: 6 },
  ])('fills $verticalHeight points exactly', async ({ dashes, last, ...properties }) => {
    const parts = await renderParts({ dashesHeight: 6, ...properties });
    expect(parts).toHaveLength(dashes);
    expect(parts.at(-1)?.height).toBe(last);
    const filled = parts.reduce(
      (sum, { height, marginVertical = 0 }) => sum + height + 2 * marginVertical,
      0,
    );
    expect(filled).toBe(properties.verticalHeight);
  });

  test('has dots at its ends, also without a dash between them', async () => {
    const dots = await renderParts({
      dashesHeight: 6,
      dashesTopMargin: 2,
      withInitialDot: true,
      withFinalDot: true,
    });
    expect(dots.map(({ borderRadius }) => borderRadius)).toEqual([5, 5]);
  });
});

test('a collapsible text reveals and hides its description', async () => {
  await render(<CollapsibleText title="Operated by" description="Another airline" />);
  expect(screen.queryByText('Another airline')).toBeNull();
  await fireEvent.press(screen.getByText('Show more'));
  expect(screen.getByText('Another airline')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Show less'));
  expect(screen.queryByText('Another airline')).toBeNull();
});

test.each([false, true])('a card answers a press on its content (highlighted: %p)', async (highlighted) => {
  const onPress = jest.fn();
  await render(
    <HighlightableCard
      highlighted={highlighted}
      icon="best"
      text="Best price"
      testID="Fare"
      onPress={onPress}
    >
      <CollapsibleText title="Fare" description="" />
    </HighlightableCard>,
  );
  await fireEvent.press(screen.getByTestId('FarePressableTestID'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryAllByText('BEST PRICE')).toHaveLength(Number(highlighted));
});
