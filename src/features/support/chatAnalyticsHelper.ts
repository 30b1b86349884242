import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { Analytics } from '../../core/services/analytics/analyticsTrackerApi';
import { ChatEvent, ChatEventAction, ChatEventLabel } from './chatTracking';

type Tracker = Pick<Analytics, 'log'>;
type Parameters = Readonly<Record<string, unknown>>;

/** What the chat, and the icons that open it, tell the analytics. */
export const chatAnalyticsHelper = {
  /** The chat's icon was pressed. */
  trackChat: withDependencies((analytics: Tracker, screenName: string, parameters: Parameters = {}): void => {
    analytics.log(ChatEvent.Chat, {
      ...parameters,
      event_action: ChatEventAction.Icon,
      event_label: ChatEventLabel.Click,
      app_screen_name: screenName,
    });
  }, ServiceKeys.AnalyticsTrackerApi),

  trackChatResponse: withDependencies(
    (
      analytics: Tracker,
      action: string,
      label: string,
      screenName: string,
      parameters: Parameters = {},
    ): void => {
      analytics.log(ChatEvent.ChatResponse, {
        event_action: action,
        event_label: label,
        app_screen_name: screenName,
        ...parameters,
      });
    },
    ServiceKeys.AnalyticsTrackerApi,
  ),
};
