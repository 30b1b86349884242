import type { FlightSearch } from '../flights/flightSearches';
import type { Offer } from '../flights/offers';
import type { Way } from '../flights/ways';
import { hotelText } from '../hotels/hotelTexts';
import { cityTaxOf, isCityTaxIncluded } from '../hotels/rates';
import type { AddOn, RoomName } from '../hotels/rooms';
import { shownName, shownPictures } from '../hotels/shownHotel';
import { type Html, html } from '../html';
import { airlineIcon } from '../pictureAddresses';
import { onThisMachine } from '../sandboxAddress';
import { placeName } from '../world/geography';
import type { Hotel } from '../world/hotels';
import type { MealPlan } from '../world/hotelVocabulary';
import { days, flightLine, picture, travellers } from './hotelParts';
import type { PageCategory } from './layout';
import { categories } from './resultsPage';
import type { Site } from './site';
import type { Stay } from './stay';
import { count, fill } from './texts';

/** Both totals are euros for everybody. */
export interface BoughtStay {
  readonly hotel: Hotel;
  readonly mealPlan: MealPlan;
  readonly room?: RoomName;
  readonly addOn?: AddOn;
  /** None when the money is lost at once. */
  readonly lastDayToCancel?: string;
  readonly stay: Stay;
  /** The flights of a package, when it names them. */
  readonly ways?: readonly Way[];
  readonly checkedBags?: number;
  readonly total: number;
}

interface BoughtFlight {
  readonly search: FlightSearch;
  readonly offer: Offer;
  readonly fareName?: string;
  /** Bought beside the luggage of the offer. */
  readonly checkedBags?: number;
  readonly total: number;
}

/** What is paid for: a stay, with or without a flight, or a flight alone. */
export type Bought = BoughtStay | BoughtFlight;

export const isFlight = (bought: Bought): bought is BoughtFlight => 'offer' in bought;

export function describeBought(bought: Bought): { category: PageCategory; sku: string; name: string } {
  if (!isFlight(bought)) {
    const { hotel, stay } = bought;
    return { category: categories[stay.mode], sku: String(hotel.id), name: hotel.name };
  }
  const { origins, destinations } = bought.search.trip;
  const [from, to] = [origins[0].city.name, destinations[0].city.name];
  return { category: 'flight', sku: `${from}-${to}`, name: `${from} – ${to}` };
}

export const priceOf = (site: Site, bought: Bought) => site.price(bought.total, isFlight(bought) ? 2 : 0);

/** A secret hotel keeps its name until it is paid. */
export function tripCard(site: Site, bought: Bought, isPaid = false): Html {
  return isFlight(bought)
    ? flightCard(site, {
        ways: bought.offer.ways,
        people: bought.search.trip.travellers,
        fareName: bought.fareName,
      })
    : stayCard(site, bought, isPaid);
}

/** What the city takes beside the price, or within it. */
export function taxLine(site: Site, bought: Bought): Html | undefined {
  const tax = isFlight(bought) ? 0 : cityTaxOf(bought.stay, bought.hotel);
  if (isFlight(bought) || tax === 0) {
    return undefined;
  }
  return isCityTaxIncluded(bought.stay, site.currency)
    ? html`<p class="small soft">${site.text.taxesIncluded}</p>`
    : html`<div class="spread small soft"><span>${site.text.dueAtHotel}</span><span>${site.price(tax)}</span></div>`;
}

function stayCard(site: Site, bought: BoughtStay, isPaid: boolean): Html {
  const { hotel, mealPlan, room, addOn, lastDayToCancel, stay, ways } = bought;
  const { text, language } = site;
  const name = isPaid ? hotel.name : shownName(hotel, site.language);
  const [first] = isPaid ? [0] : shownPictures(hotel);
  return html`<div class="trip"><img src="${picture(hotel, first, 240)}" alt=""><div><h3>${name}</h3>
<p class="small soft">${placeName(hotel.city, site.language)}<br>${days(site, stay)} · ${travellers(site, stay)}<br>${room && `${hotelText(language, room)}, `}${text.mealPlans[mealPlan - 1]}${addOn && html`<br>${hotelText(language, addOn)}`}</p>
<p class="small ${lastDayToCancel ? 'good' : 'soft'}">${lastDayToCancel ? fill(text.freeCancellation, site.day(lastDayToCancel)) : text.nonRefundable}</p>
${ways ? undefined : flightLine(site, stay, hotel)}</div></div>${ways && flightLines(site, ways)}`;
}

/** When and where each way goes, by the clocks of its airports. */
function flightLines(site: Site, ways: readonly Way[]): Html {
  const lines = ways.map(({ flights }) => {
    const [first, last] = [flights[0], flights[flights.length - 1]];
    const departure = first.from.clock.show(first.departsAt);
    const arrival = last.to.clock.show(last.arrivesAt);
    const daysLater = last.to.clock.dayAt(last.arrivesAt) - first.from.clock.dayAt(first.departsAt);
    const airlines = [...new Set(flights.map(({ airline }) => airline.name))].join(', ');
    return html`<p class="small"><strong>${site.day(departure.slice(0, 10), 'long')}, ${departure.slice(11, 16)} – ${arrival.slice(11, 16)}${daysLater > 0 && ` (+${daysLater})`}</strong><br>
<span class="soft">${[first.from.iata, ...flights.map((one) => one.to.iata)].join(' – ')} · ${airlines}</span></p>`;
  });
  return html`<div>${lines}</div>`;
}

interface FlightCard {
  readonly ways: readonly Way[];
  readonly people: number;
  readonly fareName?: string;
}

export function flightCard(site: Site, { ways, people, fareName }: FlightCard): Html {
  const [{ flights }] = ways;
  const [from, to] = [flights[0].from, flights[flights.length - 1].to].map(({ city }) =>
    placeName(city, site.language),
  );
  const icon = onThisMachine(airlineIcon(flights[0].airline.code));
  return html`<div class="trip flight"><img src="${icon}" alt=""><div><h3>${from} – ${to}</h3>
<p class="small soft">${count(site.text.traveller, people)}${fareName && ` · ${fill(site.text.fare, fareName)}`}</p>${flightLines(site, ways)}</div></div>`;
}
