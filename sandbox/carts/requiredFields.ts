import type { Cart } from './cart';

const europe =
  'AL AT BE BG CH CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LT LU LV MT NL NO PL PT RO RS SE SI SK'.split(
    ' ',
  );
/** Where invoices need an address. */
const marketsWithAddress: readonly string[] = ['it', 'es'];

function leavesEurope({ flight }: Cart): boolean {
  const stops =
    flight?.offer.ways.flatMap(({ flights }) => flights.flatMap(({ from, to }) => [from, to])) ?? [];
  return stops.some(({ city }) => !europe.includes(city.country));
}

/** What the cart has to know of the person who books and of everybody who travels. */
export function describeRequiredFields(cart: Cart) {
  const documentTypes = ['PA', ...(cart.market.language === 'es' ? ['DNI', 'NIE'] : [])];
  const person = ['NAME', 'SURNAME', 'GENDER', 'BIRTH_DATE'];
  const document = ['NATIONALITY', 'DOCUMENT_TYPE', 'DOCUMENT_NUMBER', 'EMISSION_COUNTRY', 'EXPIRATION_DATE'];
  const traveller = [...person, ...(leavesEurope(cart) ? document : [])].map((fieldType) => ({
    fieldType,
    ...(fieldType === 'DOCUMENT_TYPE' && { allowedValues: documentTypes.map((id) => ({ id })) }),
  }));
  return {
    contact: {
      requiredDetails: [
        ...['NAME', 'SURNAME', 'EMAIL', 'PHONE'],
        ...(marketsWithAddress.includes(cart.market.language)
          ? ['ADDRESS', 'STREET_NUMBER', 'POSTAL_CODE', 'CITY', 'NATIONALITY']
          : []),
      ],
    },
    traveller: { requiredDetails: { ADULT: traveller, CHILD: traveller, INFANT: traveller } },
  };
}

export interface ContactBody {
  name?: string;
  surname?: string;
  email?: string;
  phone?: { number?: string };
  address?: { streetName?: string };
}

export interface TravellerBody {
  name?: string;
  surname?: string;
  dateOfBirth?: string | null;
  document?: { number?: string };
}

const isName = (text = '') => text.trim() !== '' && !/\d/.test(text);
const SHORTEST_NUMBER = 7;

/** Everything that can't be accepted, by the codes that the app marks fields with. */
export function refuseContact({ name, surname, email = '', phone, address }: ContactBody): string[] {
  const number = phone?.number?.replace(/[\s()-]/g, '') ?? '';
  const checks: readonly (readonly [string, boolean])[] = [
    ['CONTACT_NAME', isName(name)],
    ['CONTACT_SURNAME', isName(surname)],
    ['CONTACT_EMAIL', /^\S+@\S+$/.test(email) && !email.toLowerCase().endsWith('@refused.example')],
    // A number of nothing but one digit was made up.
    ['CONTACT_PHONE_NUMBER', /^\+?\d+$/.test(number) && !/^(\d)\1+$/.test(number)],
    ['CONTACT_PHONE_LENGTH', number.length >= SHORTEST_NUMBER],
    ['CONTACT_STREET_NAME', !address?.streetName || /\p{L}/u.test(address.streetName)],
  ];
  return checks.flatMap(([code, isFine]) => (isFine ? [] : [code]));
}

export function refuseTravellers(travellers: readonly TravellerBody[]): string[] {
  const checks: readonly (readonly [string, (traveller: TravellerBody) => boolean])[] = [
    ['TRAVELLER_NAME', ({ name }) => isName(name)],
    ['TRAVELLER_SURNAME', ({ surname }) => isName(surname)],
    [
      'TRAVELLER_DOCUMENT_NUMBER',
      ({ document }) => document?.number === undefined || /^[a-z0-9]+$/i.test(document.number),
    ],
  ];
  return checks.flatMap(([code, isFine]) => (travellers.every(isFine) ? [] : [code]));
}
