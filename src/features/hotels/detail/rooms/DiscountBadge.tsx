/*
 * Shows a small coloured badge with a room's discount and opens a modal that explains it. Colours
 * and texts are looked up by promotion type in one table, which the badge and
 * PromotionDiscountModal both read, so they can't disagree on what a promotion is. Whether the
 * modal is open is known to the badge alone.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { Icon } from '../../../../ui/components/icons/Icon';
import { TitleAndDescriptionModal } from '../../../../ui/components/sheets/TitleAndDescriptionModal';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { PromotionType } from '../../promotionType';

/**
 * Title and message are translation keys, looked up only when the modal renders. The message has a
 * place for the percentage.
 */
type BadgeStyle = { background: string; text: string; title: TranslationKey; message: TranslationKey };

/** The savings that a room can have. Their texts are dark enough to be read on their background. */
const badges: Readonly<Partial<Record<PromotionType, BadgeStyle>>> = {
  [PromotionType.Selvane]: {
    background: '#D7F2F4',
    text: '#1F6F77',
    title: 'mobile_app.hdp.detail.selvane_savings.title',
    message: 'mobile_app.hdp.detail.selvane_savings.message',
  },
  [PromotionType.AppOnlyPrice]: {
    background: '#FEE6F2',
    text: '#C70067',
    title: 'mobile_app.hdp.detail.app_only_savings.title',
    message: 'mobile_app.hdp.detail.app_only_savings.message',
  },
  [PromotionType.VelamaskHotels]: {
    background: '#EBD8F3',
    text: '#652881',
    title: 'mobile_app.hdp.detail.velamask_hotel_savings.title',
    message: 'mobile_app.hdp.detail.velamask_hotel_savings.message',
  },
};

type DiscountBadgeProps = {
  promotionType?: PromotionType;
  /** Whole per cent. */
  discountPercentage: number;
  style?: StyleProp<ViewStyle>;
};

/** How much cheaper the room is; a press tells why. */
export function DiscountBadge({ promotionType, discountPercentage, style }: DiscountBadgeProps) {
  // Has to stay above the early return: React needs the same hooks on every render, also when the
  // badge comes or goes as the discount changes.
  const [isModalOpen, setIsModalOpen] = useState(false);
  // The table is partial, so a promotion type without an entry gives undefined, just like a
  // missing type. To give a new promotion a badge, an entry in the table is enough.
  const badge = promotionType && badges[promotionType];
  // A discount of 0 would read as -0%, so the badge is left out, and its modal with it.
  if (!badge || discountPercentage === 0) {
    return null;
  }
  // The minus sign is added here, so the percentage is expected as a positive number: 15 becomes
  // -15%. The caller's style comes last and can override the chip's own, including the background.
  return (
    <>
      <Touchable
        hitSlop={LayoutDimensions.spacing3x}
        style={[styles.chip, { backgroundColor: badge.background }, style]}
        testID={`DiscountBadge-${promotionType}`}
        onPress={() => setIsModalOpen(true)}
      >
        <Text style={[styles.text, { color: badge.text }]}>{`-${discountPercentage}%`}</Text>
        <Icon name="information" size={14} color={badge.text} />
      </Touchable>
      <PromotionDiscountModal
        isVisible={isModalOpen}
        promotionType={promotionType}
        discountPercentage={discountPercentage}
        onDismiss={() => setIsModalOpen(false)}
      />
    </>
  );
}

type PromotionDiscountModalProps = Pick<DiscountBadgeProps, 'promotionType' | 'discountPercentage'> & {
  isVisible: boolean;
  onDismiss: () => void;
};

/**
 * Can be used without the badge, and so does its own lookup and takes its visibility from outside.
 * It doesn't check for 0 as the badge does.
 */
export function PromotionDiscountModal({
  isVisible,
  promotionType,
  discountPercentage,
  onDismiss,
}: PromotionDiscountModalProps) {
  // Without an entry this is undefined, which React renders as nothing.
  const badge = promotionType && badges[promotionType];
  // The percentage goes into the message without the minus sign: 15 is passed as 15%, since the
  // sentence itself speaks of savings.
  return (
    badge && (
      <TitleAndDescriptionModal
        isVisible={isVisible}
        body={{
          title: getLocalizedValueFor(badge.title),
          description: getLocalizedWithPlaceHoldersValueFor(badge.message, [`${discountPercentage}%`]),
        }}
        onDismiss={onDismiss}
      />
    )
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    paddingHorizontal: LayoutDimensions.spacing1Half,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: LayoutDimensions.spacing,
  },
  text: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, FontAlignment.left, Color.gray800),
});
