import { useEffect, useEffectEvent, useState } from 'react';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { expectOtherTrips } from '../../../core/stores/expectOtherTrips';
import { sessions } from '../../../core/user/session/sessions';
import type { TranslationKey } from '../../../localization/translationKey';
import { useIntoViewEffect } from '../../../navigation/useIntoViewEffect';
import type { ShowScreenToast } from '../components/useScreenToast';
import type { LinkedEmail } from '../linkedEmail';
import { adaptLinkedEmails } from './adaptLinkedEmails';
import { kestBackendLinkedEmailService, type LinkedEmailAddresses } from './kestBackendLinkedEmailService';

/** The rest of the list stays: it may have been changed since the back end was asked. */
function confirmIfLinked(email: LinkedEmail, { linked, toLink }: LinkedEmailAddresses): LinkedEmail {
  const isLinked = linked.includes(email.address) && !toLink.includes(email.address);
  return isLinked ? { ...email, isAwaitingConfirmation: false } : email;
}

/** The addresses of the account. It has at least its own, so none means that they couldn't be loaded. */
export function useLinkedEmails(primaryEmail: string, showToast: ShowScreenToast) {
  const [emails, setEmails] = useState<readonly LinkedEmail[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  const load = async () => {
    setIsLoading(true);
    const addresses = await kestBackendLinkedEmailService.getLinkedEmails().catch(() => undefined);
    setEmails(addresses ? adaptLinkedEmails(addresses, primaryEmail) : []);
    setIsLoading(false);
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  // An address is confirmed in another app.
  useIntoViewEffect(async () => {
    if (emails.some(({ isAwaitingConfirmation }) => isAwaitingConfirmation)) {
      const addresses = await kestBackendLinkedEmailService.getLinkedEmails().catch(() => undefined);
      if (addresses) {
        setEmails((shown) => shown.map((email) => confirmIfLinked(email, addresses)));
      }
    }
  });

  const change = async (
    request: Promise<void>,
    loadingKey: TranslationKey,
    successKey: TranslationKey,
    onSuccess: () => void = () => undefined,
  ) => {
    const isSameSession = sessions.join();
    showToast(loadingKey, ToastNotificationType.loading);
    try {
      await request;
      onSuccess();
      if (isSameSession()) {
        expectOtherTrips();
      }
      showToast(successKey, ToastNotificationType.success);
    } catch {
      showToast('app.account.toast.error', ToastNotificationType.error);
    }
  };

  return {
    emails,
    isLoading,
    load,
    add: (email: LinkedEmail) => setEmails((shown) => [...shown, email]),
    remove: ({ address }: LinkedEmail) =>
      change(
        kestBackendLinkedEmailService.deleteEmail(address),
        'app.account.emails.delete.toast.loading',
        'app.account.emails.delete.toast.success',
        () => setEmails((shown) => shown.filter((email) => email.address !== address)),
      ),
    resend: ({ address }: LinkedEmail) =>
      change(
        kestBackendLinkedEmailService.resendConfirmationEmail(address),
        'app.account.emails.confirm_email.resend.toast.loading',
        'app.account.emails.confirm_email.resend.toast.success',
      ),
  };
}
