import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import {
  getPreferencesSectionCommonArrowItemsWithIcon,
  type PreferencesContext,
} from './getPreferencesSectionCommonArrowItemsWithIcon';

const PICTURE_SIZE = 100;

/** Who is signed in, and the ways to the account's screens. */
export function ProfileHeader({ user, ...context }: PreferencesContext) {
  const preferences = getPreferencesSectionCommonArrowItemsWithIcon({ user, ...context });
  return (
    <View style={styles.header} testID="ProfileHeaderTestID">
      {user && (
        <View style={styles.traveller}>
          <CVFastImage
            source={user.personalDetails.profilePicture}
            placeholder="aIconsAccount"
            style={styles.picture}
          />
          <Text role="heading" aria-level={1} style={styles.name} testID="UsernameTestID">
            {user.personalDetails.displayName}
          </Text>
        </View>
      )}
      {preferences.length > 0 && (
        <View>
          <CommonArrowItemSection
            title={getLocalizedValueFor('flights_app.multi_home.profile.preferences')}
            items={preferences}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: LayoutDimensions.spacing9x },
  traveller: { alignItems: 'center', gap: LayoutDimensions.spacing4x },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
});
