import { Fragment, type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { LinkText } from '../LinkText';
import { Text } from '../Text';
import { type MarkdownNode, parseMarkdown } from './parseMarkdown';

type MarkdownStyles = {
  paragraph?: StyleProp<TextStyle>;
  heading?: StyleProp<TextStyle>;
  list?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
  link?: StyleProp<TextStyle>;
};

type MarkdownTextProps = {
  children?: string;
  style?: StyleProp<ViewStyle>;
  markdownStyles?: MarkdownStyles;
  /** Called with the target of the pressed link. */
  onLink?: (address: string) => void;
  testID?: string;
};

/** What a part of the text hands down to the parts inside it. */
type Surroundings = { fontFamily?: FontFamily; fontType?: FontType; onPress?: () => void };

const headingTypes = [FontType.title1, FontType.title2, FontType.title3, FontType.title4, FontType.title5];

/** Draws a translated text with its bold and italic words, links, headings and lists. */
export function MarkdownText({
  children = '',
  style,
  markdownStyles = {},
  onLink,
  testID = '',
}: MarkdownTextProps) {
  const blocks = useMemo(() => parseMarkdown(children), [children]);

  const renderAll = (nodes: MarkdownNode[], surroundings: Surroundings = {}): ReactNode =>
    // The parts of a text have no identity beyond their place in it.
    // biome-ignore lint/suspicious/noArrayIndexKey: see above
    nodes.map((node, index) => <Fragment key={index}>{renderNode(node, surroundings)}</Fragment>);

  const renderNode = (node: MarkdownNode, surroundings: Surroundings): ReactNode => {
    switch (node.type) {
      case 'paragraph':
        return <Text style={markdownStyles.paragraph}>{renderAll(node.children, surroundings)}</Text>;
      case 'heading':
        return (
          <Text role="heading" style={markdownStyles.heading}>
            {renderAll(node.children, {
              ...surroundings,
              fontFamily: FontFamily.ubuntuBold,
              fontType: headingTypes[node.level - 1],
            })}
          </Text>
        );
      case 'strong':
        return renderAll(node.children, { ...surroundings, fontFamily: FontFamily.ubuntuBold });
      case 'em':
        return renderAll(node.children, { ...surroundings, fontFamily: FontFamily.ubuntuRegularItalic });
      case 'link':
        return renderAll(node.children, { ...surroundings, onPress: () => onLink?.(node.address) });
      case 'bullet_list':
      case 'ordered_list':
        return (
          <View style={[styles.list, markdownStyles.list]}>
            {node.children.map((item, index) => {
              const mark = node.type === 'ordered_list' ? `${index + 1}. ` : '• ';
              // biome-ignore lint/suspicious/noArrayIndexKey: items have no identity beyond their place
              return <Fragment key={index}>{renderItem(item, mark)}</Fragment>;
            })}
          </View>
        );
      case 'text':
        return renderText(node.text, surroundings);
      default:
        return renderAll(node.children, surroundings);
    }
  };

  const renderItem = (item: MarkdownNode, mark: string) => {
    const paragraphs = item.children.filter(({ type }) => type === 'paragraph');
    const innerLists = item.children.filter(({ type }) => type !== 'paragraph');
    return (
      <>
        <Text style={getTextStyle({})}>
          {mark}
          {renderAll(paragraphs.flatMap(({ children: parts }) => parts))}
        </Text>
        {innerLists.length > 0 && <View style={styles.innerList}>{renderAll(innerLists)}</View>}
      </>
    );
  };

  const renderText = (text: string, surroundings: Surroundings) => {
    if (!text) {
      return null;
    }
    const textStyle = getTextStyle(surroundings);
    return surroundings.onPress ? (
      <LinkText style={[textStyle, styles.link, markdownStyles.link]} onPress={surroundings.onPress}>
        {text}
      </LinkText>
    ) : (
      <Text style={textStyle}>{text}</Text>
    );
  };

  const getTextStyle = ({
    fontFamily = FontFamily.ubuntuRegular,
    fontType = FontType.body1,
  }: Surroundings) => [
    generateFontStyleWith(fontFamily, fontType, FontAlignment.left, Color.gray800),
    markdownStyles.text,
  ];

  return (
    <View testID={testID} style={[styles.blocks, style]}>
      {renderAll(blocks)}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: {
    gap: LayoutDimensions.spacing2x,
  },
  list: {
    flexDirection: 'column',
  },
  innerList: {
    marginLeft: LayoutDimensions.spacing4x,
  },
  link: {
    color: Color.primary400,
    textDecorationLine: 'underline',
    textDecorationColor: Color.primary400,
  },
});
