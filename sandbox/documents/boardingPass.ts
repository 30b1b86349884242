/*
 * Draws boarding passes as a PDF, one page for each flight of a way and all for the same
 * traveller. The traveller is given by position in the trip, and that index also picks the seat
 * and becomes the number in the barcode. Positions on the page are fixed and count from its upper
 * left corner.
 */
import type { Flight } from '../flights/timetable';
import type { Way } from '../flights/ways';
import { arrivalOf, type BookedTrip, departureOf, placeOn, type TripTraveller } from '../trips/bookedTrip';
import { flightReferenceOf } from '../trips/order';
import { placeName } from '../world/geography';
import { PAGE, PdfPage, toPdf } from './pdf';
import { clockOf, dayOf } from './times';

const MARGIN = 40;
const GREY = '#6b6b73';
const WHITE = '#ffffff';
const LINE = '#eaeaeb';
const BARCODE = 220;
/** Minutes before the departure. */
const BOARDING = 40;

/** What scanners at the gate read: name, reference, flight, day of the year, seat and number. */
function codeFor(trip: BookedTrip, flight: Flight, traveller: TripTraveller, index: number): string {
  // Cuts as well as fills, so a field always has its exact length: “BA” with length 3 gets one
  // space.
  const pad = (text: string, length: number) => text.slice(0, length).padEnd(length);
  const time = departureOf(flight);
  // Dates without a time are parsed as UTC, so no change of clocks disturbs the division. The 1st
  // of February is 31 days after the 1st of January, which gives 32.
  const dayOfYear =
    (Date.parse(time.slice(0, 10)) - Date.parse(`${time.slice(0, 4)}-01-01`)) / 86_400_000 + 1;
  // NFD splits accents from their letters, and the filter then drops them with spaces and hyphens:
  // “Müller” becomes “MULLER”.
  const letters = (name: string) =>
    name
      .normalize('NFD')
      .replace(/[^a-zA-Z]/g, '')
      .toUpperCase();
  const { seat } = placeOn(trip, flight, index);
  // The fields are told apart by position alone, so one of another length would shift all that
  // follow. Flight 82 becomes “0082”, seat 7A “007A”, and the first traveller “0001”.
  return [
    'M1',
    pad(`${letters(traveller.lastName)}/${letters(traveller.firstName)}`, 20),
    `E${pad(flightReferenceOf(trip), 7)}`,
    `${flight.from.iata}${flight.to.iata}${pad(flight.airline.code, 3)}`,
    `${flight.number.padStart(4, '0')} ${String(dayOfYear).padStart(3, '0')}Y`,
    `${seat.padStart(4, '0')}${String(index + 1).padStart(4, '0')} 100`,
  ].join('');
}

function passFor(trip: BookedTrip, flight: Flight, traveller: TripTraveller, index: number): PdfPage {
  const { airline, from, to, number, departsAt } = flight;
  const { seat, gate, terminal } = placeOn(trip, flight, index);
  const [ground] = airline.colours;
  const onGround = isLight(ground) ? '#1f2b3d' : WHITE;
  const [departure, arrival] = [departureOf(flight), arrivalOf(flight)];
  const page = new PdfPage();
  // The value sits below its name by its own size plus 6: at y 376 with size 20 it is written at
  // 402.
  const fact = (name: string, value: string, x: number, y: number, size = 20) =>
    page.text(name, x, y, { size: 12, colour: GREY }).text(value, x, y + size + 6, { size, bold: true });

  // The band comes first, because later drawing covers earlier drawing.
  page
    .box(0, 0, PAGE.width, 96, ground as `#${string}`)
    .text(airline.name, MARGIN, 44, { size: 26, bold: true, colour: onGround })
    .text('Boarding pass', MARGIN, 70, { size: 16, colour: onGround });
  fact('Passenger', `${traveller.firstName} ${traveller.lastName}`, MARGIN, 128, 22);
  page
    .text(from.iata, MARGIN, 238, { size: 56, bold: true })
    .text(to.iata, 340, 238, { size: 56, bold: true })
    .box(200, 217, 100, 3, GREY)
    .box(292, 212, 13, 13, GREY)
    .text(`${placeName(from.city, 'en')}, ${from.name}`, MARGIN, 262, { size: 13, colour: GREY })
    .text(`${placeName(to.city, 'en')}, ${to.name}`, 340, 262, { size: 13, colour: GREY });
  fact('Departure', clockOf(departure), MARGIN, 296, 24);
  fact('Arrival', clockOf(arrival), 340, 296, 24);
  page.box(MARGIN, 350, PAGE.width - 2 * MARGIN, 1, LINE);
  fact('Flight', `${airline.code} ${number}`, MARGIN, 376);
  fact('Date', dayOf(departure), 190, 376);
  fact('Class', trip.cabin, 400, 376);
  fact('Terminal', terminal, MARGIN, 436);
  fact('Gate', gate, 190, 436);
  // Subtracts before the clock is read, so a departure at 00:20 gives 23:40.
  fact('Boarding', clockOf(from.clock.show(departsAt - BOARDING)), 290, 436);
  fact('Seat', seat, 400, 436, 30);
  return page
    .aztec(codeFor(trip, flight, traveller, index), (PAGE.width - BARCODE) / 2, 512, BARCODE)
    .text(`Booking reference ${flightReferenceOf(trip)}`, MARGIN, 764, { size: 12, colour: GREY })
    .text('Please be at the gate when boarding begins.', MARGIN, 782, { size: 12, colour: GREY });
}

/**
 * Weighs the channels by how bright they look, from 0 to 255. “#0063be” comes to about 79 and
 * counts as dark, so its text is white.
 */
function isLight(colour: string): boolean {
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));
  return red * 0.3 + green * 0.59 + blue * 0.11 > 160;
}

/** A page for each flight of the way. */
export function boardingPass(trip: BookedTrip, way: Way, traveller: number): Buffer {
  const person = trip.travellers[traveller];
  return toPdf(
    way.flights.map((flight) => passFor(trip, flight, person, traveller)),
    `Boarding pass ${person.firstName} ${person.lastName}`,
  );
}
