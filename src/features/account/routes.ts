import type { TravelBuddy } from '../../core/user/travelBuddy';
import type { UserSubscription } from '../../core/user/userSubscription';
import type { LinkedEmail } from './linkedEmail';

/** The screens of this feature by route name, with their parameters. */
export type AccountRoutes = {
  ProfileScreen: undefined;
  PersonalDetailsScreen: {
    showPersonalInfoUpdateSuccess: () => void;
    shouldCheckForErrors: boolean;
    userSubscription: UserSubscription;
    hideContactSection: boolean;
    onDeleteAccountSuccess?: () => void;
  };
  EmailAndPasswordScreen: { canChangePassword: boolean; primaryEmail: string };
  AddLinkedEmailScreen: { updateLinkedEmails: (email: LinkedEmail) => void };
  ChangePasswordScreen: undefined;
  BetaFeaturesScreen: undefined;
  AboutTheAppScreen: undefined;
  TravelWidgetsScreen: undefined;
  TravelBuddiesScreen: undefined;
  TravelBuddyDetailsScreen: {
    onSave: (travelBuddy: TravelBuddy) => void;
    canDelete: boolean;
    onDelete: () => void;
    /** None: a new companion. */
    travelBuddy?: TravelBuddy;
  };
  NotificationSettingsScreem: undefined;
  LanguageCountryScreen: undefined;
  /** `startingScreen` is the route or tab that the traveller is asked on. */
  AuthenticationArea: { screen: 'IncentiveToLogInScreen'; params: { startingScreen: string } };
  AlmostDoneScreen: undefined;
};
