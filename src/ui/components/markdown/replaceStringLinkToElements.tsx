import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { linkOpener } from '../../../platform/linkOpener';
import { Color } from '../../tokens/color';
import { LinkText } from '../LinkText';

/**
 * Puts a link in place of every "{0}". The pieces belong inside one text element. A tap opens the address unless the
 * caller handles it.
 */
export function replaceStringLinkToElements(
  text: string,
  label: string,
  address: string,
  linkStyle?: StyleProp<TextStyle>,
  onPress: () => void = () => openAddress(address),
) {
  const [first, ...others] = text.split('{0}');
  const elements: (string | ReactElement)[] = [first];
  for (const piece of others) {
    elements.push(
      <LinkText key={elements.length} style={[styles.link, linkStyle]} onPress={onPress}>
        {label}
      </LinkText>,
      piece,
    );
  }
  return elements;
}

function openAddress(address: string): void {
  linkOpener.open(address).catch(() => undefined);
}

const styles = StyleSheet.create({
  link: {
    color: Color.gray800,
    textDecorationLine: 'underline',
  },
});
