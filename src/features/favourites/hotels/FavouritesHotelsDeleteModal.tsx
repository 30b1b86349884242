import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type FavouritesHotelsDeleteModalProps = {
  isVisible: boolean;
  cityName: string;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Asks before all favourites of a city go. */
export function FavouritesHotelsDeleteModal({
  isVisible,
  cityName,
  onConfirm,
  onCancel,
}: FavouritesHotelsDeleteModalProps) {
  const confirmAndClose = () => {
    onConfirm();
    onCancel();
  };
  return (
    <DynamicModal
      isVisible={isVisible}
      style={styles.sheet}
      modalHandleStyle={styles.sheet}
      onClose={onCancel}
    >
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {getLocalizedWithPlaceHoldersValueFor('mobile_app.favourites.modal.delete.title', [cityName])}
        </Text>
        <Text style={styles.body}>
          {getLocalizedWithPlaceHoldersValueFor('mobile_app.favourites.modal.delete.body', [cityName])}
        </Text>
        <CallToActionWithShadow
          title={getLocalizedValueFor('mobile_app.favourites.modal.delete.delete')}
          testID="FavouritesHotelsDeleteModalConfirm"
          onPress={confirmAndClose}
        />
        <CallToActionWithShadow
          type={CallToActionWithShadowType.light}
          title={getLocalizedValueFor('mobile_app.favourites.modal.delete.cancel')}
          testID="FavouritesHotelsDeleteModalCancel"
          onPress={onCancel}
        />
      </View>
    </DynamicModal>
  );
}

const { center } = FontAlignment;

const styles = StyleSheet.create({
  sheet: { backgroundColor: Color.gray0 },
  content: {
    gap: LayoutDimensions.spacing2x,
    paddingTop: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, center, Color.gray800),
  body: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.gray400),
    marginBottom: LayoutDimensions.spacing6x,
  },
});
