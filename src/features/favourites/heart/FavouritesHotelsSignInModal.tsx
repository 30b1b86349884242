import { StyleSheet, View } from 'react-native';
import { userStore } from '../../../core/stores/userStore';
import { useSignedIn } from '../../../core/user/signIn/useSignedIn';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type FavouritesHotelsSignInModalProps = {
  isVisible: boolean;
  onConfirm: () => void;
  onSignedIn: () => void;
  onCancel: () => void;
};

/** Asks a traveller to sign in before a hotel can be kept. */
export function FavouritesHotelsSignInModal({
  isVisible,
  onConfirm,
  onSignedIn,
  onCancel,
}: FavouritesHotelsSignInModalProps) {
  return (
    <DynamicModal
      isVisible={isVisible}
      style={styles.sheet}
      modalHandleStyle={styles.handle}
      onClose={onCancel}
    >
      <View style={styles.content}>
        <Illustration name="favouritesManInBed" height={130} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('mobile_app.favourites.modal.signin.title')}
        </Text>
        <Text style={styles.body}>{getLocalizedValueFor('mobile_app.favourites.modal.signin.body')}</Text>
        <View style={styles.buttons}>
          <SignInButton onPress={onConfirm} onSignedIn={onSignedIn} />
          <CallToActionWithShadow
            type={CallToActionWithShadowType.light}
            title={getLocalizedValueFor('mobile_app.favourites.modal.signin.cancel')}
            testID="FavouritesHotelsDeleteModalCancel"
            onPress={onCancel}
          />
        </View>
      </View>
    </DynamicModal>
  );
}

/** Only an open sheet follows the sign-in: every heart has one. */
function SignInButton({ onPress, onSignedIn }: { onPress: () => void; onSignedIn: () => void }) {
  useSignedIn(onSignedIn);
  return (
    <CallToActionWithShadow
      title={getLocalizedValueFor('mobile_app.favourites.modal.signin.signin')}
      loading={userStore((state) => state.user.isLoading)}
      testID="FavouritesHotelsDeleteModalConfirm"
      onPress={onPress}
    />
  );
}

const { center } = FontAlignment;

const styles = StyleSheet.create({
  sheet: { backgroundColor: Color.gray0 },
  handle: { backgroundColor: Color.gray0 },
  content: { paddingHorizontal: LayoutDimensions.spacing4x },
  picture: { alignSelf: 'center' },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, center, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
  },
  body: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.gray400),
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing10x,
  },
  buttons: { gap: LayoutDimensions.spacing2x },
});
