import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ResourceRecord, resourceHelper } from '../../../core/resourceHelper';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { showToast } from '../../../core/services/events/showToast';
import { TOAST_EVENT_HIDE, ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const RESET_AFTER = 500;

type Options = {
  resource: ResourceRecord<unknown>;
  resetError: () => void;
  /** An error view says it instead. When left out: while the list has never held anything. */
  hasErrorView?: boolean;
};

/** Says that a change of a list came to nothing: also of an empty one, where it would look like "nothing found". */
export function useHdpGenericErrorToast({
  resource,
  resetError,
  hasErrorView = !resourceHelper.hasData(resource),
}: Options): void {
  const { bottom } = useSafeAreaInsets();
  const hasFailed = resourceHelper.hasError(resource) && !hasErrorView;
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
