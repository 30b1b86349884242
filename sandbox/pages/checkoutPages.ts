import { randomUUID } from 'node:crypto';
import { findOffer } from '../flights/availability';
import type { FlightSearches } from '../flights/flightSearches';
import { inMarket, toEuroCents } from '../flights/market';
import { FareCode, priceFor } from '../flights/prices';
import { type Html, html } from '../html';
import { findPackageFlight } from '../packages/packageFlights';
import { hotelsById } from '../world/hotels';
import { MealPlan } from '../world/hotelVocabulary';
import { type Bought, describeBought, isFlight, priceOf, tripCard } from './bought';
import { describeVisit, icons, layOut, toScriptData } from './layout';
import type { Order } from './orders';
import type { Site } from './site';
import { type Query, ratePrice, readStay } from './stay';
import { fill } from './texts';

const CENTS = 100;
const TAKE_RATE = 0.12;

/** What the address of a payment page names. A flight can only be paid while its search holds. */
export function readBought(site: Site, query: Query, searches: FlightSearches): Bought | undefined {
  if (query.flight) {
    const search = searches.find(query.search ?? '');
    const offer = search && findOffer(search, query.flight);
    if (!offer) {
      return undefined;
    }
    const { market, trip } = search;
    const fare = query.fare === FareCode.plus ? FareCode.plus : FareCode.standard;
    // As in the app, each traveller pays a whole number of pence.
    const { amountAsNumber } = inMarket(market, priceFor(offer, fare));
    return { search, offer, total: toEuroCents(market, amountAsNumber * trip.travellers) / CENTS };
  }
  const hotel = hotelsById.get(Number(query.hotel));
  if (!hotel) {
    return undefined;
  }
  const mealPlan = Object.values(MealPlan).find((plan) => plan === Number(query.meal)) ?? hotel.mealPlans[0];
  const stay = readStay(query, site.language, site.text.ideas);
  const flight = stay.mode === 'HO' ? undefined : findPackageFlight(stay, hotel.city);
  const total = ratePrice(stay, hotel, { mealPlan, canBeCancelled: query.cancel === '1' });
  return { hotel, mealPlan, stay, ways: flight?.ways, total };
}

interface Field {
  name: string;
  label: string;
  value?: string;
  problem?: string;
  type?: string;
  mode?: string;
  autocomplete: string;
  placeholder?: string;
}

function field({ name, label, value, problem, type = 'text', mode, autocomplete, placeholder }: Field): Html {
  return html`<label>${label}<input name="${name}" type="${type}" value="${value}" autocomplete="${autocomplete}" inputmode="${mode ?? 'text'}" placeholder="${placeholder}" ${problem ? html`aria-invalid="true" aria-describedby="${name}-problem"` : undefined}>
${problem && html`<span class="problem" id="${name}-problem">${problem}</span>`}</label>`;
}

/** What each field must look like. */
const formats: Readonly<Record<string, RegExp>> = {
  firstName: /\S/,
  lastName: /\S/,
  email: /^\S+@\S+\.\S+$/,
  card: /^(?:\d[ -]?){13,19}$/,
  expiry: /^(?:0[1-9]|1[0-2]) ?\/ ?\d\d$/,
  code: /^\d{3,4}$/,
};

/** The fields that need another look, with what to say. */
export function findProblems({ text }: Site, form: Query): Readonly<Record<string, string>> {
  return Object.fromEntries(
    Object.entries(formats).flatMap(([name, format]) => {
      const value = form[name]?.trim() ?? '';
      return format.test(value) ? [] : [[name, value ? text.invalid : text.missing]];
    }),
  );
}

export function paymentPage(
  site: Site,
  bought: Bought,
  form: Query = {},
  problems: Readonly<Record<string, string>> = {},
): string {
  const { text, account } = site;
  const price = priceOf(site, bought);
  const profile = account?.profile;
  const content = html`<main><section class="card pad stack"><h2>${text.yourTrip}</h2>${tripCard(site, bought)}
<div class="spread"><span>${text.total}</span><span class="price">${price}</span></div></section>
<form method="post" class="stack" id="payment" novalidate><input type="hidden" name="attempt" value="${form.attempt ?? randomUUID()}"><section class="card pad stack"><div><h2>${text.yourDetails}</h2>${account && html`<p class="small good">${fill(text.signedInAs, account.email)}</p>`}</div>
${field({ name: 'firstName', label: text.firstName, value: form.firstName ?? profile?.name, problem: problems.firstName, autocomplete: 'given-name' })}
${field({ name: 'lastName', label: text.lastName, value: form.lastName ?? profile?.lastName, problem: problems.lastName, autocomplete: 'family-name' })}
${field({ name: 'email', label: text.email, value: form.email ?? account?.email, problem: problems.email, type: 'email', mode: 'email', autocomplete: 'email' })}</section>
<section class="card pad stack"><h2>${text.payment}</h2>
${field({ name: 'card', label: text.cardNumber, problem: problems.card, mode: 'numeric', autocomplete: 'cc-number', placeholder: '4242 4242 4242 4242' })}
<div class="pair">${field({ name: 'expiry', label: text.expiry, problem: problems.expiry, mode: 'text', autocomplete: 'cc-exp', placeholder: '09/30' })}
${field({ name: 'code', label: text.securityCode, problem: problems.code, mode: 'numeric', autocomplete: 'cc-csc', placeholder: '123' })}</div>
<p class="small soft">${text.safePayment}</p></section>
<button class="button wide">${fill(text.pay, price)}</button></form></main>`;
  return layOut(site, {
    title: text.payment,
    content,
    data: describeVisit(site, describeBought(bought).category, 'payment'),
  });
}

/** The purchase as the data layer tells it. */
function describePurchase(site: Site, { id, bought }: Order) {
  const { category, sku, name } = describeBought(bought);
  const total = site.amount(bought.total, isFlight(bought) ? 2 : 0);
  return {
    ...describeVisit(site, category, 'thankyou'),
    event: 'conversion',
    transactionId: String(id),
    transactionTotal: total,
    transactionTotalEUR: bought.total,
    transactionAffiliation: site.host,
    transactionTakeRate: { percentage: TAKE_RATE, version: '1' },
    transactionProducts: [{ sku, name, category, quantity: 1, price: total }],
    user: { currency: site.currency },
  };
}

export function thankYouPage(site: Site, order: Order): string {
  const { text } = site;
  const { bought } = order;
  const purchase = describePurchase(site, order);
  const content = html`<main><section class="card done">${icons.done}<h1>${fill(text.thankYou, order.contact.firstName)}</h1><p>${fill(text.booked, order.contact.email)}</p>
<p class="soft">${text.bookingNumber}<br><strong class="price">${order.id}</strong></p></section>
<section class="card pad stack"><h2>${text.yourTrip}</h2>${tripCard(site, bought)}
<div class="spread"><span>${text.total}</span><span class="price">${priceOf(site, bought)}</span></div></section></main>
<script type="application/json" id="purchase">${toScriptData([purchase])}</script>`;
  return layOut(site, { title: fill(text.thankYou, order.contact.firstName), content, data: purchase });
}
