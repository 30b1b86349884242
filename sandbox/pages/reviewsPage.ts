import { guestWord, guestWords, hotelText } from '../hotels/hotelTexts';
import { shownName } from '../hotels/shownHotel';
import { type Html, html } from '../html';
import { type Hotel, hotelsById } from '../world/hotels';
import { randomFor } from '../world/random';
import { mark } from './hotelParts';
import { describeVisit, layOut } from './layout';
import type { Site } from './site';
import { addDays, today } from './stay';

const DAYS_BETWEEN = 9;
const guests =
  'Aisha, Ben, Carmen, Daniel, Elena, Femi, Greta, Hugo, Ines, Jonas, Klara, Luca, Mei, Noah, Olga, Paul, Rosa, Sven'.split(
    ', ',
  );

/** The better a hotel, the fewer of its guests grumble; the latest first. */
function reviewCards(site: Site, hotel: Hotel): Html[] {
  const random = randomFor('reviews', hotel.id);
  const names = random.shuffled(guests);
  const count = Math.min(guestWords.length, hotel.reviews, Math.round(3 + (10 - hotel.rating) * 1.4));
  const words = random.shuffled(Array.from({ length: count }, (_, index) => index));
  return words.map((grumble, index) => {
    const note = Math.max(4, Math.min(10, Math.round(hotel.rating + 1.4 - grumble * 0.6)));
    const day = addDays(today(), -random.whole(2, DAYS_BETWEEN) - index * DAYS_BETWEEN);
    return html`<section class="card pad stack"><div class="spread"><span><strong>${names[index]}</strong> <span class="soft small">${site.day(day)}</span></span><span class="mark">${note * 10}</span></div>
<p>${guestWord(site.language, grumble)}</p></section>`;
  });
}

/** What guests say of a hotel. */
export function reviewsPage(site: Site, hotelId: string): string | undefined {
  const hotel = hotelsById.get(Number(hotelId));
  if (!hotel) {
    return undefined;
  }
  const title = hotelText(site.language, 'reviews');
  const content = html`<main><div class="stack"><div><h1>${title}</h1><p class="soft">${shownName(hotel, site.language)}</p></div>${mark(site, hotel)}</div>
${reviewCards(site, hotel)}</main>`;
  return layOut(site, { title, content, data: describeVisit(site, 'hotel', 'reviews') });
}
