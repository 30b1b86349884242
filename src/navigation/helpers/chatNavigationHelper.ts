import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { ChatScreenEntryPoint } from '../../features/support/chatScreenEntryPoint';
import type { BookingIdContact } from '../../features/support/routes';

export class ChatNavigationHelper {
  static readonly CHAT_SCREEN = 'ChatScreen';
  /** Translation key of the chat screen's title. */
  static readonly CHAT_TITLE = 'app.general.menu.need_help.booking_inquiry.chat';

  static navigateToChat(
    entryPoint: ChatScreenEntryPoint,
    bookingIdsContacts?: readonly BookingIdContact[],
  ): void {
    diContainer
      .get(ServiceKeys.NavigationService)
      .navigate(ChatNavigationHelper.CHAT_SCREEN, { entryPoint, bookingIdsContacts });
  }
}
