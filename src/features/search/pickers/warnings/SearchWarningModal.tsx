import { useEffect } from 'react';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { ImageTitleAndDescriptionModal } from '../../../../ui/components/sheets/ImageTitleAndDescriptionModal';

type Warning = {
  picture: IllustrationName;
  titleKey: TranslationKey;
  bodyKey: TranslationKey;
  buttonKey: TranslationKey;
  testID: string;
  pageShown: { app_screen_name: string; event_label?: string };
};

type Props = Warning & { isVisible: boolean; onButtonPress: () => void; onDismiss: () => void };

/** Tells about two choices that exclude each other. Every opening counts as a page view. */
export function SearchWarningModal({
  picture,
  titleKey,
  bodyKey,
  buttonKey,
  testID,
  pageShown,
  isVisible,
  onButtonPress,
  onDismiss,
}: Props) {
  const analytics = useAnalyticsTracker();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only an opening is reported
  useEffect(() => {
    if (isVisible) {
      void analytics.log('page_shown', pageShown);
    }
  }, [isVisible]);

  return (
    <ImageTitleAndDescriptionModal
      isVisible={isVisible}
      source={picture}
      body={{
        title: getLocalizedValueFor(titleKey),
        description: getLocalizedValueFor(bodyKey),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{ primary: { label: getLocalizedValueFor(buttonKey), onPress: onButtonPress } }}
      testID={testID}
      onDismiss={onDismiss}
    />
  );
}
