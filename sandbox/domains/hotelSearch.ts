import type { Domain } from '../domain';
import { describePoints, describeProduct } from '../hotels/describeProducts';
import { describeFilters, readFilters } from '../hotels/hotelFilters';
import {
  findCandidates,
  keyOf,
  lookForFlights,
  PACKAGE_MODE,
  readSearch,
  selectOffers,
} from '../hotels/hotelSearch';
import type { Progress } from '../hotels/liveSearches';
import { describePackageFlight } from '../packages/describeFlight';
import { findPackageFlight } from '../packages/packageFlights';
import type { Query } from '../pages/stay';

interface SearchCall {
  Querystring: Query;
}

const PAGE = 20;
const PAGE_OF_CITIES = 16;
const LONGEST_PAGE = 300;
/** What a running search shows of itself. */
const FIRST_FOUND = 8;

const modes = [
  ['Hotel', 'HO'],
  ['HotelFlight', PACKAGE_MODE],
] as const;

const statusOf = ({ isReady }: Progress) => (isReady ? 'ready' : 'wait');

function readPage({ offset, limit }: Query, usual: number): [from: number, to: number] {
  const from = Math.max(0, Math.floor(Number(offset)) || 0);
  const length = Math.min(LONGEST_PAGE, Math.max(0, Math.floor(Number(limit)) || 0)) || usual;
  return [from, from + length];
}

/** Searches for hotels, alone or with flights. Callers poll while one runs, then ask for pages of its results. */
export const hotelSearch: Domain = async (app, { sandbox }) => {
  for (const [product, mode] of modes) {
    app.get<SearchCall>(`/oss/mobile-app/search${product}`, async ({ query }) => {
      const search = readSearch(query, mode);
      const progress = sandbox.state.liveSearches.find(keyOf(search));
      await lookForFlights(search, progress);
      const offers = selectOffers(search, findCandidates(search, progress));
      const page = progress.isReady
        ? offers.slice(...readPage(query, search.isOpen ? PAGE_OF_CITIES : PAGE))
        : offers.slice(0, FIRST_FOUND);
      const flight = mode === PACKAGE_MODE && page[0] && findPackageFlight(page[0].stay, page[0].hotel.city);
      const prices = (list: typeof offers) => list.map(({ rate }) => search.convert(rate.price));
      const cheapest = (list: typeof offers) => (list.length > 0 ? Math.min(...prices(list)) : 0);
      return {
        status: statusOf(progress),
        search_id: progress.id,
        success: true,
        data: { products: page.map((offer) => describeProduct(offer, search)) },
        points: progress.isReady ? describePoints(offers, search) : [],
        counters: {
          products_count: offers.length,
          products_price_stats: {
            absolute_cheapest_price: cheapest(offers),
            cheapest_price_first_page: cheapest(page),
            first_price_by_sorting: prices(page)[0] ?? 0,
          },
        },
        ...(flight && { transport: describePackageFlight(flight, search.stay.cabin) }),
      };
    });

    app.get<SearchCall>(`/oss/mobile-app/filters${product}`, async ({ query }) => {
      const search = readSearch(query, mode);
      const progress = sandbox.state.liveSearches.find(keyOf(search));
      const { convert } = search;
      await lookForFlights(search, progress);
      const filters = describeFilters(
        findCandidates(search, progress),
        readFilters(search.query, convert),
        convert,
      );
      return { status: statusOf(progress), data: { filters } };
    });
  }

  app.get<SearchCall>('/oss/mobile-app/searchProgress', async ({ query }) => {
    const search = readSearch(query, query.search_mode === PACKAGE_MODE ? PACKAGE_MODE : 'HO');
    const progress = sandbox.state.liveSearches.poll(keyOf(search));
    // A search gets on between two polls, so that its results are at hand in the end.
    await lookForFlights(search, progress);
    return { status: statusOf(progress) };
  });
};
