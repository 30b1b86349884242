/*
 * Builds the chat page as one self-contained piece of HTML, with its style and script inlined. The
 * query names the traveller, the bookings and the address of the terms; from these the page
 * chooses a greeting and works out what the conversation starts with. That knowledge and two texts
 * for the browser travel as JSON in data attributes of the main element.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Hosts } from '../../src/core/config/hosts';
import { Html, html } from '../html';
import { describeVisit, layOut } from '../pages/layout';
import type { Site } from '../pages/site';
import type { Query } from '../pages/stay';
import { fill } from '../pages/texts';
import { portrait } from '../pictureAddresses';
import { onThisMachine } from '../sandboxAddress';
import type { Sandbox } from '../state';
import { destinationOf } from '../trips/describeTrip';
import { placeName } from '../world/geography';
import { findTripFor } from './answer';
import { chatTexts } from './chatTexts';

/**
 * Read once when the module loads, so a change to the stylesheet or the script shows only after a
 * restart.
 */
const styles = new Html(`<style>${readFileSync(join(__dirname, 'chat.css'), 'utf8')}</style>`);
const script = new Html(`<script>${readFileSync(join(__dirname, 'chat.js'), 'utf8')}</script>`);

/** Its terms come from outside: they open a page of the web or nothing. */
const isWebPage = (address = '') => /^https:\/\//i.test(address);

/** The bookings that the chat is about, as the query tells them. */
function readBookings(query: Query): { id: string; email?: string }[] {
  const bookings: { id: string; email?: string }[] = [];
  // Stops at the first index without an id. With booking[0] and booking[2] only the first is read,
  // and an empty id ends the list too.
  for (let index = 0; query[`booking[${index}][id]`]; index += 1) {
    bookings.push({ id: query[`booking[${index}][id]`] ?? '', email: query[`booking[${index}][email]`] });
  }
  return bookings;
}

export function chatPage(site: Site, query: Query, sandbox: Sandbox, isEmbedded: boolean): string {
  const text = chatTexts(site.language);
  // “Anna Maria Rossi” is greeted as “Anna”; without a name this is an empty string.
  const name = query.name?.split(' ')[0] ?? '';
  const bookings = readBookings(query);
  const [booking] = bookings;
  // An empty address in the booking also gives way to the one of the query, which ?? would not do.
  const email = booking?.email || query.email;
  // Only a single booking is looked up. The length check also guards booking.id, as booking is
  // undefined for an empty list.
  const trip = bookings.length === 1 ? findTripFor(sandbox, booking.id, email) : undefined;
  // One booking that is not found gets the same greeting as none at all: the chat asks for the
  // number.
  const greeting = trip
    ? fill(text.hello, name, placeName(destinationOf(trip), site.language))
    : bookings.length > 1
      ? fill(text.helloSeveral, name, bookings.map(({ id }) => id).join(', '))
      : text.helloUnknown;
  const link = (address: string) => (isEmbedded ? address : onThisMachine(address));
  // Without a trip bookingId is undefined, and JSON.stringify leaves it out.
  const known = { language: site.language, bookingId: trip && String(trip.id), email };
  const content = html`${styles}<main class="chat" data-known="${JSON.stringify(known)}" data-texts="${JSON.stringify({ ended: text.ended, offline: text.offline })}">
<div class="person"><img src="${onThisMachine(portrait('customer-care'))}" alt=""><div><h1>Luca</h1><span class="small soft">${text.role}</span></div></div>
<div class="messages" role="log" aria-live="polite"><p class="message theirs">${greeting.replace(/ ,/, ',')}</p></div>
<div class="composer"><div class="suggestions">${text.questions.map((question) => html`<button type="button">${question}</button>`)}</div>
<form><input name="message" aria-label="${text.write}" placeholder="${text.write}" autocomplete="off" enterkeyhint="send"><button class="button small">${text.send}</button></form>
<div class="links">${isWebPage(query.termsUrl) && html`<a href="${link(query.termsUrl ?? '')}">${text.terms}</a>`}
<a href="${link(`${Hosts.webSite}/assistance?product=all&redirect-to-browser`)}">${text.help}</a></div></div></main>${script}`;
  // The layout is told that it is in the app whatever the site says, while describeVisit still
  // gets the site unchanged.
  return layOut(
    { ...site, isInApp: true },
    { title: text.title, content, data: describeVisit(site, 'account', 'chat') },
  );
}
