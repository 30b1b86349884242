import type { TripTraveller } from '../trips/bookedTrip';
import type { Basket } from './basket';
import type { Contact } from './orders';
import type { Site } from './site';
import type { Query } from './stay';

/** What each field must look like; the browser checks the same before it sends anything. */
export const formats = {
  name: String.raw`.*\S.*`,
  email: String.raw`\s*\S+@\S+\.\S+\s*`,
  document: '[A-Za-z0-9]{5,20}',
  card: String.raw`(\d[ \-]?){13,19}`,
  expiry: String.raw`(0[1-9]|1[0-2]) ?\/ ?\d\d`,
  code: String.raw`\d{3,4}`,
} as const;

/** The bank refuses such cards, whoever pays with them. */
const REFUSED_CARD = /0000$/;

/** "firstName" is the first traveller's, "firstName2" the next one's. */
export const fieldOf = (name: 'firstName' | 'lastName', index: number) =>
  index === 0 ? name : `${name}${index + 1}`;

function listFields({ people, contact, party }: Basket): Record<string, string> {
  const names = people
    ? []
    : party.flatMap((_, index) => [fieldOf('firstName', index), fieldOf('lastName', index)]);
  return {
    ...Object.fromEntries(names.map((name) => [name, formats.name])),
    ...(!contact && { email: formats.email }),
    card: formats.card,
    expiry: formats.expiry,
    code: formats.code,
  };
}

export type Problems = Readonly<Record<string, string>>;

/** The fields that need another look, with what to say. */
export function findProblems({ text }: Site, basket: Basket, form: Query): Problems {
  const problems = Object.entries(listFields(basket)).flatMap(([name, format]) => {
    const value = form[name]?.trim() ?? '';
    return new RegExp(`^(?:${format})$`).test(value) ? [] : [[name, value ? text.invalid : text.missing]];
  });
  const isRefused = problems.length === 0 && REFUSED_CARD.test(form.card?.replace(/\D/g, '') ?? '');
  return Object.fromEntries(isRefused ? [['card', text.cardRefused]] : problems);
}

/** Who travels, and who is told of it. */
export function readPeople(basket: Basket, form: Query): { travellers: TripTraveller[]; contact: Contact } {
  const travellers = basket.people ?? [
    ...basket.party.map((type, index) => ({
      type,
      firstName: form[fieldOf('firstName', index)]?.trim() ?? '',
      lastName: form[fieldOf('lastName', index)]?.trim() ?? '',
    })),
    ...unnamedGuests(basket),
  ];
  const [{ firstName, lastName }] = travellers;
  return {
    travellers: [...travellers],
    contact: basket.contact ?? { firstName, lastName, email: form.email?.trim() ?? '' },
  };
}

/** A hotel asks for the name of one guest. */
function unnamedGuests({ bought, party }: Basket): TripTraveller[] {
  const guests = 'stay' in bought ? bought.stay.adults + bought.stay.children - party.length : 0;
  return Array.from({ length: guests }, () => ({ type: 'ADULT', firstName: '', lastName: '' }));
}
