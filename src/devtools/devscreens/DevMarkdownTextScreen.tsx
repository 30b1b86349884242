import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { alert } from '../../platform/alert';
import { MarkdownText } from '../../ui/components/markdown/MarkdownText';
import { TextInput } from '../../ui/components/TextInput';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { devScreenStyles } from './devScreenStyles';

const SAMPLE = `# Heading 1
## Heading 2
### Heading 3
#### Heading 4

Pack in this order:

1. Passport
2. Toothbrush

Leave at home:

- Worries
- The third pair of shoes

Travel *light* and **far**.

[Where to next?](https://www.vantoro.example)`;

export default function DevMarkdownTextScreen() {
  const [text, setText] = useState(SAMPLE);
  return (
    <ScrollView
      style={devScreenStyles.screen}
      contentContainerStyle={[devScreenStyles.content, styles.boxes]}
    >
      <TextInput
        multiline
        aria-label="Markdown"
        value={text}
        style={[styles.box, styles.source]}
        onChangeText={setText}
      />
      <View style={styles.box}>
        <MarkdownText
          markdownStyles={markdownStyles}
          onLink={(address) => alert.show({ title: 'link pressed', message: address })}
        >
          {text}
        </MarkdownText>
      </View>
    </ScrollView>
  );
}

const markdownStyles = { heading: { marginVertical: LayoutDimensions.spacing2x } };

const styles = StyleSheet.create({
  boxes: {
    gap: LayoutDimensions.spacing4x,
  },
  box: {
    padding: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderColor: Color.gray200,
    borderRadius: 8,
  },
  source: {
    height: 240,
    textAlignVertical: 'top',
  },
});
