import { html } from '../html';
import { priceOf, tripCard } from './bought';
import { describeVisit, layOut } from './layout';
import { isOwnedBy, type Order } from './orders';
import { type Site, withCurrency } from './site';

export function notePage(site: Site, title: string, note: string): string {
  const content = html`<main><section class="card pad"><h1>${title}</h1><p class="soft">${note}</p></section></main>`;
  return layOut(site, { title, content, data: describeVisit(site, 'account', 'order') });
}

/** A booking for its owner, on the account site. */
export function bookingPage(site: Site, order: Order | undefined): string {
  const { text, account } = site;
  if (!account) {
    return notePage(site, text.signInFirst, text.signInFirstText);
  }
  if (!order || !isOwnedBy(order, account)) {
    return notePage(site, text.unknownBooking, text.unknownBookingText);
  }
  const services = [text.addLuggage, text.chooseSeats, text.invoice].map(
    (service) =>
      html`<details><summary>${service}<span aria-hidden="true">›</span></summary><p class="soft">${text.onRequest}</p></details>`,
  );
  const content = html`<main><div><h1>${text.manageBooking}</h1><p class="soft">${text.bookingNumber} ${order.id} · <strong class="good">${text.confirmed}</strong></p></div>
<section class="card pad stack">${tripCard(site, order.bought)}<div class="spread"><span>${text.total}</span><span class="price">${priceOf(withCurrency(site, order.currency), order.bought)}</span></div></section>
<section class="card list">${services}</section></main>`;
  return layOut(site, { title: text.manageBooking, content, data: describeVisit(site, 'account', 'order') });
}
