/** How the identity provider was told who someone is. */
export type SignInStrategy = 'auth0' | 'google-oauth2' | 'apple' | 'facebook';

/**
 * One ready-made account. readonly covers the fields of this level only: those inside profile can
 * still be assigned.
 */
export interface Person {
  /**
   * Digits in a string. busiestTraveller repeats one of these ids, so a change there and here has
   * to go together.
   */
  readonly id: string;
  readonly email: string;
  readonly strategy: SignInStrategy;
  /** What the sign-in page says of them. */
  readonly about: string;
  /** The paid programme: belongs to it, or is invited to join. */
  readonly programme?: 'member' | 'invited';
  /** Everything an account can hold, as the account back end names it. */
  readonly profile: Profile;
  /**
   * An empty list, not undefined, when there are none, so it can be looped over without a check.
   */
  readonly linkedEmails: readonly string[];
  /**
   * Kept apart from linkedEmails: in the table below an address stands in one of the two lists,
   * not in both.
   */
  readonly unconfirmedEmails: readonly string[];
}

/**
 * Every field is required, and an empty string marks what has not been filled in. A new field
 * therefore needs a value in emptyProfile and in each account that writes its profile out in full.
 */
export interface Profile {
  name: string;
  lastName: string;
  gender: 'M' | 'F' | '';
  /** A calendar day: "1988-04-12". */
  birthdate: string;
  /** Prefix without "+", two bars, number. */
  phoneNumber: string;
  addressLine: string;
  streetNumber: string;
  /**
   * A string because zeros at the front count, as in "00186", and some countries use letters, as
   * in "SE1 4TY".
   */
  postalCode: string;
  city: string;
  /**
   * Two capital letters, the form that Region.country has too. The dialling prefix is not derived
   * from it but stands in phoneNumber.
   */
  countryCode: string;
}

/**
 * The account 70010004 holds this very object, so an assignment to a field of its profile would
 * change the constant too. 70010003 spreads it into a new object and overrides what it has, which
 * leaves phoneNumber empty.
 */
export const emptyProfile: Profile = {
  name: '',
  lastName: '',
  gender: '',
  birthdate: '',
  phoneNumber: '',
  addressLine: '',
  streetNumber: '',
  postalCode: '',
  city: '',
  countryCode: '',
};

/**
 * The accounts differ in what they hold and lack, which gives each state one to sign in with. Only
 * the first has linked and unconfirmed addresses; five have no programme, and there the field is
 * left out, not set to an empty string.
 */
export const people: readonly Person[] = [
  {
    id: '70010001',
    email: 'giulia.marchetti@mail.example',
    strategy: 'auth0',
    about: 'Travels often, member of the paid programme',
    programme: 'member',
    profile: {
      name: 'Giulia',
      lastName: 'Marchetti',
      gender: 'F',
      birthdate: '1988-04-12',
      phoneNumber: '39||3401234567',
      addressLine: 'Via dei Coronari',
      streetNumber: '21',
      postalCode: '00186',
      city: 'Roma',
      countryCode: 'IT',
    },
    linkedEmails: ['g.marchetti@work.example'],
    unconfirmedEmails: ['giulia@family.example'],
  },
  {
    id: '70010002',
    email: 'oliver.bennett@mail.example',
    strategy: 'google-oauth2',
    about: 'Signs in with Google, invited to the paid programme',
    programme: 'invited',
    profile: {
      name: 'Oliver',
      lastName: 'Bennett',
      gender: 'M',
      birthdate: '1979-11-30',
      phoneNumber: '44||7700900123',
      addressLine: 'Marlowe Road',
      streetNumber: '8',
      postalCode: 'SE1 4TY',
      city: 'London',
      countryCode: 'GB',
    },
    linkedEmails: [],
    unconfirmedEmails: [],
  },
  {
    id: '70010003',
    email: 'lea.moreau@mail.example',
    strategy: 'apple',
    about: 'Signs in with Apple, has no phone number yet',
    profile: {
      ...emptyProfile,
      name: 'Léa',
      lastName: 'Moreau',
      gender: 'F',
      birthdate: '1996-02-29',
      addressLine: 'Rue des Martyrs',
      streetNumber: '54',
      postalCode: '75009',
      city: 'Paris',
      countryCode: 'FR',
    },
    linkedEmails: [],
    unconfirmedEmails: [],
  },
  {
    id: '70010004',
    email: 'noa@new.example',
    strategy: 'auth0',
    about: 'Has just joined: an empty account',
    profile: emptyProfile,
    linkedEmails: [],
    unconfirmedEmails: [],
  },
  {
    id: '70010005',
    email: 'app@corvanta.example',
    strategy: 'auth0',
    about: 'Builds the app: beta features and developer screens',
    profile: {
      name: 'Robin',
      lastName: 'Keller',
      gender: 'M',
      birthdate: '1990-07-01',
      phoneNumber: '49||15112345678',
      addressLine: 'Lindenallee',
      streetNumber: '3',
      postalCode: '10115',
      city: 'Berlin',
      countryCode: 'DE',
    },
    linkedEmails: [],
    unconfirmedEmails: [],
  },
  {
    id: '70010006',
    email: 'carla.ferri@mail.example',
    strategy: 'auth0',
    about: 'Has flown every week for years: 200 past trips',
    profile: {
      name: 'Carla',
      lastName: 'Ferri',
      gender: 'F',
      birthdate: '1975-10-21',
      phoneNumber: '39||3407654321',
      addressLine: 'Via Ostiense',
      streetNumber: '106',
      postalCode: '00154',
      city: 'Roma',
      countryCode: 'IT',
    },
    linkedEmails: [],
    unconfirmedEmails: [],
  },
  {
    id: '70010007',
    email: 'hanna.vogt@corvanta.example',
    strategy: 'auth0',
    about: 'Works for the company, not on the app: beta features, no developer screens',
    profile: {
      name: 'Hanna',
      lastName: 'Vogt',
      gender: 'F',
      birthdate: '1992-05-17',
      phoneNumber: '49||15187654321',
      addressLine: 'Torstraße',
      streetNumber: '140',
      postalCode: '10119',
      city: 'Berlin',
      countryCode: 'DE',
    },
    linkedEmails: [],
    unconfirmedEmails: [],
  },
];

/** Whose list of trips shows how long lists behave. */
export const busiestTraveller = '70010006';
