import { shownDistance } from '../hotels/shownHotel';
import { type Html, html } from '../html';
import { hotelPicture } from '../pictureAddresses';
import { onThisMachine } from '../sandboxAddress';
import { placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import type { Site } from './site';
import type { Stay } from './stay';
import { count, fill } from './texts';

/** Pictures come through this machine, whatever host the page itself has. */
export function picture(hotel: Hotel, index: number, width: number): string {
  return onThisMachine(hotelPicture(hotel.id, index)).replace('/upload/', `/upload/w_${width}/`);
}

export function stars(hotel: Hotel): Html {
  return html`<span class="stars" role="img" aria-label="${hotel.stars}/5">${'★'.repeat(hotel.stars)}</span>`;
}

/** The lowest ratings that the app calls good, very good and excellent. */
const BETTER_MARKS = [75, 81, 87];

/** Out of 100, as in the app. */
export function mark({ text }: Site, hotel: Hotel): Html {
  const rating = Math.round(hotel.rating * 10);
  const word = text.marks[BETTER_MARKS.filter((lowest) => rating >= lowest).length];
  return html`<span class="row"><span class="mark">${rating}</span>
<span><strong>${word}</strong> <span class="soft small">${count(text.review, hotel.reviews)}</span></span></span>`;
}

export function distance({ text, locale, currency }: Site, hotel: Hotel): string {
  return hotel.metresToBeach === undefined
    ? fill(text.toCentre, shownDistance(hotel.kilometresToCentre, currency, locale))
    : fill(text.toBeach, hotel.metresToBeach.toLocaleString(locale));
}

export function travellers({ text }: Site, { adults, children }: Stay): string {
  return [count(text.adult, adults), ...(children > 0 ? [count(text.child, children)] : [])].join(', ');
}

export function days({ day }: Site, { from, to }: Stay): string {
  return `${day(from)} – ${day(to)}`;
}

/** Names the cities: which of their airports it is depends on the flight. */
export function flightLine({ text, language }: Site, stay: Stay, hotel: Hotel): Html | undefined {
  const origin = stay.origin ? placeName(stay.origin, language) : stay.originCode;
  const ends = [origin, placeName(hotel.city, language)].filter(Boolean).join(' – ');
  return stay.mode === 'HO' ? undefined : html`<p class="small">${fill(text.flightIncluded, ends)}</p>`;
}
