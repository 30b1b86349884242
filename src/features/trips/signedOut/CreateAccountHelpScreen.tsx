import { ScrollView, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { YieldingIllustration } from './YieldingIllustration';

const PICTURE_HEIGHT = 162;

const instructions = [
  'mobile_app.bookings.create_account.instructions.1',
  'mobile_app.bookings.create_account.instructions.2',
  'mobile_app.bookings.create_account.instructions.3',
  'mobile_app.bookings.create_account.instructions.4',
  'mobile_app.bookings.create_account.instructions.5',
] as const;

/** Tells how to get an account that shows the traveller's bookings. */
function CreateAccountHelp({ onPress }: { onPress: () => void }) {
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
    >
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('mobile_app.bookings.create_account.title')}
      </Text>
      {instructions.map((key, index) => (
        <View key={key} style={styles.instruction}>
          <Text style={styles.text}>{`${index + 1}. `}</Text>
          <Text style={[styles.text, styles.words]}>{getLocalizedValueFor(key)}</Text>
        </View>
      ))}
      <YieldingIllustration name="validateEmail" height={PICTURE_HEIGHT} />
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.bookings.create_account.continue')}
        testID="BookingSignUpCTA"
        onPress={onPress}
      />
    </ScrollView>
  );
}

export const CreateAccountHelpScreen = withUserLoader(CreateAccountHelp);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  // Clear of the system's buttons, too.
  content: { flexGrow: 1, paddingBottom: LayoutDimensions.spacing15x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
    marginBottom: LayoutDimensions.spacing4x,
  },
  instruction: { flexDirection: 'row', marginBottom: LayoutDimensions.spacing2x },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray400),
  words: { flex: 1 },
});
