import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const PICTURE_HEIGHT = 162;
/** Lower than that it is left out. */
const SMALLEST_PICTURE_HEIGHT = 64;

const instructions = [
  'mobile_app.bookings.create_account.instructions.1',
  'mobile_app.bookings.create_account.instructions.2',
  'mobile_app.bookings.create_account.instructions.3',
  'mobile_app.bookings.create_account.instructions.4',
  'mobile_app.bookings.create_account.instructions.5',
] as const;

/** Tells how to get an account that shows the traveller's bookings. */
function CreateAccountHelp({ onPress }: { onPress: () => void }) {
  const [room, setRoom] = useState(0);
  const pictureHeight = Math.min(room - 2 * LayoutDimensions.spacing4x, PICTURE_HEIGHT);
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
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        {pictureHeight >= SMALLEST_PICTURE_HEIGHT && (
          <Illustration name="validateEmail" height={pictureHeight} style={styles.picture} />
        )}
      </View>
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
  room: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing4x,
  },
  // It takes what the texts leave, and never moves the button.
  picture: { position: 'absolute' },
});
