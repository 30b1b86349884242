import { randomUUID } from 'node:crypto';
import { type Html, html } from '../html';
import { type Basket, bagPriceOf, digitsOf, withBags } from './basket';
import { describeBought, priceOf, taxLine, tripCard } from './bought';
import { describeVisit, layOut } from './layout';
import { fieldOf, formats, type Problems } from './paymentForm';
import type { Site } from './site';
import type { Query } from './stay';
import { fill } from './texts';

interface Field {
  name: string;
  label: string;
  format: string;
  value?: string;
  type?: string;
  mode?: string;
  autocomplete: string;
  placeholder?: string;
}

/** The payment page of a basket: it asks for nothing that is known. */
export function paymentPage(site: Site, basket: Basket, form: Query = {}, problems: Problems = {}): string {
  const { text, account } = site;
  const { bought, people, contact, cartId } = basket;
  const bags = Number(form.bags) || 0;
  const price = priceOf(site, withBags(site, basket, bags));

  const field = ({ name, label, format, value, type = 'text', mode, autocomplete, placeholder }: Field) => {
    const problem = problems[name];
    return html`<label class="field"><span class="name">${label}</span><input name="${name}" type="${type}" value="${value}" required pattern="${format}" autocomplete="${autocomplete}" inputmode="${mode ?? 'text'}" placeholder="${placeholder}" ${problem ? html`aria-invalid="true" aria-describedby="${name}-problem"` : undefined}>
${problem && html`<span class="problem" id="${name}-problem">${problem}</span>`}</label>`;
  };

  const nameFields = (index: number): Html => {
    const [first, last] = [fieldOf('firstName', index), fieldOf('lastName', index)];
    const profile = index === 0 ? (contact ?? accountName(site)) : undefined;
    const fields = html`${field({ name: first, label: text.firstName, format: formats.name, value: form[first] ?? profile?.firstName, autocomplete: index === 0 ? 'given-name' : 'off' })}
${field({ name: last, label: text.lastName, format: formats.name, value: form[last] ?? profile?.lastName, autocomplete: index === 0 ? 'family-name' : 'off' })}`;
    return basket.party.length === 1
      ? fields
      : html`<fieldset class="pair"><legend>${fill(text.travellerNumber, index + 1)}</legend>${fields}</fieldset>`;
  };

  const content = html`<main><section class="card pad stack"><h2>${text.yourTrip}</h2>${tripCard(site, bought)}
${people && html`<p>${people.map(({ firstName, lastName }) => `${firstName} ${lastName}`).join(', ')}</p>`}
${contact && html`<p class="small soft">${fill(text.confirmationTo, contact.email)}</p>`}
<div class="spread"><span>${text.total}</span><span data-total class="price">${price}</span></div>${taxLine(site, bought)}</section>
<form method="post" class="stack" id="payment" novalidate data-missing="${text.missing}" data-invalid="${text.invalid}">
<input type="hidden" name="attempt" value="${cartId ?? form.attempt ?? randomUUID()}">
${
  !people &&
  html`<section class="card pad stack"><div><h2>${text.yourDetails}</h2>${account && html`<p class="small good">${fill(text.signedInAs, account.email)}</p>`}</div>
${basket.party.map((_, index) => nameFields(index))}</section>`
}
${
  !contact &&
  html`<section class="card pad stack"><h2>${text.contactDetails}</h2>
${field({ name: 'email', label: text.email, format: formats.email, value: form.email ?? account?.email, type: 'email', mode: 'email', autocomplete: 'email' })}</section>`
}
${luggage(site, basket, bags)}
<section class="card pad stack"><h2>${text.payment}</h2>
${field({ name: 'card', label: text.cardNumber, format: formats.card, mode: 'numeric', autocomplete: 'cc-number' })}
<div class="pair">${field({ name: 'expiry', label: text.expiry, format: formats.expiry, mode: 'text', autocomplete: 'cc-exp', placeholder: text.expiryFormat })}
${field({ name: 'code', label: text.securityCode, format: formats.code, mode: 'numeric', autocomplete: 'cc-csc' })}</div>
<p class="small soft">${text.safePayment}</p></section>
<button class="button wide" data-pay="${text.pay}">${fill(text.pay, price)}</button></form></main>`;
  return layOut(site, {
    title: text.payment,
    content,
    data: describeVisit(site, describeBought(bought).category, 'payment'),
  });
}

function accountName({ account }: Site) {
  return account && { firstName: account.profile.name, lastName: account.profile.lastName };
}

/** One bag for each who pays for a seat; the total follows the choice. */
function luggage(site: Site, basket: Basket, chosen: number): Html | undefined {
  const { text } = site;
  const price = bagPriceOf(basket);
  const most = basket.party.filter((type) => type !== 'INFANT').length;
  const hasFlight = 'offer' in basket.bought;
  if (price === undefined) {
    return hasFlight
      ? html`<section class="card pad stack"><h2>${text.luggage}</h2><p class="good">${text.luggageIncluded}</p></section>`
      : undefined;
  }
  const choices = Array.from({ length: most + 1 }, (_, bags) => {
    const total = priceOf(site, withBags(site, basket, bags));
    return html`<label class="choice"><input type="radio" name="bags" value="${bags}" data-total="${total}" ${bags === chosen ? html`checked` : undefined}><span>${bags === 0 ? text.noBags : bags}</span></label>`;
  });
  const each = site.price(price, digitsOf(basket.bought));
  return html`<section class="card pad stack"><h2>${text.luggage}</h2>
<fieldset><legend class="plain-legend">${fill(text.addBags, each)}</legend>${choices}</fieldset></section>`;
}
