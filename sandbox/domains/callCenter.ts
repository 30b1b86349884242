import type { Domain } from '../domain';
import { type Language, readLanguage } from '../world/languages';
import { nobodysNumber } from '../world/phoneNumbers';

// biome-ignore format: a table reads best with a language a line
const contacts: Readonly<Record<Language, { country: string; hours: string; cost: string }>> = {
  en: { country: 'GB', hours: 'Monday to Saturday, 9 am to 7 pm', cost: 'Price of a national call' },
  de: { country: 'DE', hours: 'Montag bis Samstag, 9 bis 19 Uhr', cost: 'Preis eines Anrufs ins Festnetz' },
  es: { country: 'ES', hours: 'De lunes a sábado, de 9 a 19 h', cost: 'Precio de una llamada nacional' },
  fr: { country: 'FR', hours: 'Du lundi au samedi, de 9 h à 19 h', cost: 'Prix d’un appel national' },
  it: { country: 'IT', hours: 'Dal lunedì al sabato, dalle 9 alle 19', cost: 'Costo di una chiamata nazionale' },
  pt: { country: 'PT', hours: 'De segunda a sábado, das 9h às 19h', cost: 'Preço de uma chamada nacional' },
};

/** Each product has a line of its own. */
const lines: readonly string[] = ['dp', 'holidays'];

/** Country, area and two groups, as people read numbers out. */
const inGroups = (number: string) => number.replace(/^(\+\d\d)(\d+)(\d{3})(\d{3})$/, '$1 $2 $3 $4');

/** Where travellers call to buy. */
export const callCenter: Domain = async (app) => {
  app.get<{ Querystring: { locale?: string; product?: string } }>(
    '/callcenter_service/v1/header_contact',
    async ({ query }) => {
      const line = lines.indexOf(query.product ?? '');
      const { country, hours, cost } = contacts[readLanguage(query.locale)];
      const value = inGroups(nobodysNumber(country, 40 + line));
      return { contacts: line < 0 ? [] : [{ value, hours, cost }] };
    },
  );
};
