import type { Domain } from '../domain';
import { type Interest, interests, kindOf, type Sight, sightsOfCities, sightsOfKinds } from '../tours/sights';
import { type City, cities } from '../world/cities';
import { countryName } from '../world/geography';
import { languages } from '../world/languages';

const DAYS = 2;
const MOST_A_DAY = 4;

interface TourCall {
  Querystring: { location?: string; country?: string; categories?: string };
}

const isCalled = ({ name, names }: City, text: string) =>
  [name, ...Object.values(names ?? {})].some((one) => one.toLowerCase() === text.toLowerCase());

/** By the name of the city; for a hotel the country reads "Rome, Italy", for a country its best-known city serves. */
function findCity(location: string, country: string): City | undefined {
  const places = [location, ...country.split(',')].map((place) => place.trim()).filter(Boolean);
  const city = places.flatMap((place) => cities.find((one) => isCalled(one, place)) ?? [])[0];
  const inCountry = (one: City) =>
    languages.some((language) => places.includes(countryName(one.country, language)));
  return city ?? cities.filter(inCountry).sort((one, other) => other.popularity - one.popularity)[0];
}

/** In turns, so that every day has something of each interest. */
function planDays(lists: readonly (readonly Sight[])[]): Sight[][] {
  const rounds = Math.max(...lists.map(({ length }) => length));
  const inTurns = Array.from({ length: rounds }, (_, round) =>
    lists.flatMap((sights) => sights.slice(round, round + 1)),
  ).flat();
  const chosen = inTurns.slice(0, DAYS * MOST_A_DAY);
  const perDay = Math.ceil(chosen.length / DAYS);
  return Array.from({ length: DAYS }, (_, day) => chosen.slice(day * perDay, (day + 1) * perDay));
}

/** Plans two days in a city. */
export const tours: Domain = async (app) => {
  app.get<TourCall>('/citytour/tour', async ({ query }, reply) => {
    const { location = '', country = '', categories = '' } = query;
    const city = findCity(location, country);
    if (!city) {
      return reply.code(404).send({ error: 'No such place' });
    }
    const wanted = categories
      .split(',')
      .filter((name): name is Interest => interests.some((one) => one === name));
    const known = sightsOfCities[city.name];
    const general = sightsOfKinds[kindOf[city.scenery]];
    const days = planDays(
      (wanted.length > 0 ? wanted : interests).map((interest) => [
        ...(known?.[interest] ?? []),
        // Whoever has a single interest still has two full days.
        ...(known && wanted.length > 1 ? [] : general[interest]),
      ]),
    );
    return {
      tour: {
        title: `Two days in ${city.name}`,
        days: days.map((sights, index) => ({
          day: index + 1,
          activities: sights.map(([name, description]) => ({
            name: name.replace('{0}', city.name),
            description: description.replace('{0}', city.name),
          })),
        })),
      },
    };
  });
};
