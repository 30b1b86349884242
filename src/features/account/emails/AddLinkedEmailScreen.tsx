import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { wait } from '../../../core/networking/toolkit/wait';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { expectOtherTrips } from '../../../core/stores/expectOtherTrips';
import { sessions } from '../../../core/user/session/sessions';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import type { TextFieldHandle } from '../../../ui/forms/fieldHandle';
import { TextInputWithValidation } from '../../../ui/forms/TextInputWithValidation';
import { TextInputWithValidationType } from '../../../ui/forms/textInputContentProps';
import { AccountEmailValidator } from '../../../ui/forms/validators';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { AccountScrollView } from '../components/AccountScrollView';
import { SUCCESS_READING_TIME_MS } from '../components/successReadingTime';
import { useGoBackOnce } from '../components/useGoBackOnce';
import { useOneTask } from '../components/useOneTask';
import { useScreenToast } from '../components/useScreenToast';
import { LinkedEmail } from '../linkedEmail';
import { kestBackendLinkedEmailService } from './kestBackendLinkedEmailService';

const ALREADY_LINKED = 409;

const validator = new AccountEmailValidator();

/** Connects another address, so that the account finds the bookings made under it. */
export default function AddLinkedEmailScreen() {
  const { updateLinkedEmails } = useRoute<RouteProp<RootParamList, 'AddLinkedEmailScreen'>>().params;
  const goBack = useGoBackOnce();
  const [toast, showToast] = useScreenToast();
  const [isBusy, run] = useOneTask();
  const field = useRef<TextFieldHandle>(null);
  const typed = useRef('');

  const save = async (address: string) => {
    const isSameSession = sessions.join();
    try {
      await kestBackendLinkedEmailService.addEmail(address);
      if (isSameSession()) {
        expectOtherTrips();
      }
      showToast('app.account.emails.add.toast.success', ToastNotificationType.success);
      await wait(SUCCESS_READING_TIME_MS);
      updateLinkedEmails(new LinkedEmail(address, false, true));
      goBack();
    } catch (status) {
      showToast(
        status === ALREADY_LINKED
          ? 'app.account.emails.add.toast.error.already_linked'
          : 'app.account.toast.error',
        ToastNotificationType.error,
      );
    }
  };

  const onSavePress = () => {
    Keyboard.dismiss();
    if (!field.current?.hasError()) {
      run(() => save(typed.current));
    }
  };

  return (
    <View style={styles.screen}>
      <AccountScrollView>
        <View style={styles.picture}>
          <Illustration name="noBookingsAuthenticated" height={112} />
        </View>
        <Text style={styles.description}>
          {getLocalizedValueFor('app.account.emails.add_emails.description')}
        </Text>
        <TextInputWithValidation
          ref={field}
          type={TextInputWithValidationType.Email}
          emptyValue={getLocalizedValueFor('app.account.email_address.title')}
          validate={(text) => validator.validate(text)}
          errorMessage={getLocalizedValueFor('app.account.email.not_valid.description')}
          testID="AddNewEmailAddress"
          onChangeText={(text) => {
            typed.current = text;
          }}
        />
        <CallToActionWithShadow
          title={getLocalizedValueFor('app.account.emails.add.cta.title')}
          loading={isBusy}
          testID="AddNewEmailCTA"
          onPress={onSavePress}
        />
      </AccountScrollView>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { alignItems: 'center' },
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.center,
    Color.gray800,
  ),
});
