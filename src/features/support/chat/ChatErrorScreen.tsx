import { useEffect, useEffectEvent } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';

type ChatErrorScreenProps = {
  ctaTitleKey: TranslationKey;
  onCtaPress: () => void;
  /** Called once. */
  onMounted?: () => void;
};

export default function ChatErrorScreen({ ctaTitleKey, onCtaPress, onMounted }: ChatErrorScreenProps) {
  const notify = useEffectEvent(() => onMounted?.());
  useEffect(() => notify(), []);
  return (
    <MotionErrorScreen
      source="error"
      body={getLocalizedValueFor('app.general.menu.need_help.booking_inquiry.chat.error')}
      ctaTitleKey={ctaTitleKey}
      onPress={onCtaPress}
    />
  );
}
