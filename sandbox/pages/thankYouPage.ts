import { html } from '../html';
import { digitsOf } from './basket';
import { describeBought, priceOf, taxLine, tripCard } from './bought';
import { describeVisit, icons, layOut, toScriptData } from './layout';
import type { Order } from './orders';
import type { Site } from './site';
import { fill } from './texts';

const TAKE_RATE = 0.12;

/** The purchase as the data layer tells it. */
function describePurchase(site: Site, { id, bought }: Order) {
  const { category, sku, name } = describeBought(bought);
  const total = site.amount(bought.total, digitsOf(bought));
  return {
    ...describeVisit(site, category, 'thankyou'),
    event: 'conversion',
    transactionId: String(id),
    transactionTotal: total,
    transactionTotalEUR: Math.round(bought.total * 100) / 100,
    transactionAffiliation: site.host,
    transactionTakeRate: { percentage: TAKE_RATE, version: '1' },
    transactionProducts: [{ sku, name, category, quantity: 1, price: total }],
    user: { currency: site.currency },
  };
}

export function thankYouPage(site: Site, order: Order): string {
  const { text } = site;
  const { bought, contact, travellers } = order;
  const purchase = describePurchase(site, order);
  const names = travellers
    .map(({ firstName, lastName }) => `${firstName} ${lastName}`.trim())
    .filter(Boolean);
  const content = html`<main><section class="card done">${icons.done}<h1>${fill(text.thankYou, contact.firstName)}</h1><p>${fill(text.booked, contact.email)}</p>
<p class="soft">${text.bookingNumber}<br><strong class="price">${order.id}</strong></p></section>
<section class="card pad stack"><h2>${text.yourTrip}</h2>${tripCard(site, bought, true)}<p>${names.join(', ')}${bought.checkedBags ? html`<br><span class="small soft">${text.luggage}: ${bought.checkedBags} × 23 kg</span>` : undefined}</p>
<div class="spread"><span>${text.total}</span><span class="price">${priceOf(site, bought)}</span></div>${taxLine(site, bought)}</section></main>
<script type="application/json" id="purchase">${toScriptData([purchase])}</script>`;
  return layOut(site, { title: fill(text.thankYou, contact.firstName), content, data: purchase });
}
