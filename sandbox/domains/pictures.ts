import type { Domain } from '../domain';
import { drawAirlineMark, drawUnknownAirline } from '../pictures/airlineMark';
import { BANNER, drawCampaign } from '../pictures/campaign';
import { extras } from '../pictures/extras';
import { drawFlag } from '../pictures/flag';
import { drawHotel } from '../pictures/hotelPictures';
import { drawPortrait } from '../pictures/portrait';
import { drawPlace } from '../pictures/scenes';
import type { Size } from '../pictures/svg';
import { airlines } from '../world/airlines';
import { type City, cities, type Scenery } from '../world/cities';
import { citiesById, cityOfAirport } from '../world/geography';
import { hotelsById } from '../world/hotels';
import { people } from '../world/people';
import { randomFor } from '../world/random';
import { regionsByCode } from '../world/regions';

const PHOTO: Size = { width: 1200, height: 800 };
const ICON: Size = { width: 128, height: 128 };
const FLAG: Size = { width: 160, height: 120 };
/** The one picture that never comes: ".../image/upload/missing.jpg" shows what the app puts in its place. */
const MISSING = 'missing';
const LARGEST_SIDE = 4000;

/** The comma at the end is what the app leaves where it asks for a size alone. */
const TRANSFORMATION = /^[a-z]{1,3}_[^/,]+(,[a-z]{1,3}_[^/,]+)*,?$/;
const VERSION = /^v\d+$/;

const anySceneries: readonly Scenery[] = ['beach', 'city', 'harbour', 'mountains', 'oldTown'];

/** The image host: every picture is drawn when it is asked for, in the size that the address names. */
export const pictures: Domain = async (app) => {
  app.get<{ Params: { '*': string } }>('/*', async (request, reply) => {
    const segments = request.params['*'].split('/');
    const upload = segments.indexOf('upload');
    const transformations = segments.filter((segment) => TRANSFORMATION.test(segment)).join(',');
    const file = segments
      .slice(upload + 1)
      .filter((segment) => !TRANSFORMATION.test(segment) && !VERSION.test(segment))
      .join('/')
      .replace(/\.\w+$/, '');
    if (file === MISSING) {
      return reply.code(404).send();
    }
    return reply
      .type('image/svg+xml')
      .header('cache-control', 'public, max-age=86400')
      .send(draw(file, (natural) => sizeOf(transformations, natural)));
  });
};

/** A single side keeps the shape. */
function sizeOf(transformations: string, natural: Size): Size {
  const side = (name: string) => {
    const value = Number(transformations.match(new RegExp(`(?:^|,)${name}_(\\d+)`))?.[1]);
    return value > 0 ? Math.min(value, LARGEST_SIDE) : undefined;
  };
  const [width, height] = [side('w'), side('h')];
  const shape = natural.width / natural.height;
  return {
    width: width ?? (height ? Math.round(height * shape) : natural.width),
    height: height ?? (width ? Math.round(width / shape) : natural.height),
  };
}

function draw(file: string, size: (natural: Size) => Size): string {
  const [folder, ...rest] = file.split('/');
  const name = rest.at(-1) ?? '';
  if (folder === 'places') {
    return drawPlaceOf(rest[0], name, size(PHOTO));
  }
  if (folder === 'hotels') {
    const hotel = hotelsById.get(Number(rest[0]));
    return hotel ? drawHotel(hotel, Number(name) || 0, size(PHOTO)) : drawAnyPlace(file, size(PHOTO));
  }
  if (folder === 'people') {
    const person = people.find(({ id }) => id === name);
    return drawPortrait(name, person?.profile.gender === 'F', size(ICON));
  }
  const campaign = folder === 'campaigns' && drawCampaign(rest[0], name, size(BANNER));
  if (campaign) {
    return campaign;
  }
  if (folder === 'extras' && extras[name]) {
    return extras[name].draw(size(extras[name].natural));
  }
  if (file.includes('/Airlines/Icons/')) {
    const airline = airlines.find(({ code }) => code === name.toUpperCase());
    return airline ? drawAirlineMark(airline, size(ICON)) : drawUnknownAirline(size(ICON));
  }
  return file.includes('/flags/') ? drawFlag(name, size(FLAG)) : drawAnyPlace(file, size(PHOTO));
}

function drawPlaceOf(kind: string, id: string, size: Size): string {
  const region = kind === 'tag' ? regionsByCode.get(id) : undefined;
  if (region) {
    return drawPlace(`region/${id}`, region.scenery, region.landmark, size);
  }
  const city = cityOf(kind, id);
  return city
    ? drawPlace(`city/${city.id}`, city.scenery, city.landmark, size)
    : drawAnyPlace(`${kind}/${id}`, size);
}

function cityOf(kind: string, id: string): City | undefined {
  if (kind === 'city') {
    return citiesById.get(Number(id));
  }
  if (kind === 'iata') {
    return cityOfAirport(id);
  }
  // A country shows its best-known city.
  return cities
    .filter(({ country }) => country === id)
    .sort((one, other) => other.popularity - one.popularity)[0];
}

function drawAnyPlace(key: string, size: Size): string {
  return drawPlace(key, randomFor('any place', key).pick(anySceneries), undefined, size);
}
