import { StyleSheet, View } from 'react-native';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { AccountSectionHeader } from '../components/AccountSectionHeader';

/** Says nothing about the real password. */
const MASK = '•'.repeat(12);

export function ChangePasswordSection() {
  return (
    <View>
      <AccountSectionHeader
        titleKey="flights_app.multi_home.profile.password"
        link={{
          titleKey: 'app.account.change.cta.title',
          testID: 'ChangePasswordCTA',
          onPress: () => ProfileAreaNavigationHelper.navigateToChangePasswordScreen(),
        }}
      />
      <Text aria-hidden style={styles.mask}>
        {MASK}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
});
