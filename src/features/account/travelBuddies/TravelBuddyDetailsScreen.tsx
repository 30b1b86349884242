import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { type Gender, PersonalDetails } from '../../../core/user/personalDetails';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { OpaqueLoader } from '../../../ui/components/loaders/OpaqueLoader';
import { AccountScrollView } from '../components/AccountScrollView';
import { CallToActionWithLabelAndIcon } from '../components/CallToActionWithLabelAndIcon';
import { useGoBackOnce } from '../components/useGoBackOnce';
import { useHeaderButton } from '../components/useHeaderButton';
import { useOneTask } from '../components/useOneTask';
import { useScreenToast } from '../components/useScreenToast';
import { FormBuilder } from '../formBuilder/FormBuilder';
import { deleteTravelBuddy, saveTravelBuddy } from './changeTravelBuddies';
import { DeleteTravelBuddyModal } from './DeleteTravelBuddyModal';
import { makeTravelBuddyDetailsForm } from './travelBuddyDetailsForm';

type FormValues = { gender?: Gender; name?: string; surname?: string; dateOfBirth?: number };

const logEvent = (label: 'done' | 'delete' | 'cancel') =>
  void AnalyticsTrackerApi.getInstance().log('travel_buddy_details', { event_label: label });

/** Adds someone who travels along, or changes what is known of them. */
export default function TravelBuddyDetailsScreen() {
  const { params } = useRoute<RouteProp<RootParamList, 'TravelBuddyDetailsScreen'>>();
  const { travelBuddy, canDelete, onSave, onDelete } = params;
  const navigation = useNavigation();
  const goBack = useGoBackOnce();
  const [toast, showToast] = useScreenToast();
  const [isSaving, run] = useOneTask();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [formFields] = useState(makeTravelBuddyDetailsForm);
  const { gender, name, surname, dateOfBirth } = travelBuddy?.personalDetails ?? {};
  const form = useForm<FormValues>({
    mode: 'onTouched',
    defaultValues: { gender, name, surname, dateOfBirth },
  });

  useEffect(() => navigation.addListener('beforeRemove', () => logEvent('cancel')), [navigation]);

  const showError = () => showToast('app.account.toast.error', ToastNotificationType.error);

  const save = async (values: FormValues) => {
    logEvent('done');
    Keyboard.dismiss();
    const details = new PersonalDetails(
      values.gender,
      values.name,
      values.surname,
      undefined,
      values.dateOfBirth,
    );
    const saved = await saveTravelBuddy(details, travelBuddy?.id);
    if (saved) {
      onSave(saved);
      goBack();
    } else {
      showError();
    }
  };

  const remove = async (id: number) => {
    setIsModalVisible(false);
    if (await deleteTravelBuddy(id)) {
      onDelete();
      goBack();
    } else {
      showError();
    }
  };

  useHeaderButton({
    titleKey: travelBuddy ? 'app.account.buddy.display_buddy.title' : 'app.account.buddy.add_buddy.title',
    buttonKey: 'app.flight_funnel.checkout.done',
    isBusy: isSaving,
    onPress: () => void form.handleSubmit((values) => run(() => save(values)))(),
  });

  return (
    <View style={styles.screen}>
      <AccountScrollView>
        <FormProvider {...form}>
          <FormBuilder formFields={formFields} testID="TravelBuddyDetailsScreen" />
        </FormProvider>
        {canDelete && (
          <CallToActionWithLabelAndIcon
            title={getLocalizedValueFor('app.account.buddy.delete.cta')}
            icon="trash"
            testID="TravelBuddyDeleteCTA"
            onPress={() => {
              logEvent('delete');
              setIsModalVisible(true);
            }}
          />
        )}
      </AccountScrollView>
      {isSaving && <OpaqueLoader />}
      {travelBuddy && (
        <DeleteTravelBuddyModal
          isVisible={isModalVisible}
          onDeleteCtaPress={() => run(() => remove(travelBuddy.id))}
          onDismiss={() => setIsModalVisible(false)}
        />
      )}
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
