import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import { CVFastImage } from '../../../../ui/components/images/CVFastImage';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';

type Props = { title: ReactNode; subtitle: string /** An address. */; icon: string; onPress: () => void };

/** A card that leads on. */
export function TappableTitleSection({ title, subtitle, icon, onPress }: Props) {
  return (
    <ShadowView type={ShadowType.shadow3} viewStyle={styles.card}>
      <Touchable style={styles.content} onPress={onPress}>
        <View style={styles.texts}>
          {typeof title === 'string' ? (
            <Text numberOfLines={1} style={styles.title} testID="TappableTitleSectionTitle">
              {title}
            </Text>
          ) : (
            title
          )}
          <View style={styles.subtitleLine}>
            <CVFastImage
              source={icon}
              placeholder="atomsCarrierLogosACarrierLogosAirlinesNoimage"
              contentFit="contain"
              style={styles.icon}
              testID="TappableTitleSectionImage"
            />
            <Text style={styles.subtitle}>{subtitle}</Text>
          </View>
        </View>
        <Icon name="rightArrowFill" size={16} color={Color.gray400} />
      </Touchable>
    </ShadowView>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
  },
  texts: { flex: 1, gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  subtitleLine: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  icon: { width: 24, height: 24, borderRadius: 4 },
  subtitle: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
    flexShrink: 1,
  },
});
