import { useEffect, useState } from 'react';
import { useAnalyticsTracker } from '../../core/services/analytics/useAnalyticsTracker';
import { ConnectivityModal } from './ConnectivityModal';
import { networkStore } from './networkStore';

/** Tells of a lost connection until the traveller closes it, even when the connection is back before. */
export function NetworkConnectivityModalContainer() {
  const analytics = useAnalyticsTracker();
  const hasLostConnection = networkStore(
    ({ isReadyToShowNetworkAlert, hasConnection }) => isReadyToShowNetworkAlert && !hasConnection,
  );
  const [isVisible, setVisible] = useState<boolean>();

  useEffect(() => {
    if (hasLostConnection) {
      setVisible(true);
      void analytics.log('offline_banner', { event_action: 'shown' });
    }
  }, [hasLostConnection, analytics]);

  const close = () => {
    setVisible(false);
    void analytics.log('offline_banner', { event_action: 'closed' });
  };

  // Most visits never need it.
  return isVisible !== undefined && <ConnectivityModal visible={isVisible} onClose={close} />;
}
