import { type Html, html } from '../html';
import { placeName } from '../world/geography';
import { type Hotel, hotelsById } from '../world/hotels';
import type { MealPlan } from '../world/hotelVocabulary';
import { days, distance, flightLine, mark, picture, stars, travellers } from './hotelParts';
import { describeVisit, layOut } from './layout';
import { categories, keepSearch } from './resultsPage';
import type { Site } from './site';
import { addDays, type Query, readStay, type Stay, stayPrice, today } from './stay';
import { count, fill } from './texts';

const DAYS_TO_CANCEL = 3;

function roomOption(site: Site, stay: Stay, hotel: Hotel, mealPlan: MealPlan, query: Query): Html {
  const { text } = site;
  const price = stayPrice(stay, hotel, mealPlan);
  const lastDayToCancel = addDays(stay.from, -DAYS_TO_CANCEL);
  const checkout = site.secure(`/checkout/payment?hotel=${hotel.id}&meal=${mealPlan}&${keepSearch(query)}`);
  return html`<div class="option"><div><h3>${text.mealPlans[mealPlan - 1]}</h3>
${lastDayToCancel >= today() && html`<p class="small good">${fill(text.freeCancellation, site.day(lastDayToCancel))}</p>`}</div>
<div class="spread"><span><span class="price">${site.price(price)}</span><br><span class="small soft">${count(text.night, stay.nights)}, ${count(text.room, stay.rooms)}</span></span>
<a class="button small" href="${checkout}" aria-label="${text.select}: ${text.mealPlans[mealPlan - 1]}, ${site.price(price)}">${text.select}</a></div></div>`;
}

export function hotelPage(site: Site, hotelId: string, query: Query): string | undefined {
  const hotel = hotelsById.get(Number(hotelId));
  if (!hotel) {
    return undefined;
  }
  const { text } = site;
  const stay = readStay(query, site.language, text.ideas);
  const content = html`<main>
<div class="gallery" tabindex="0" aria-label="${hotel.name}">${Array.from({ length: Math.min(hotel.pictures, 8) }, (_, index) => html`<img src="${picture(hotel, index, 780)}" alt="" ${index > 0 ? html`loading="lazy"` : undefined}>`)}</div>
<div class="stack"><div><h1>${hotel.name}</h1><span class="row">${stars(hotel)}<span class="soft small">${placeName(hotel.city, site.language)} · ${distance(site, hotel)}</span></span></div>${mark(site, hotel)}</div>
<section class="card pad"><h2>${days(site, stay)}</h2><p class="soft">${travellers(site, stay)}</p>${flightLine(site, stay, hotel)}</section>
<h2>${text.rooms}</h2>
<section class="card">${hotel.mealPlans.map((mealPlan) => roomOption(site, stay, hotel, mealPlan, query))}</section>
<h2>${text.facilities}</h2>
<div class="chips">${hotel.facilities.map((facility) => html`<span class="chip">${text.facilityNames[Number(facility)]}</span>`)}</div>
</main>`;
  return layOut(site, {
    title: hotel.name,
    content,
    data: describeVisit(site, categories[stay.mode], 'details'),
  });
}
