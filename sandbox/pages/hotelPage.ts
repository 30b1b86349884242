import { type Rate, ratesOf } from '../hotels/rates';
import { shownName, shownPictures } from '../hotels/shownHotel';
import { type Html, html } from '../html';
import { placeName } from '../world/geography';
import { type Hotel, hotelsById } from '../world/hotels';
import { days, distance, flightLine, mark, picture, stars, travellers } from './hotelParts';
import { describeVisit, layOut } from './layout';
import { categories, keepSearch } from './resultsPage';
import type { Site } from './site';
import { type Query, readStay, type Stay } from './stay';
import { count, fill } from './texts';

const SHOWN_PICTURES = 8;

function roomOption(site: Site, stay: Stay, hotel: Hotel, rate: Rate, query: Query): Html {
  const { text } = site;
  const { mealPlan, price, lastDayToCancel } = rate;
  const choice = `hotel=${hotel.id}&meal=${mealPlan}${lastDayToCancel ? '&cancel=1' : ''}`;
  const checkout = site.secure(`/checkout/payment?${choice}&${keepSearch(query)}`);
  return html`<div class="option"><div><h3>${text.mealPlans[mealPlan - 1]}</h3>
${lastDayToCancel && html`<p class="small good">${fill(text.freeCancellation, site.day(lastDayToCancel))}</p>`}</div>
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
  const name = shownName(hotel, site.language);
  const content = html`<main>
<div class="gallery" role="group" tabindex="0" aria-label="${name}">${shownPictures(hotel)
    .slice(0, SHOWN_PICTURES)
    .map(
      (index, place) =>
        html`<img src="${picture(hotel, index, 780)}" alt="" ${place > 0 ? html`loading="lazy"` : undefined}>`,
    )}</div>
<div class="stack"><div><h1>${name}</h1><span class="row">${stars(hotel)}<span class="soft small">${placeName(hotel.city, site.language)} · ${distance(site, hotel)}</span></span></div>${mark(site, hotel)}</div>
<section class="card pad"><h2>${days(site, stay)}</h2><p class="soft">${travellers(site, stay)}</p>${flightLine(site, stay, hotel)}</section>
<h2>${text.rooms}</h2>
<section class="card">${ratesOf(stay, hotel).map((rate) => roomOption(site, stay, hotel, rate, query))}</section>
<h2>${text.facilities}</h2>
<div class="chips">${hotel.facilities.map((facility) => html`<span class="chip">${text.facilityNames[Number(facility)]}</span>`)}</div>
</main>`;
  return layOut(site, {
    title: name,
    content,
    data: describeVisit(site, categories[stay.mode], 'details'),
  });
}
