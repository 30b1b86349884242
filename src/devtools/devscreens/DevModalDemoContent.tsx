import { Pressable, StyleSheet, View } from 'react-native';
import { linkOpener } from '../../platform/linkOpener';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';

const VIDEO = 'https://vimeo.com/1084537';
const openVideo = () => void linkOpener.open(VIDEO).catch(() => undefined);

/** Higher than the sheet, so that it scrolls. */
export function DevModalDemoContent() {
  return (
    <>
      {['first', 'second'].map((pair) => (
        <View key={pair}>
          <View style={[styles.block, styles.hint]}>
            <Text style={styles.text}>There is more, scroll up 👆</Text>
          </View>
          <Pressable role="link" style={[styles.block, styles.surprise]} onPress={openVideo}>
            <Text style={styles.text}>Ta-da! 🎉</Text>
          </Pressable>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 200,
  },
  hint: {
    backgroundColor: Color.primary400,
  },
  surprise: {
    backgroundColor: Color.success400,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray0),
});
