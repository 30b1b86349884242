import { StyleSheet, View } from 'react-native';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { TravellerPersonalDetailsFormatter } from './travellerPersonalDetailsFormatter';

/** A person as a circle: the initials, or a figure without them. */
export function Initials({ personalDetails, size }: { personalDetails?: PersonalDetails; size: number }) {
  const initials = personalDetails && TravellerPersonalDetailsFormatter.formatInitials(personalDetails);
  const isLarge = size > SMALL_SIZE;
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      {initials ? (
        <Text aria-hidden style={isLarge ? styles.largeText : styles.smallText}>
          {initials.toUpperCase()}
        </Text>
      ) : (
        <Icon name="aIconsAccount" size={size / 2} color={Color.primary400} />
      )}
    </View>
  );
}

const SMALL_SIZE = 32;
const textOf = (type: FontType) =>
  generateFontStyleWith(FontFamily.ubuntuBold, type, FontAlignment.center, Color.primary400);

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.plus_member_background },
  smallText: textOf(FontType.caption),
  largeText: textOf(FontType.body2),
});
