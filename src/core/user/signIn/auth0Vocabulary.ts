import { SignInPlatform } from '../user';

/** The page that the identity provider opens with. */
export const Auth0Screen = { LogIn: 'login', SignUp: 'signup' } as const;
export type Auth0Screen = (typeof Auth0Screen)[keyof typeof Auth0Screen];

export const Auth0Scope = { Email: 'email', Profile: 'profile', OfflineAccess: 'offline_access' } as const;

export const Auth0TouchPoint = { App: 'app' } as const;

/** The identity token's `strategy` and what it means to the app. */
export const Auth0LoginStrategies: Readonly<Record<string, SignInPlatform>> = {
  auth0: SignInPlatform.email,
  'google-oauth2': SignInPlatform.google,
  apple: SignInPlatform.apple,
  facebook: SignInPlatform.facebook,
};
