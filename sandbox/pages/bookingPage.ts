import { currentMoment } from '../flights/clock';
import { hotelText } from '../hotels/hotelTexts';
import { type Html, html } from '../html';
import { type BookedTrip, isToCome } from '../trips/bookedTrip';
import { placeName } from '../world/geography';
import { flightCard, priceOf } from './bought';
import { picture } from './hotelParts';
import { describeVisit, layOut } from './layout';
import type { Order } from './orders';
import { formats } from './paymentForm';
import { type Site, withCurrency } from './site';
import { fill } from './texts';

const account = (site: Site, title: string, content: Html) =>
  layOut(site, { title, content, data: describeVisit(site, 'account', 'order') });

export function notePage(site: Site, title: string, note: string): string {
  return account(
    site,
    title,
    html`<main><section class="card pad"><h1>${title}</h1><p class="soft">${note}</p></section></main>`,
  );
}

/** What is said instead of a booking that isn't there, or is somebody else's. */
export function noBookingPage(site: Site): string {
  const { text } = site;
  return site.account
    ? notePage(site, text.unknownBooking, text.unknownBookingText)
    : notePage(site, text.signInFirst, text.signInFirstText);
}

function stateOf({ text }: Site, trip: BookedTrip): Html {
  if (trip.isRefunded) {
    return html`<strong>${text.cancelled}</strong>`;
  }
  return isToCome(trip, currentMoment())
    ? html`<strong class="good">${text.confirmed}</strong>`
    : html`<strong>${text.completed}</strong>`;
}

function stayCard(site: Site, { stay }: BookedTrip): Html | undefined {
  return (
    stay &&
    html`<div class="trip"><img src="${picture(stay.hotel, 0, 240)}" alt=""><div><h3>${stay.hotel.name}</h3>
<p class="small soft">${stay.hotel.address}, ${placeName(stay.hotel.city, site.language)}<br>${site.day(stay.from)} – ${site.day(stay.to)}<br>${hotelText(site.language, stay.room ?? 'double')}, ${site.text.mealPlans[stay.mealPlan - 1]}</p></div></div>`
  );
}

/** A booking for its owner, on the account site. What was bought here has a price, too. */
export function bookingPage(site: Site, trip: BookedTrip, order: Order | undefined): string {
  const { text } = site;
  const names = trip.travellers.map(({ firstName, lastName }) => `${firstName} ${lastName}`.trim());
  const services = [text.addLuggage, text.chooseSeats, text.invoice].map(
    (service) =>
      html`<details><summary>${service}<span aria-hidden="true">›</span></summary><p class="soft">${text.onRequest}</p></details>`,
  );
  const flights =
    trip.ways.length > 0 ? flightCard(site, { ways: trip.ways, people: trip.travellers.length }) : undefined;
  const price =
    order &&
    html`<div class="spread"><span>${text.total}</span><span class="price">${priceOf(withCurrency(site, order.currency), order.bought)}</span></div>`;
  const content = html`<main><div><h1>${text.manageBooking}</h1><p class="soft">${text.bookingNumber} ${trip.id} · ${stateOf(site, trip)}</p></div>
<section class="card pad stack">${flights}${stayCard(site, trip)}<p>${names.filter(Boolean).join(', ')}</p>${price}</section>
<section class="card list">${services}</section></main>`;
  return account(site, text.manageBooking, content);
}

/** Asks for what an airline wants to know before it lets somebody check in. */
export function checkInDocumentsPage(site: Site, trip: BookedTrip, isSaved: boolean): string {
  const { text } = site;
  if (isSaved) {
    return notePage(site, text.documentsTitle, text.documentsSaved);
  }
  const fields = trip.travellers.map(
    ({ firstName, lastName }, index) =>
      html`<label class="field"><span class="name">${fill(text.documentNumber, `${firstName} ${lastName}`)}</span><input name="document${index + 1}" required pattern="${formats.document}" autocomplete="off" autocapitalize="characters"></label>`,
  );
  const content = html`<main><form method="post" class="card pad stack"><div><h1>${text.documentsTitle}</h1><p class="soft">${text.documentsText}</p></div>${fields}
<button class="button wide">${text.save}</button></form></main>`;
  return account(site, text.documentsTitle, content);
}
