import type { ContactInfo } from './contactInfo';
import type { PersonalDetails } from './personalDetails';

export const SignInPlatform = {
  apple: 'apple',
  facebook: 'facebook',
  google: 'google',
  email: 'email_password',
} as const;
export type SignInPlatform = (typeof SignInPlatform)[keyof typeof SignInPlatform];

const staffMailDomain = process.env.EXPO_PUBLIC_STAFF_MAIL_DOMAIN || '@corvanta.example';
const appTeamAddresses = [
  process.env.EXPO_PUBLIC_APP_TEAM_ADDRESS || 'app@corvanta.example',
  process.env.EXPO_PUBLIC_APP_TEAM_QA_ADDRESS || 'app-qa@corvanta.example',
];

/** As the account back end sends them. */
export class AccountIdentifiers {
  constructor(
    readonly accountID?: string,
    readonly hashedAccountID?: string,
    readonly superAccountID?: string,
    readonly hashedSuperAccountID?: string,
  ) {}
}

/** The signed-in traveller. */
export class User {
  constructor(
    public accountIdentifiers: AccountIdentifiers,
    /** None when the identity provider named a strategy that the app doesn't know. */
    public signInPlatform: SignInPlatform | undefined,
    public personalDetails: PersonalDetails,
    public contactInfo: ContactInfo,
  ) {}

  isLoggedInWithSocial(): boolean {
    return this.signInPlatform !== SignInPlatform.email;
  }

  /** The company's staff. The address must end with the domain: anybody can have it in the middle. */
  isBetaUser(): boolean {
    return this.contactInfo.email?.endsWith(staffMailDomain) ?? false;
  }

  isAppTeam(): boolean {
    const { email } = this.contactInfo;
    return email !== undefined && appTeamAddresses.includes(email);
  }
}
