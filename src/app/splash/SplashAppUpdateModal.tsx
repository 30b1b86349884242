import { appStore } from '../../features/home/appStore';
import { linkOpener } from '../../platform/linkOpener';
import { AppUpdateModal } from './AppUpdateModal';

/** Opening tells whether there is a store. Asked beforehand, iOS denies it. */
async function openStore(): Promise<void> {
  const { storeUrl } = appStore.getState();
  if (storeUrl) {
    await linkOpener.open(storeUrl);
  }
}

type SplashAppUpdateModalProps = { visible?: boolean; onSkipPress: () => void };

export function SplashAppUpdateModal({ visible = true, onSkipPress }: SplashAppUpdateModalProps) {
  const { isUpdateAvailable, isForcedUpdated, updateMessage } = appStore();
  return (
    <AppUpdateModal
      visible={visible && isUpdateAvailable}
      isForceUpdate={isForcedUpdated}
      message={updateMessage}
      onUpdatePress={() => {
        // Without a store to open the prompt simply stays.
        openStore().catch(() => undefined);
      }}
      onSkipPress={onSkipPress}
    />
  );
}
