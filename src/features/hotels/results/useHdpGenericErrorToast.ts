import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { showToast } from '../../../core/services/events/showToast';
import { TOAST_EVENT_HIDE, ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const RESET_AFTER = 500;

type Options = { resource: ResourceRecord<unknown>; productsLength?: number; resetError: () => void };

/** Says that a change of a list came to nothing. With no cards on the screen, an error view says it instead. */
export function useHdpGenericErrorToast({ resource, productsLength = 0, resetError }: Options): void {
  const { bottom } = useSafeAreaInsets();
  const hasFailed = (resource.error ?? null) !== null && productsLength > 0;
  const show = useEffectEvent(() => {
    showToast({
      type: ToastNotificationType.error,
      message: getLocalizedValueFor('app.account.toast.error'),
      bottom: bottom + LayoutDimensions.spacing2x,
    });
    // The next failure counts as a new one. It does so also when the screen has closed meanwhile.
    setTimeout(resetError, RESET_AFTER);
  });
  useEffect(() => {
    if (hasFailed) {
      show();
    }
  }, [hasFailed]);
  useEffect(() => {
    if (resource.isLoading) {
      publisherSubscriberService.publish(TOAST_EVENT_HIDE, {}, false);
    }
  }, [resource.isLoading]);
}
