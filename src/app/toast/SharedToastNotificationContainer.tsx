import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { TOAST_EVENT_HIDE, TOAST_EVENT_SHOW, type Toast } from '../../core/services/events/toast';
import { useToastNotification } from '../../ui/components/toast/useToastNotification';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { LaterToastNotification } from './laterToastNotification';

declare module '../../core/services/events/publisherSubscriberService' {
  interface EventPayloads {
    toast_show: Toast;
  }
}

/** Shows the toasts that any part of the app asks for, one at a time. */
export function SharedToastNotificationContainer() {
  const [toast, show, hide] = useToastNotification();
  const insets = useSafeAreaInsets();

  useEffect(() => {
    const events = diContainer.get(ServiceKeys.PublisherSubscriber);
    events.subscribe(TOAST_EVENT_SHOW, show);
    events.subscribe(TOAST_EVENT_HIDE, hide);
    return () => {
      events.unsubscribe(TOAST_EVENT_SHOW);
      events.unsubscribe(TOAST_EVENT_HIDE);
    };
  }, [show, hide]);

  return (
    toast && (
      <LaterToastNotification
        {...toast}
        // Above the system's own buttons.
        bottom={
          toast.bottom ?? Math.max(LayoutDimensions.spacing6x, insets.bottom + LayoutDimensions.spacing)
        }
        visible
        onPress={hide}
      />
    )
  );
}
