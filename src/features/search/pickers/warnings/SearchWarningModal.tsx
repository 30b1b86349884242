import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { ImageTitleAndDescriptionModal } from '../../../../ui/components/sheets/ImageTitleAndDescriptionModal';
import { useEffectAnalyticsTracker } from './useEffectAnalyticsTracker';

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
  useEffectAnalyticsTracker(isVisible, { eventName: 'page_shown', params: pageShown });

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
