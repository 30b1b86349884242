import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { VerticalDivider } from '../../../../ui/components/layout/VerticalDivider';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { BookingTripSection } from '../BookingTripSection';

type Props = { title: string; icon: IconName; dates?: string; onPress: () => void; children: ReactNode };

/** The frame of everything booked beside flights and hotel. Its content begins with a picture and ends in an arrow. */
export function BookingAncillaryCard({ title, icon, dates, onPress, children }: Props) {
  return (
    <BookingTripSection iconSource={icon} title={title}>
      <ShadowView type={ShadowType.shadow6} viewStyle={styles.panel}>
        <Touchable testID={`BookingAncillaryCard#${icon}`} onPress={onPress}>
          {dates ? (
            <>
              <View style={styles.dates}>
                <Icon name="calendar" size={16} color={Color.gray400} />
                <Text style={[styles.caption, styles.label]}>
                  {getLocalizedValueFor('mobile_app.bookings.ancillaries.dates')}
                </Text>
                <Text style={styles.caption}>{dates}</Text>
              </View>
              <VerticalDivider style={styles.divider} />
            </>
          ) : null}
          <View style={styles.content}>
            {children}
            <Icon name="rightArrowFill" size={16} color={Color.gray400} style={styles.arrow} />
          </View>
        </Touchable>
      </ShadowView>
    </BookingTripSection>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginTop: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  dates: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  label: { flex: 1, textTransform: 'uppercase' },
  caption: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, FontAlignment.left, Color.gray400),
  divider: { width: '100%', height: 1 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    minHeight: LayoutDimensions.spacing14x,
    padding: LayoutDimensions.spacing4x,
  },
  arrow: { marginLeft: 'auto' },
});
