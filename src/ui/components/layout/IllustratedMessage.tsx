import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { CallToActionWithShadow } from '../buttons/CallToActionWithShadow';
import { Illustration } from '../illustrations/Illustration';
import type { IllustrationName } from '../illustrations/illustrations';
import { Text } from '../Text';

export type IllustratedMessageProps = {
  illustration: IllustrationName;
  title: string;
  description: string;
  /** The way on. */
  action?: { label: string; onPress: () => void };
  testID?: string;
};

/** Fills a screen that has nothing else to show. */
export function IllustratedMessage({
  illustration,
  title,
  description,
  action,
  testID,
}: IllustratedMessageProps) {
  return (
    <View style={styles.screen} testID={testID}>
      <Illustration name={illustration} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {action && (
        <CallToActionWithShadow
          title={action.label}
          containerStyle={styles.action}
          onPress={action.onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: LayoutDimensions.spacing8x,
    backgroundColor: Color.gray0,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
    marginBottom: LayoutDimensions.spacing2x,
  },
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.center,
    Color.gray400,
  ),
  action: { minWidth: 200, marginTop: LayoutDimensions.spacing6x },
});
