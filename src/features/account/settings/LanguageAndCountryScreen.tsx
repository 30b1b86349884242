import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { AppCountry, AppLanguage } from '../../../core/config/marketVocabulary';
import { NetworkAssets } from '../../../core/networking/networkAssets';
import { getLocalizedValueFor } from '../../../localization/localize';
import { notificationPermission } from '../../../platform/notificationPermission';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Picture, type PictureSource } from '../../../ui/components/images/Picture';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AccountScrollView } from '../components/AccountScrollView';
import { languageAndCountryTrackingHelper } from '../languageAndCountryTrackingHelper';
import { UserBpInfo } from './UserBpInfo';

const languageNames = new Map<string, string>([
  [AppLanguage.English, 'English'],
  [AppLanguage.German, 'Deutsch'],
  [AppLanguage.Spanish, 'Español'],
  [AppLanguage.French, 'Français'],
  [AppLanguage.Italian, 'Italiano'],
  [AppLanguage.Portuguese, 'Português'],
]);

const countryNames = new Map<string, string>([
  [AppCountry.UnitedKingdom, 'United Kingdom'],
  [AppCountry.Germany, 'Deutschland'],
  [AppCountry.Spain, 'España'],
  [AppCountry.France, 'France'],
  [AppCountry.Italy, 'Italia'],
  [AppCountry.Portugal, 'Portugal'],
  [AppCountry.WorldWide, 'Worldwide'],
]);

const getCountryFlag = (countryCode: string): PictureSource =>
  countryCode === AppCountry.WorldWide
    ? 'globe'
    : { uri: `${NetworkAssets.countryFlags}${countryCode.toLowerCase()}.png` };

/** The app speaks the language that the device's settings choose for it. */
export default function LanguageAndCountryScreen() {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const country = languageAndCountryHelper.getCountry();
  const close = () => setIsModalVisible(false);
  const openSettings = () => {
    notificationPermission.openSettings().catch(() => undefined);
    languageAndCountryTrackingHelper.logContinue();
    close();
  };
  return (
    <AccountScrollView isGrey>
      <View style={styles.card}>
        <Picture source={getCountryFlag(country)} placeholder="flagUnknown" size={24} />
        <View style={styles.texts}>
          <Text style={styles.language}>{languageNames.get(languageAndCountryHelper.getLanguage())}</Text>
          <Text style={styles.country}>{countryNames.get(country)}</Text>
        </View>
        <CallToActionWithShadow
          title={getLocalizedValueFor('mobile_app.account.language.change')}
          type={CallToActionWithShadowType.outline}
          containerStyle={styles.button}
          onPress={() => setIsModalVisible(true)}
        />
      </View>
      <UserBpInfo />
      <ImageTitleAndDescriptionModal
        isVisible={isModalVisible}
        source="changeLanguage"
        body={{
          title: getLocalizedValueFor('mobile_app.account.language.title'),
          description: getLocalizedValueFor('mobile_app.account.language.body'),
          shouldUseBiggerTitle: true,
        }}
        callToActions={{
          primary: { label: getLocalizedValueFor('mobile_app.account.language.cta'), onPress: openSettings },
          secondary: { label: getLocalizedValueFor('mobile_app.account.language.cancel'), onPress: close },
        }}
        onDismiss={close}
      />
    </AccountScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  texts: { flex: 1 },
  language: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.left, Color.gray800),
  country: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
  button: { borderWidth: 1, borderColor: Color.primary400 },
});
