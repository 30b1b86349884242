import { StyleSheet, View } from 'react-native';
import type { User } from '../../../core/user/user';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const PICTURE_SIZE = 100;

/** Who is signed in. */
export function ProfileHeader({ user }: { user?: User }) {
  return (
    <View testID="ProfileHeaderTestID">
      {user && (
        <View style={styles.traveller}>
          <CVFastImage
            source={user.personalDetails.profilePicture}
            placeholder="aIconsAccount"
            style={styles.picture}
          />
          <Text accessibilityRole="header" style={styles.name} testID="UsernameTestID">
            {user.personalDetails.displayName}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  traveller: { alignItems: 'center', gap: LayoutDimensions.spacing4x },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
});
