import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { Analytics } from '../../core/services/analytics/analyticsTrackerApi';
import {
  SupportEventActions as Action,
  SupportEvents as Event,
  SupportEventLabels as Label,
  SupportScreenNames as Screen,
  type SupportEventAction,
  type SupportScreenName,
} from './supportTracking';

const log = withDependencies(
  (
    analytics: Pick<Analytics, 'log'>,
    event: string,
    screen: string,
    action?: string,
    label?: string,
  ): void => {
    analytics.log(event, {
      app_screen_name: screen,
      ...(action !== undefined && { event_action: action }),
      ...(label !== undefined && { event_label: label }),
    });
  },
  ServiceKeys.AnalyticsTrackerApi,
);

/** What the help screens, and the ways to them, tell the analytics. */
export const supportAnalyticsHelper = {
  logNeedHelpScreenShown: () => log(Event.SupportNeedHelp, Screen.NeedHelp, Action.Shown),
  logNeedHelpScreenEntryCta: (screen: SupportScreenName) => log(Event.SupportNeedHelp, screen, Action.Click),
  /** Some products have no code. */
  logFaqCta: (action?: SupportEventAction) => log(Event.FaqCtaClicked, Screen.NeedHelp, action),

  logCannotFindBookingShown: () =>
    log(Event.BookingHelp, Screen.CannotFindBooking, Action.Shown, Label.CannotFindTrip),
  logCannotFindBookingEntryCta: (screen: SupportScreenName) =>
    log(Event.BookingHelp, screen, Action.Click, Label.CannotFindTrip),
  logManageEmailsCta: () => log(Event.BookingHelp, Screen.CannotFindBooking, Action.Click, Label.ManageEmail),
  logCannotFindBookingBackCta: () =>
    log(Event.BookingHelp, Screen.CannotFindBooking, Action.Click, Label.Back),

  logSupportNoBookingsCta: () => log(Event.SupportNeedHelp, Screen.BookingList, Action.Click),
  logSupportBookingsCta: () => log(Event.ContactReason, Screen.BookingList, Action.Click),

  logHowCanWeHelpShown: () => log(Event.ContactReason, Screen.ContactReason, Action.Shown),
  logHowCanWeHelpBackCta: () => log(Event.ContactReason, Screen.ContactReason, Action.Click, Label.Back),
  logHowCanWeHelpWithBookingCta: () =>
    log(Event.ContactReason, Screen.ContactReason, Action.Click, Label.HelpWithBooking),
  logHowCanWeHelpCannotFindMyBookingCta: () =>
    log(Event.BookingHelp, Screen.ContactReason, Action.Click, Label.CannotFindTrip),
  logHowCanWeHelpFaqCta: () => log(Event.ContactReason, Screen.ContactReason, Action.Click, Label.FaqCta),
  logHowCanWeHelpToBookCta: () => log(Event.ContactReason, Screen.ContactReason, Action.Click, Label.HelpDp),
};
