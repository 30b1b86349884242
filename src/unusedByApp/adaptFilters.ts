import {
  convertToOptions,
  type FilterEntries,
  normaliseUppercaseUnderscoreLabels,
  sortAlphabetically,
} from './filterOptions';

type Counts = Readonly<Record<string, number>>;
type SkiLift = { label: string; lat: number; lon: number };

type HostroveFilters = {
  accomodation_category?: Counts;
  accomodation_chains?: FilterEntries;
  accomodation_districts?: FilterEntries;
  accomodation_beaches?: FilterEntries;
  accomodation_skilifts?: FilterEntries;
  accomodation_stations?: FilterEntries;
  accomodation_facilities?: Counts;
  accomodation_mealplan?: Counts;
  accomodation_rating: { excellent?: number; good?: number; verygood?: number; pleasant?: number };
  accomodation_themes?: unknown;
  accomodation_type?: Counts;
  free_cancellation?: number;
  price: {
    from: number;
    from_nofilter?: number;
    to: number;
    to_nofilter?: number;
    diagram?: number[];
    interval?: number;
  };
  promotions?: { flash_sales?: number; selvane?: number; vmh?: number };
};

type HostroveFiltersReply = { data: { content: { skilifts?: unknown }; filters: HostroveFilters } };

const toOptions = (entries: FilterEntries) => convertToOptions(sortAlphabetically(entries));

export function adaptFilters({ data: { content, filters } }: HostroveFiltersReply) {
  const { accomodation_rating: rating, price, promotions } = filters;
  const { skilifts } = content;
  return {
    filters: {
      accommodationCategory: filters.accomodation_category,
      ...(filters.accomodation_chains && {
        accommodationChains: convertToOptions(
          normaliseUppercaseUnderscoreLabels(sortAlphabetically(filters.accomodation_chains)),
        ),
      }),
      ...(filters.accomodation_districts && {
        accommodationDistricts: toOptions(filters.accomodation_districts),
      }),
      ...(filters.accomodation_beaches && { accommodationBeaches: toOptions(filters.accomodation_beaches) }),
      ...(filters.accomodation_skilifts && {
        accommodationSkiLifts: toOptions(filters.accomodation_skilifts),
      }),
      ...(filters.accomodation_stations && {
        accommodationStations: toOptions(filters.accomodation_stations),
      }),
      accommodationFacilities: filters.accomodation_facilities,
      accommodationMealPlan: filters.accomodation_mealplan,
      accommodationRating: {
        excellent: rating.excellent,
        good: rating.good,
        veryGood: rating.verygood,
        pleasant: rating.pleasant,
      },
      ...(filters.accomodation_themes ? { accommodationThemes: filters.accomodation_themes } : {}),
      accommodationType: filters.accomodation_type,
      freeCancellation: filters.free_cancellation,
      price: {
        from: price.from,
        fromNoFilter: price.from_nofilter,
        to: price.to,
        toNoFilter: price.to_nofilter,
        diagram: price.diagram,
        interval: price.interval,
      },
      ...(promotions && {
        promotions: {
          flashSales: promotions.flash_sales,
          selVane: promotions.selvane,
          vmh: promotions.vmh,
        },
      }),
    },
    ...(Array.isArray(skilifts) && {
      content: { skiLifts: (skilifts as SkiLift[]).map(({ label, lat, lon }) => ({ label, lat, lon })) },
    }),
  };
}
