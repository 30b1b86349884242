/*
 * Makes the PDF vouchers for a transfer and for an attraction from a booked trip. Both start from
 * the same headed page, add a list of facts and end in a barcode that repeats the printed
 * reference and the name. The helpers return the page, so the drawing can be chained.
 */
import { arrivalOf, type BookedTrip, lastFlight, referenceOf, startOf } from '../trips/bookedTrip';
import { PAGE, PdfPage, toPdf } from './pdf';
import { clockOf, dayOf } from './times';

const MARGIN = 40;
const BRAND = '#0063be';
const GREY = '#6b6b73';
const WHITE = '#ffffff';
const BARCODE = 180;

function headed(title: string, name: string): PdfPage {
  return new PdfPage()
    .box(0, 0, PAGE.width, 96, BRAND)
    .text('Vantoro', MARGIN, 44, { size: 26, bold: true, colour: WHITE })
    .text(title, MARGIN, 70, { size: 16, colour: WHITE })
    .text(name, MARGIN, 152, { size: 24, bold: true });
}

/**
 * The booking goes by its first traveller, so the trip must have at least one.
 */
const nameOf = ({ travellers: [{ firstName, lastName }] }: BookedTrip) => `${firstName} ${lastName}`;

/**
 * Each fact takes 48 points. Six from 196 put the last value at 456, above the barcode at 520; an
 * eighth would run into it.
 */
function list(page: PdfPage, facts: readonly (readonly [string, string])[], from: number): PdfPage {
  facts.forEach(([name, value], index) => {
    page
      .text(name, MARGIN, from + index * 48, { size: 12, colour: GREY })
      .text(value, MARGIN, from + 20 + index * 48, { size: 16, bold: true });
  });
  return page;
}

/** For the driver; its second page tells where to find them. */
export function transferVoucher(trip: BookedTrip): Buffer {
  const { id, ways, stay, travellers } = trip;
  // With a change of planes on the way out, the driver meets the last flight, not the first.
  const arrival = lastFlight(ways[0]);
  const reference = referenceOf('transfer', id);
  const time = arrivalOf(arrival);
  // Without a hotel the destination is just the city of the arrival airport.
  const first = list(
    headed('Transfer voucher', nameOf(trip)),
    [
      ['From', `${arrival.to.name} (${arrival.to.iata})`],
      ['To', stay ? `${stay.hotel.name}, ${stay.hotel.address}` : arrival.to.city.name],
      ['Flight', `${arrival.airline.code} ${arrival.number}, lands ${dayOf(time)} at ${clockOf(time)}`],
      ['Travellers', String(travellers.length)],
      ['Driver', 'Arrivo Transfers'],
      ['Reference', reference],
    ],
    196,
  ).aztec(`TRANSFER ${reference} ${nameOf(trip)}`, MARGIN, 520, BARCODE);
  // A page of its own for the traveller. The number of each step stands at the margin and its text
  // 28 points further in, so the lines align.
  const second = headed('Transfer voucher', 'How to find your driver');
  [
    'Collect your luggage and leave through customs.',
    'Your driver waits in the arrivals hall, with your name on a sign.',
    'The driver knows your flight and waits for an hour if it is late.',
    'Can’t find each other? Call the number in your booking.',
    'For the way back you are picked up at your hotel, three hours before the flight.',
  ].forEach((line, index) => {
    second.text(`${index + 1}`, MARGIN, 210 + index * 44, { size: 16, bold: true, colour: BRAND });
    second.text(line, MARGIN + 28, 210 + index * 44, { size: 14 });
  });
  return toPdf([first, second], 'Transfer voucher');
}

/** For the big wheel by the river. */
export function attractionTickets(trip: BookedTrip): Buffer {
  const reference = referenceOf('tickets', trip.id);
  // Four facts end at 360, which leaves room for the larger barcode at 430.
  const page = list(
    headed('Tickets', 'London Eye'),
    [
      ['Name', nameOf(trip)],
      ['Admits', String(trip.travellers.length)],
      ['Valid from', dayOf(startOf(trip))],
      ['Reference', reference],
    ],
    196,
  );
  return toPdf([page.aztec(`TICKET ${reference} ${nameOf(trip)}`, MARGIN, 430, 220)], 'London Eye tickets');
}
