/** The words of the sign-in events, shared by every screen that offers a sign-in. */
export const AuthenticateTrackingLabel = {
  CreateAccount: 'create_account',
  Email: 'email',
  Google: 'Google',
  Facebook: 'Facebook',
  Apple: 'Apple',
  Close: 'close',
  SignIn: 'login_register',
  LogIn: 'login',
  SignUp: 'register',
} as const;

export const AuthenticateTrackingScreen = {
  Home: 'Home',
  Bookings: 'Bookings',
  NeedHelp: 'Need_Help',
  Account: 'Account',
  PersonalDetails: 'Personal_Details',
  TravelBuddies: 'Travel_Buddies',
  Almost: 'Almost_Done',
  Favourites: 'Favourites',
} as const;
export type AuthenticateTrackingScreen =
  (typeof AuthenticateTrackingScreen)[keyof typeof AuthenticateTrackingScreen];

export const AuthenticateTrackingAction = {
  Click: 'click',
  Shown: 'shown',
  LoginSuccess: 'login_success',
  LoginError: 'login_error',
  RegistrationSuccess: 'registration_success',
  Cancel: 'cancel',
} as const;

export const AuthenticateErrorDetail = { IncorrectEmail: 'incorrect_email' } as const;
