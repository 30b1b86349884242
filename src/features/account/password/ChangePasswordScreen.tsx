import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { wait } from '../../../core/networking/toolkit/wait';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../ui/components/Text';
import { checkAll, type TextFieldHandle } from '../../../ui/forms/fieldHandle';
import { TextInputWithValidation } from '../../../ui/forms/TextInputWithValidation';
import { TextInputWithValidationType } from '../../../ui/forms/textInputContentProps';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { AccountScrollView } from '../components/AccountScrollView';
import { SUCCESS_READING_TIME_MS } from '../components/successReadingTime';
import { useGoBackOnce } from '../components/useGoBackOnce';
import { useOneTask } from '../components/useOneTask';
import { useScreenToast } from '../components/useScreenToast';
import { accountPasswordValidator } from './accountPasswordValidator';
import { changePassword } from './changePassword';

export default function ChangePasswordScreen() {
  const goBack = useGoBackOnce();
  const [toast, showToast] = useScreenToast();
  const [isBusy, run] = useOneTask();
  const typed = useRef({ oldPassword: '', newPassword: '' });
  const oldPassword = useRef<TextFieldHandle>(null);
  const newPassword = useRef<TextFieldHandle>(null);
  const confirmation = useRef<TextFieldHandle>(null);

  const submit = async () => {
    try {
      await changePassword(typed.current.oldPassword, typed.current.newPassword);
      showToast('app.account.change_password.toast.success', ToastNotificationType.success);
      await wait(SUCCESS_READING_TIME_MS);
      goBack();
    } catch (status) {
      showToast(
        status === NetworkingClientErrorCodes.Unauthorized
          ? 'app.account.change_password.toast.error.old_password'
          : 'app.account.toast.error',
        ToastNotificationType.error,
      );
    }
  };

  const onConfirmPress = () => {
    Keyboard.dismiss();
    if (!checkAll([oldPassword, newPassword, confirmation], true)) {
      run(submit);
    }
  };

  return (
    <View style={styles.screen}>
      <AccountScrollView keyboardShouldPersistTaps="never">
        <TextInputWithValidation
          ref={oldPassword}
          type={TextInputWithValidationType.Password}
          emptyValue={getLocalizedValueFor('mobile_app.account.old_password.placeholder')}
          validate={Boolean}
          errorMessage={getLocalizedValueFor('app.account.old_password.empty.error.title')}
          testID="OldPassword"
          onChangeText={(text) => {
            typed.current.oldPassword = text;
          }}
        />
        <Text style={styles.requirements}>
          {getLocalizedValueFor('mobile_app.account.password_requirements')}
        </Text>
        <TextInputWithValidation
          ref={newPassword}
          type={TextInputWithValidationType.NewPassword}
          emptyValue={getLocalizedValueFor('app.account.new_password.placeholder')}
          validate={accountPasswordValidator.validate}
          errorMessage={getLocalizedValueFor('app.account.new_password.requirements.error.title')}
          testID="NewPassword"
          onChangeText={(text) => {
            typed.current.newPassword = text;
          }}
        />
        <TextInputWithValidation
          ref={confirmation}
          // Or a password manager fills in the old one.
          type={TextInputWithValidationType.NewPassword}
          emptyValue={getLocalizedValueFor('app.account.confirm_new_password.placeholder')}
          validate={(text) => accountPasswordValidator.validateConfirmation(typed.current.newPassword, text)}
          errorMessage={getLocalizedValueFor('app.account.new_password.error.title')}
          testID="NewPasswordConfirmation"
          onChangeText={() => undefined}
        />
        <CallToActionWithShadow
          title={getLocalizedValueFor('app.general.confirm')}
          loading={isBusy}
          testID="ChangePasswordConfirmCTA"
          onPress={onConfirmPress}
        />
      </AccountScrollView>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  requirements: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
});
