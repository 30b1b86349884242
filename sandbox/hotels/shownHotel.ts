import type { Hotel } from '../world/hotels';
import type { Language } from '../world/languages';

const secretNames: Record<Language, string> = {
  en: 'Secret {0}-star hotel',
  de: 'Geheimes {0}-Sterne-Hotel',
  es: 'Hotel secreto de {0} estrellas',
  fr: 'Hôtel secret {0} étoiles',
  it: 'Hotel segreto a {0} stelle',
  pt: 'Hotel secreto de {0} estrelas',
};

/** What a hotel is called until it is booked. */
export const shownName = ({ deal, name, stars }: Hotel, language: Language) =>
  deal === 'secret' ? secretNames[language].replace('{0}', String(stars)) : name;

const BEDROOM = 1;

/** Which of its pictures it shows: a secret hotel only a room, never its front. */
export const shownPictures = ({ deal, pictures }: Hotel): number[] =>
  deal === 'secret' ? [BEDROOM] : Array.from({ length: pictures }, (_, index) => index);

const MILES_PER_KILOMETRE = 0.621;

/** In Britain in miles, as in the app. */
export function shownDistance(kilometres: number, currency: string, locale: string): string {
  const [number, unit] = currency === 'GBP' ? [kilometres * MILES_PER_KILOMETRE, 'mi'] : [kilometres, 'km'];
  return `${number.toLocaleString(locale, { maximumFractionDigits: 1 })} ${unit}`;
}
