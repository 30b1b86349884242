import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { linkOpener } from '../../../platform/linkOpener';
import { FontFamily } from '../../tokens/fonts';
import { Text } from '../Text';
import { MarkdownText } from './MarkdownText';
import { replaceStringLinkToElements } from './replaceStringLinkToElements';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

describe('MarkdownText', () => {
  test.each([
    { source: 'Saved to **Palma (Mallorca)**', text: 'Palma (Mallorca)', fontFamily: FontFamily.ubuntuBold },
    { source: 'only *free* options', text: 'free', fontFamily: FontFamily.ubuntuRegularItalic },
    { source: '*all **inner** words*', text: 'inner', fontFamily: FontFamily.ubuntuBold },
    { source: '### Steps\nFirst', text: 'Steps', fontFamily: FontFamily.ubuntuBold, fontSize: 16 },
    { source: '###### Small print', text: 'Small print', fontFamily: FontFamily.ubuntuBold, fontSize: 16 },
  ])('draws $source', async ({ source, text, ...style }) => {
    await render(<MarkdownText>{source}</MarkdownText>);
    expect(styleOf(text)).toMatchObject(style);
  });

  test('hands the exact target of a pressed link to its owner', async () => {
    const onLink = jest.fn();
    const source = 'See our [Cookie Policy](https://x.test/fr/é?a=1&b=2) or https://x.test/help';
    await render(<MarkdownText onLink={onLink}>{source}</MarkdownText>);
    await fireEvent.press(screen.getByRole('link', { name: 'Cookie Policy' }));
    await fireEvent.press(screen.getByRole('link', { name: 'https://x.test/help' }));
    expect(onLink.mock.calls).toEqual([['https://x.test/fr/é?a=1&b=2'], ['https://x.test/help']]);
  });

  test('counts numbered lists from one', async () => {
    const source = '3. Open the mail\n4. Confirm';
    await render(<MarkdownText>{source}</MarkdownText>);
    expect(screen.getByText('1. Open the mail')).toBeOnTheScreen();
    expect(screen.getByText('2. Confirm')).toBeOnTheScreen();
  });

  test.each(['`code` ~~old~~ \\*', '> quoted', 'a | b', '---', '[run](javascript:alert(1))'])(
    'leaves other syntax as it is: %s',
    async (source) => {
      await render(<MarkdownText>{source}</MarkdownText>);
      expect(screen.getByText(source)).toBeOnTheScreen();
    },
  );
});

describe('replaceStringLinkToElements', () => {
  test('puts a link between the phrases, which opens the address by itself', async () => {
    const open = jest.spyOn(linkOpener, 'open').mockRejectedValue(new Error('no app for it'));
    await render(<Text>{replaceStringLinkToElements('Read the {0} first', 'terms', 'https://x.test')}</Text>);
    expect(screen.getByText('Read the terms first')).toBeOnTheScreen();
    await fireEvent.press(screen.getByRole('link', { name: 'terms' }));
    expect(open).toHaveBeenCalledWith('https://x.test');
  });

  test('prefers the handler of the caller', async () => {
    const onPress = jest.fn();
    await render(
      <Text>{replaceStringLinkToElements('{0}', 'terms', 'https://x.test', undefined, onPress)}</Text>,
    );
    await fireEvent.press(screen.getByRole('link', { name: 'terms' }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
