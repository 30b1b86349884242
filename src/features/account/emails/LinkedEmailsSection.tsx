import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { wait } from '../../../core/networking/toolkit/wait';
import { getLocalizedValueFor } from '../../../localization/localize';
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
import { DeleteLinkedEmailAddressModal } from './DeleteLinkedEmailAddressModal';
import { LinkedEmailField } from './LinkedEmailField';
import { useLinkedEmails } from './useLinkedEmails';

/** The sheet has slid away by then, and no longer covers the toast. */
const CLOSING_TIME_MS = 300;

type LinkedEmailsSectionProps = { primaryEmail: string; showToast: ShowScreenToast };

export function LinkedEmailsSection({ primaryEmail, showToast }: LinkedEmailsSectionProps) {
  const { emails, isLoading, load, add, remove, resend } = useLinkedEmails(primaryEmail, showToast);
  const [isBusy, run] = useOneTask();
  const [selectedEmail, setSelectedEmail] = useState<LinkedEmail>();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const canAdd = emails.length > 0 && isFeatureFlagEnabled(FeatureFlagKey.IsCantFindMyBookingEnabled);

  const closeAndRemove = async (email: LinkedEmail) => {
    setIsModalVisible(false);
    await wait(CLOSING_TIME_MS);
    await remove(email);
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
                onPress: () => ProfileAreaNavigationHelper.navigateToAddLinkedEmailScreen(add),
              }
            : undefined
        }
      />
      {isLoading && (
        <View style={styles.centred}>
          <MaterialCenteredLoaderWithMessage
            message={getLocalizedValueFor('app.account.email.loading.message')}
          />
        </View>
      )}
      {!isLoading && emails.length === 0 && <LoadingFailure onRetryPress={() => void load()} />}
      {!isLoading &&
        emails.map((email, index) => (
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
        ))}
      {selectedEmail && (
        <DeleteLinkedEmailAddressModal
          email={selectedEmail.address}
          isVisible={isModalVisible}
          onDeleteCtaPress={() => run(() => closeAndRemove(selectedEmail))}
          onDismiss={() => setIsModalVisible(false)}
        />
      )}
    </View>
  );
}

const LoadingFailure = ({ onRetryPress }: { onRetryPress: () => void }) => (
  <View style={styles.centred}>
    <AnimatedIllustration name="offline" style={styles.animation} />
    <Text style={styles.error}>{getLocalizedValueFor('app.account.email.loading.error.description')}</Text>
    <CallToActionWithShadow
      title={getLocalizedValueFor('app.general.loading.error')}
      onPress={onRetryPress}
    />
  </View>
);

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
