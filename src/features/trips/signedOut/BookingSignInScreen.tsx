import { memo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { YieldingIllustration } from './YieldingIllustration';

const ILLUSTRATION_HEIGHT = 132;
const BLANK_SHARE = 0.05;

type BookingSignInScreenProps = { onSignInPress: () => void; onCreateAccountPress: () => void };

/** Trips belong to an account: explains it and offers the two ways to one. */
function BookingSignIn({ onSignInPress, onCreateAccountPress }: BookingSignInScreenProps) {
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  const blank = useWindowDimensions().height * BLANK_SHARE;
  return (
    <View style={[styles.screen, { paddingHorizontal: margin, paddingBottom: margin }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <YieldingIllustration
          name="bookingsUnauthenticated"
          height={ILLUSTRATION_HEIGHT}
          style={{ maxHeight: ILLUSTRATION_HEIGHT + 2 * blank }}
        >
          <Text role="heading" style={styles.title}>
            {getLocalizedValueFor('mobile_app.bookings.sign_in.title')}
          </Text>
          <MarkdownText markdownStyles={markdownStyles}>
            {getLocalizedValueFor('mobile_app.bookings.sign_in.text.1')}
          </MarkdownText>
          <MarkdownText markdownStyles={markdownStyles}>
            {getLocalizedWithPlaceHoldersValueFor('mobile_app.bookings.sign_in.text.2', [
              `${targetBrandAttributesRetriever.getBrand()}.com`,
            ])}
          </MarkdownText>
        </YieldingIllustration>
      </ScrollView>
      <View style={styles.buttons}>
        <CallToActionWithShadow
          title={getLocalizedValueFor('mobile_app.general.tab.signin')}
          testID="BookingSignInCTA"
          onPress={onSignInPress}
        />
        <CallToActionWithShadow
          type={CallToActionWithShadowType.extraLight}
          title={getLocalizedValueFor('mobile_app.general.tab.create_account')}
          testID="BookingSignUpCTA"
          onPress={onCreateAccountPress}
        />
      </View>
    </View>
  );
}

export const BookingSignInScreen = memo(withUserLoader(BookingSignIn));

const markdownStyles = {
  paragraph: { marginTop: LayoutDimensions.spacing4x },
  text: { color: Color.gray400 },
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { flexGrow: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
  buttons: { gap: LayoutDimensions.spacing3x, paddingTop: LayoutDimensions.spacing4x },
});
