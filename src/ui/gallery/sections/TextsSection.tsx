import { View } from 'react-native';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { MarkdownText } from '../../components/markdown/MarkdownText';
import { replaceStringLinkToElements } from '../../components/markdown/replaceStringLinkToElements';
import { Text } from '../../components/Text';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { GallerySection } from '../GallerySection';

const instructions = `### Before you travel

Check in **online** and keep your *boarding pass* at hand. Read our [conditions](https://www.vantoro.example).

1. Open the message from the airline and press the link that it contains
2. Enter your code

- One small bag
- One cabin bag`;

const fontTypes = [
  FontType.display,
  FontType.title1,
  FontType.title2,
  FontType.title3,
  FontType.body1,
  FontType.body2,
];

export function TextsSection() {
  return (
    <GallerySection title="Texts">
      <View>
        {fontTypes.map((type) => (
          <Text
            key={type}
            style={generateFontStyleWith(FontFamily.ubuntuBold, type, FontAlignment.left, Color.gray800)}
          >
            {FontType[type]}
          </Text>
        ))}
      </View>
      <MarkdownText>{instructions}</MarkdownText>
      <Text style={listCardStyles.title}>
        {replaceStringLinkToElements('Read the {0} before you book.', 'privacy policy', 'https://x.example')}
      </Text>
    </GallerySection>
  );
}
