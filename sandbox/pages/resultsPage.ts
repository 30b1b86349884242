import { capitalize } from '../../src/core/capitalize';
import { byAppeal } from '../hotels/appeal';
import { roomsLeft } from '../hotels/availability';
import { shownName, shownPictures } from '../hotels/shownHotel';
import { type Html, html } from '../html';
import { placeName } from '../world/geography';
import { type Hotel, hotelsIn } from '../world/hotels';
import { days, distance, flightLine, mark, picture, stars, travellers } from './hotelParts';
import { describeVisit, icons, layOut, type PageCategory } from './layout';
import type { Site } from './site';
import { addDays, type Query, ratePrice, readStay, type Stay, today, unifyQuery } from './stay';
import { count, fill } from './texts';

const SHOWN_HOTELS = 24;
const CITIES_OF_PACKAGES = 8;
const IN_STARS = [3, 4, 5];
const ADULTS = [1, 2, 3, 4];

export const categories: Readonly<Record<Stay['mode'], PageCategory>> = { HO: 'hotel', DP: 'dp', TO: 'to' };

/** Everything that the next page needs of the search. */
export function keepSearch(query: Query): string {
  const kept = [
    'destination',
    'origin',
    'search_mode',
    'datefrom',
    'dateto',
    'adults',
    'ages',
    'flight_class',
  ];
  const unified = unifyQuery(query);
  return new URLSearchParams(
    kept.flatMap((name) => (unified[name] ? [[name, unified[name]]] : [])),
  ).toString();
}

function findHotels(stay: Stay): readonly Hotel[] {
  // Each city has flights of its own to look for.
  const cities =
    stay.mode === 'HO'
      ? stay.cities
      : [...stay.cities].sort((one, other) => other.popularity - one.popularity).slice(0, CITIES_OF_PACKAGES);
  return cities
    .flatMap(hotelsIn)
    .filter((hotel) => roomsLeft(hotel, stay) > 0)
    .sort(byAppeal)
    .sort(
      (one, other) => Number(other.id === stay.highlightedHotel) - Number(one.id === stay.highlightedHotel),
    )
    .slice(0, SHOWN_HOTELS);
}

function hotelCard(site: Site, stay: Stay, hotel: Hotel, place: number, query: Query): Html {
  const { text, language } = site;
  const price = ratePrice(stay, hotel);
  const path = stay.mode === 'HO' ? 'hotel-only' : 'flight-hotel';
  return html`<li data-place="${place}" data-price="${price}" data-rating="${hotel.rating}" data-stars="${hotel.stars}">
<a class="card hotel" href="hotel-details/${hotel.id}/${path}?${keepSearch(query)}">
${hotel.id === stay.highlightedHotel && html`<span class="badge">${text.yourChoice}</span>`}
<img src="${picture(hotel, shownPictures(hotel)[0], 720)}" alt="" ${place > 2 ? html`loading="lazy"` : undefined}>
<div class="pad stack">
<div><h2>${shownName(hotel, language)}</h2><span class="row">${stars(hotel)}<span class="soft small">${placeName(hotel.city, language)} · ${distance(site, hotel)}</span></span></div>
${mark(site, hotel)}
<div class="spread"><div class="small soft">${flightLine(site, stay, hotel)}${fill(text.forStay, count(text.night, stay.nights), travellers(site, stay))}</div>
<span class="price">${site.price(price)}</span></div>
</div></a></li>`;
}

/** As many adults as before stay in the rooms they had. */
function adultsChoice(stay: Stay, query: Query): Html[] {
  return [...new Set([...ADULTS, stay.adults])].map((number) =>
    number === stay.adults
      ? html`<option value="${query.adults ?? number}" selected>${number}</option>`
      : html`<option>${number}</option>`,
  );
}

function searchSheet({ text }: Site, stay: Stay, query: Query): Html {
  const kept = ['destination', 'origin', 'search_mode', 'ages'].flatMap((name) =>
    query[name] ? [html`<input type="hidden" name="${name}" value="${query[name]}">`] : [],
  );
  // West of Greenwich it can still be the day before.
  const [earliest] = [stay.from, today()].sort();
  return html`<form class="sheet" id="search" role="dialog" aria-modal="true" aria-label="${text.changeSearch}" hidden>
<header><h2>${text.changeSearch}</h2><button class="plain" type="button" data-close="search">${text.cancel}</button></header>
<div class="content">${kept}<h1>${stay.place}</h1>
<div class="pair"><label>${text.arrival}<input type="date" name="datefrom" value="${stay.from}" min="${earliest}" required></label>
<label>${text.departure}<input type="date" name="dateto" value="${stay.to}" min="${addDays(stay.from, 1)}" required></label></div>
<label>${capitalize(fill(text.adult[1], '').trim())}<select name="adults">${adultsChoice(stay, query)}</select></label></div>
<footer><button class="button wide">${text.search}</button></footer></form>`;
}

function choice(name: string, value: string | number, label: string, isChosen: boolean): Html {
  return html`<label class="choice"><input type="radio" name="${name}" value="${value}" ${isChosen ? html`checked` : undefined}><span>${label}</span></label>`;
}

function filterSheet({ text }: Site): Html {
  return html`<div class="sheet" id="filter" role="dialog" aria-modal="true" aria-label="${text.filter}" hidden>
<header><h2>${text.filter}</h2><button class="plain" type="button" data-close="filter">${text.cancel}</button></header>
<form class="content" id="filter-choice"><fieldset><legend>${text.sortBy}</legend>${choice('sort', 'recommended', text.recommended, true)}${choice('sort', 'cheapest', text.cheapest, false)}${choice('sort', 'bestRated', text.bestRated, false)}</fieldset>
<fieldset><legend>${text.stars}</legend>${choice('stars', 0, text.any, true)}${IN_STARS.map((number) => choice('stars', number, `${number} ★`, false))}</fieldset></form>
<footer><button class="button wide" form="filter-choice">${text.showHotels}</button></footer></div>`;
}

function titleOf({ text }: Site, { mode, place }: Stay): string {
  if (place === text.ideas) {
    return mode === 'TO' ? text.holidaysTitle : text.ideas;
  }
  return fill(mode === 'HO' ? text.hotelsIn : text.packagesTo, place);
}

/** Hotels, with or without flights, for a search from the app or from the page's own form. */
export function resultsPage(site: Site, query: Query): string {
  const { text } = site;
  const stay = readStay(query, site.language, text.ideas);
  const found = findHotels(stay);
  const title = titleOf(site, stay);
  const content = html`<main>
<div class="bar"><button class="summary" data-open="search" aria-label="${text.changeSearch}: ${stay.place}, ${days(site, stay)}">${icons.search}<span><strong>${stay.place}</strong><span class="soft small">${days(site, stay)} · ${travellers(site, stay)}</span></span></button>
<button class="round" data-open="filter" aria-label="${text.filter}">${icons.filter}</button></div>
<div><h1>${title}</h1><p class="soft">${stay.mode === 'TO' ? text.holidaysText : count(text.hotel, found.length)}</p></div>
<ul class="stack" id="hotels">${found.map((hotel, index) => hotelCard(site, stay, hotel, index, query))}</ul>
<section class="card pad stack" id="nothing" ${found.length > 0 ? html`hidden` : undefined}><div><h2>${text.noHotels}</h2><p class="soft">${text.noHotelsText}</p></div><button class="button" data-open="search">${text.changeSearch}</button></section>
</main>${searchSheet(site, stay, query)}${filterSheet(site)}`;
  return layOut(site, { title, content, data: describeVisit(site, categories[stay.mode], 'results') });
}
