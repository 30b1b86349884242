import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = { visible: boolean; onClose: () => void; onThumbsTap: (isGood: boolean) => void };

export function AskFeedbackModal({ visible, onClose, onThumbsTap }: Props) {
  return (
    <ImageTitleAndDescriptionModal
      isVisible={visible}
      source="storeRating"
      imageBackground="celebration"
      body={{
        title: getLocalizedValueFor('app.general.store_rating.custom_modal.title'),
        description: (
          <View style={styles.answers}>
            {/* The names of the texts say the opposite of what they mean. */}
            <Thumb
              labelKey="app.general.store_rating.custom_modal.positive"
              isTurned
              onPress={() => onThumbsTap(false)}
            />
            <Thumb
              labelKey="app.general.store_rating.custom_modal.negative"
              onPress={() => onThumbsTap(true)}
            />
          </View>
        ),
      }}
      onDismiss={onClose}
    />
  );
}

type ThumbProps = { labelKey: TranslationKey; isTurned?: boolean; onPress: () => void };

function Thumb({ labelKey, isTurned = false, onPress }: ThumbProps) {
  return (
    <Touchable style={styles.answer} onPress={onPress}>
      <View style={styles.thumb}>
        <Icon name="rating" size={32} color={Color.primary400} style={isTurned && styles.turned} />
      </View>
      <Text style={styles.label}>{getLocalizedValueFor(labelKey)}</Text>
    </Touchable>
  );
}

const THUMB_SIZE = LayoutDimensions.spacing16x;

const styles = StyleSheet.create({
  answers: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing8x,
    marginVertical: LayoutDimensions.spacing6x,
  },
  answer: { alignItems: 'center', gap: LayoutDimensions.spacing2x, minWidth: 86 },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: Color.primary50,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
});
