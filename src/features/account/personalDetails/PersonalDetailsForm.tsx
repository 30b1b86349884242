import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { wait } from '../../../core/networking/toolkit/wait';
import { ToastNotificationType } from '../../../core/services/events/toast';
import type { User } from '../../../core/user/user';
import { getLocalizedValueFor } from '../../../localization/localize';
import { OpaqueLoader } from '../../../ui/components/loaders/OpaqueLoader';
import type { FormScrollHandle } from '../../../ui/forms/FormScrollView';
import { checkAll, type FieldHandle } from '../../../ui/forms/fieldHandle';
import { PersonalDetailsFields } from '../../../ui/forms/PersonalDetailsFields';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import {
  unixDateIntervalProvider,
  unixDatePlaceholderProvider,
} from '../../checkout/travellers/travellerDates';
import { AccountScrollView } from '../components/AccountScrollView';
import { CallToActionWithLabelAndIcon } from '../components/CallToActionWithLabelAndIcon';
import { useGoBackOnce } from '../components/useGoBackOnce';
import { useHeaderButton } from '../components/useHeaderButton';
import { useOneTask } from '../components/useOneTask';
import { useScreenToast } from '../components/useScreenToast';
import type { AccountRoutes } from '../routes';
import { ContactInfoSection } from './ContactInfoSection';
import { DeleteAccountModal } from './DeleteAccountModal';
import { deleteAccountOf } from './deleteAccount';
import { DeleteAccountLabel, deleteAccountTracker } from './deleteAccountTracker';
import { savePersonalDetailsAndContactInfo } from './savePersonalDetailsAndContactInfo';

const ERROR_DELAY_MS = 1000;

type PersonalDetailsFormProps = AccountRoutes['PersonalDetailsScreen'] & { user: User };

/** The fields edit these copies in place: the signed-in traveller changes only by a save. */
const formOf = (user: User, version = 0) => ({
  version,
  user,
  personalDetails: user.personalDetails.clone(),
  contactInfo: user.contactInfo.clone(),
});

const showsTheSame = (one: User, other: User) =>
  one.personalDetails.compareTo(other.personalDetails) &&
  JSON.stringify(one.contactInfo) === JSON.stringify(other.contactInfo);

/** What the account knows of its owner. */
export function PersonalDetailsForm({
  user,
  showPersonalInfoUpdateSuccess,
  shouldCheckForErrors,
  userSubscription,
  hideContactSection,
  onDeleteAccountSuccess,
}: PersonalDetailsFormProps) {
  const goBack = useGoBackOnce();
  const [toast, showToast] = useScreenToast();
  const [form, setForm] = useState(() => formOf(user));
  const [isEdited, setIsEdited] = useState(false);
  const [isBusy, run] = useOneTask();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const scrollView = useRef<FormScrollHandle>(null);
  const personalDetails = useRef<FieldHandle>(null);
  const contactInfo = useRef<FieldHandle>(null);

  // The account is often read anew just after this screen has opened. What was typed by then stays. The same details
  // are not drawn anew: the field in which somebody is about to type would lose the keyboard.
  if (form.user !== user && !isEdited && !isBusy) {
    setForm(showsTheSame(form.user, user) ? { ...form, user } : formOf(user, form.version + 1));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: fields that were drawn anew are checked anew.
  useEffect(() => {
    if (shouldCheckForErrors) {
      personalDetails.current?.hasError(true);
    }
  }, [shouldCheckForErrors, form.version]);

  const onChange = () => setIsEdited(true);
  const showError = async () => {
    await wait(ERROR_DELAY_MS);
    showToast('app.account.toast.error', ToastNotificationType.error);
  };

  const save = () => {
    if (checkAll([personalDetails, contactInfo], true)) {
      scrollView.current?.showFirstError();
      return;
    }
    Keyboard.dismiss();
    run(async () => {
      if (await savePersonalDetailsAndContactInfo(form.user, form.personalDetails, form.contactInfo)) {
        showPersonalInfoUpdateSuccess();
        goBack();
      } else {
        await showError();
      }
    });
  };

  const keepAccount = () => {
    deleteAccountTracker.logAction(DeleteAccountLabel.Cancel);
    setIsModalVisible(false);
  };
  const deleteAccount = async () => {
    deleteAccountTracker.logAction(DeleteAccountLabel.Delete);
    setIsModalVisible(false);
    showToast('app.account.personal_details.delete.toast.loading', ToastNotificationType.loading);
    if (await deleteAccountOf(user)) {
      goBack();
      onDeleteAccountSuccess?.();
    } else {
      await showError();
    }
  };

  useHeaderButton({
    titleKey: 'app.account.buddy.personal_details.title',
    buttonKey: 'app.general.save',
    isBusy,
    onPress: save,
  });

  return (
    <View style={styles.screen}>
      <AccountScrollView ref={scrollView}>
        <View key={form.version} style={styles.fields}>
          <PersonalDetailsFields
            ref={personalDetails}
            initialValue={form.personalDetails}
            userSubscription={userSubscription}
            birthDateInterval={unixDateIntervalProvider.getGenericTravellerDatesIntervalFromToday()}
            birthDatePlaceholder={unixDatePlaceholderProvider.getAdult()}
            testID="Account"
            onChange={onChange}
          />
          {!hideContactSection && (
            <ContactInfoSection ref={contactInfo} initialValue={form.contactInfo} onChange={onChange} />
          )}
        </View>
        {onDeleteAccountSuccess && (
          <View style={styles.deletion}>
            <CallToActionWithLabelAndIcon
              title={getLocalizedValueFor('app.account.personal_details.delete.modal.title')}
              icon="trash"
              testID="DeleteAccountCTA"
              onPress={() => setIsModalVisible(true)}
            />
          </View>
        )}
      </AccountScrollView>
      {isBusy && <OpaqueLoader />}
      <DeleteAccountModal
        isVisible={isModalVisible}
        onDismiss={keepAccount}
        onDelete={() => run(deleteAccount)}
      />
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  fields: { gap: LayoutDimensions.spacing8x },
  deletion: { paddingTop: LayoutDimensions.spacing4x, borderTopWidth: 1, borderTopColor: Color.gray100 },
});
