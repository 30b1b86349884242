import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { resourceHelper } from '../../../../core/resourceHelper';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { useCleanUpOnClose } from '../../../../navigation/useCleanUpOnClose';
import { HeaderRightIconButton } from '../../../../ui/components/header/HeaderRightIconButton';
import { type DocumentField, documentRuns } from './documentFields';

export type DocumentKind<Address> = {
  field: DocumentField;
  load(address: Address, skipCache: boolean): Promise<void> | undefined;
  reset(): void;
  share(): unknown;
  /** After a download that failed. */
  skipsCacheOnRetry: boolean;
};

/**
 * Loads a document for the screen that is open, and puts the way to share it into the header. Mount it anew for
 * another document.
 */
export function useDocument<Address>(
  kind: DocumentKind<Address>,
  address: Address,
  isBooked: boolean,
  onShare: () => void,
) {
  const resource = bookingsStore((state) => state[kind.field]);
  // The store holds one document of a kind. While screens slide over each other it can be that of another passenger.
  const [isOwn, setIsOwn] = useState<() => boolean>(() => () => false);
  const [isUnreadable, setIsUnreadable] = useState(false);
  /** The copy on the device can't be shown, and would be as broken the next time. */
  const isCopyBroken = useRef(false);

  const own = isOwn() ? resource : resourceHelper.get<never>();
  const hasError = resourceHelper.hasError(own);

  const load = async (skipCache: boolean) => {
    const loading = kind.load(address, skipCache);
    const isCurrent = documentRuns[kind.field].join();
    setIsOwn(() => isCurrent);
    await loading;
    if (isCurrent()) {
      isCopyBroken.current &&= resourceHelper.hasError(bookingsStore.getState()[kind.field]);
      setIsUnreadable(false);
    }
  };

  const loadFirst = useEffectEvent(() => load(false));
  useEffect(() => {
    void loadFirst();
  }, []);
  useCleanUpOnClose(kind.reset);
  useShareButton(hasError || !isBooked, () => {
    onShare();
    kind.share();
  });

  return {
    rawData: own.data?.rawData,
    hasFailed: hasError || isUnreadable,
    onError: () => {
      isCopyBroken.current = true;
      setIsUnreadable(true);
    },
    retry: () => {
      // After a share that failed the document is still there, and lies on the device.
      const hasDownloadFailed = !resourceHelper.hasData(own);
      void load(isCopyBroken.current || (hasDownloadFailed && kind.skipsCacheOnRetry));
    },
  };
}

function useShareButton(isHidden: boolean, share: () => void): void {
  const navigation = useNavigation();
  const onPress = useEffectEvent(share);
  useEffect(() => {
    navigation.setOptions({
      headerRight: isHidden
        ? undefined
        : () => (
            <HeaderRightIconButton
              source="share"
              label={getLocalizedValueFor('mobile_app.general.share')}
              onPress={() => onPress()}
            />
          ),
    });
  }, [navigation, isHidden]);
}
