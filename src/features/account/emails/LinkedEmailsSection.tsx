import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { wait } from '../../../core/networking/toolkit/wait';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { AnimatedIllustration } from '../../../ui/components/illustrations/AnimatedIllustration';
import { MaterialCenteredLoaderWithMessage } from '../../../ui/components/loaders/MaterialCenteredLoaderWithMessage';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AccountSectionHeader } from '../components/AccountSectionHeader';
import { useOneTask } from '../components/useOneTask';
import type { ShowScreenToast } from '../components/useScreenToast';
import type { LinkedEmail } from '../linkedEmail';
import { adaptLinkedEmails } from './adaptLinkedEmails';
import { DeleteLinkedEmailAddressModal } from './DeleteLinkedEmailAddressModal';
import { kestBackendLinkedEmailService } from './kestBackendLinkedEmailService';
import { LinkedEmailField } from './LinkedEmailField';

/** The sheet has slid away by then, and no longer covers the toast. */
const CLOSING_TIME_MS = 300;

type LinkedEmailsSectionProps = { primaryEmail: string; showToast: ShowScreenToast };

/** The addresses of the account. An account has at least its own, so none means that they couldn't be loaded. */
export function LinkedEmailsSection({ primaryEmail, showToast }: LinkedEmailsSectionProps) {
  const [emails, setEmails] = useState<readonly LinkedEmail[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [isBusy, run] = useOneTask();
  const [selectedEmail, setSelectedEmail] = useState<LinkedEmail>();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const canAdd = emails.length > 0 && isFeatureFlagEnabled(FeatureFlagKey.IsCantFindMyBookingEnabled);

  const load = async () => {
    setIsLoading(true);
    const addresses = await kestBackendLinkedEmailService.getLinkedEmails().catch(() => undefined);
    setEmails(addresses ? adaptLinkedEmails(addresses, primaryEmail) : []);
    setIsLoading(false);
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  const addLinkedEmail = (email: LinkedEmail) => setEmails((shown) => [...shown, email]);
  const change = async (
    request: Promise<void>,
    loadingKey: TranslationKey,
    successKey: TranslationKey,
    onSuccess: () => void = () => undefined,
  ) => {
    showToast(loadingKey, ToastNotificationType.loading);
    try {
      await request;
      onSuccess();
      showToast(successKey, ToastNotificationType.success);
    } catch {
      showToast('app.account.toast.error', ToastNotificationType.error);
    }
  };
  const remove = async ({ address }: LinkedEmail) => {
    setIsModalVisible(false);
    await wait(CLOSING_TIME_MS);
    await change(
      kestBackendLinkedEmailService.deleteEmail(address),
      'app.account.emails.delete.toast.loading',
      'app.account.emails.delete.toast.success',
      () => setEmails((shown) => shown.filter((email) => email.address !== address)),
    );
  };
  const resend = ({ address }: LinkedEmail) =>
    change(
      kestBackendLinkedEmailService.resendConfirmationEmail(address),
      'app.account.emails.confirm_email.resend.toast.loading',
      'app.account.emails.confirm_email.resend.toast.success',
    );

  const renderContent = () => {
    if (isLoading) {
      return (
        <View style={styles.centred}>
          <MaterialCenteredLoaderWithMessage
            message={getLocalizedValueFor('app.account.email.loading.message')}
          />
        </View>
      );
    }
    if (!emails.length) {
      return (
        <View style={styles.centred}>
          <AnimatedIllustration name="offline" style={styles.animation} />
          <Text style={styles.error}>
            {getLocalizedValueFor('app.account.email.loading.error.description')}
          </Text>
          <CallToActionWithShadow
            title={getLocalizedValueFor('app.general.loading.error')}
            onPress={() => void load()}
          />
        </View>
      );
    }
    return emails.map((email, index) => (
      <LinkedEmailField
        // biome-ignore lint/suspicious/noArrayIndexKey: an address can stand there twice.
        key={`${email.address}${index}`}
        email={email}
        index={index}
        disableActions={isBusy}
        testID={`Email#${index}`}
        remove={() => {
          setSelectedEmail(email);
          setIsModalVisible(true);
        }}
        resend={() => run(() => resend(email))}
      />
    ));
  };

  return (
    <View style={styles.section}>
      <AccountSectionHeader
        titleKey="app.account.emails.account_emails.title"
        link={
          canAdd
            ? {
                titleKey: 'app.account.emails.add.cta.title',
                disabled: isBusy,
                testID: 'AddEmailCTA',
                onPress: () => ProfileAreaNavigationHelper.navigateToAddLinkedEmailScreen(addLinkedEmail),
              }
            : undefined
        }
      />
      {renderContent()}
      {selectedEmail && (
        <DeleteLinkedEmailAddressModal
          email={selectedEmail.address}
          isVisible={isModalVisible}
          onDeleteCtaPress={() => run(() => remove(selectedEmail))}
          onDismiss={() => setIsModalVisible(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: LayoutDimensions.spacing4x },
  centred: {
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing8x,
  },
  animation: { width: '50%', height: 160 },
  error: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
});
