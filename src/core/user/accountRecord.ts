/** The account as the account back end tells it. */
export type AccountRecord = {
  accountId?: string;
  hashedAccountId?: string;
  superAccountId?: string;
  hashedSuperAccountId?: string;
  gender?: string;
  name?: string;
  lastName?: string;
  birthdate?: string;
  profilePicture?: string;
  /** Digits of the prefix, "||", the number. */
  phoneNumber?: string;
  addressLine?: string;
  streetNumber?: string;
  postalCode?: string;
  city?: string;
  countryCode?: string;
  email?: string;
};
