import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../../core/config/featureFlags/useFeatureFlag';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { ChatNavigationHelper } from '../../../../navigation/helpers/chatNavigationHelper';
import { HeaderRightIconButton } from '../../../../ui/components/header/HeaderRightIconButton';
import { chatAnalyticsHelper } from '../../../support/chatAnalyticsHelper';
import { ChatScreenEntryPoint } from '../../../support/chatScreenEntryPoint';
import type { Booking } from '../../bookingRecords';

/** The way to a chat about the booking, in the header of its screen. */
export function useChatButton(bookingId: number, booking: Booking | undefined): void {
  const navigation = useNavigation();
  const hasChat = useFeatureFlag(FeatureFlagKey.IsChatEligible);
  // The trip may arrive after the button.
  const openChat = useEffectEvent(() => {
    chatAnalyticsHelper.trackChat(ChatScreenEntryPoint.BookingDetails, {
      booking_id: String(bookingId),
      booking_status: booking?.status ?? '',
    });
    ChatNavigationHelper.navigateToChat(ChatScreenEntryPoint.BookingDetails, [
      { bookingId: String(bookingId), contactEmail: booking?.contact.email ?? '' },
    ]);
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: hasChat
        ? () => (
            <HeaderRightIconButton
              source="chat"
              label={getLocalizedValueFor(ChatNavigationHelper.CHAT_TITLE)}
              testID="TripHeader"
              onPress={() => openChat()}
            />
          )
        : undefined,
    });
  }, [navigation, hasChat]);
}
