import type { Domain } from '../domain';
import { describeAirport, describeCity, describeRegion } from '../locations/describe';
import { findAirportPlaces, findDestinations } from '../locations/suggestions';
import { citiesById, cityOfAirport } from '../world/geography';
import { readLanguage } from '../world/languages';
import { regionsByCode } from '../world/regions';

const SUGGESTIONS = 12;

interface Hints {
  Params: { locale: string };
  Querystring: { phrase?: string };
}

interface Details {
  Querystring: { languageCode?: string; airports?: string; cities?: string; tags?: string };
}

const listOf = (text: string | undefined) => text?.split(',').filter(Boolean) ?? [];

/** Names places while a traveller types, and tells more of those that are known by their code. */
export const locations: Domain = async (app) => {
  app.get<Hints>('/hintaro/api/hints/airports/:locale', async ({ params, query }) => ({
    items: findAirportPlaces(query.phrase ?? '', readLanguage(params.locale)).slice(0, SUGGESTIONS),
  }));

  app.get<Hints>('/hintaro/api/hints/destinations/:locale', async ({ params, query }) => ({
    items: findDestinations(query.phrase ?? '', readLanguage(params.locale)).slice(0, SUGGESTIONS),
  }));

  // One record for each known code, in the order of the question.
  app.get<Details>('/hintaro/api/details/geoitems', async ({ query }) => {
    const language = readLanguage(query.languageCode);
    return [
      ...listOf(query.airports).flatMap((code) => {
        const city = cityOfAirport(code);
        return city ? [describeAirport(city, code, language)] : [];
      }),
      ...listOf(query.cities).flatMap((id) => {
        const city = citiesById.get(Number(id));
        return city ? [describeCity(city, language)] : [];
      }),
      ...listOf(query.tags).flatMap((code) => {
        const region = regionsByCode.get(code);
        return region ? [describeRegion(region, 'Tag', language)] : [];
      }),
    ];
  });
};
