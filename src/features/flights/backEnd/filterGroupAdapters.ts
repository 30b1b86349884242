import { getLocalizedValueFor } from '../../../localization/localize';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { TranslationKey } from '../../../localization/translationKey';
import {
  FlightFilterAirlines,
  FlightFilterAirports,
  FlightFilterBaggage,
  FlightFilterBudget,
  FlightFilterStops,
  FlightFilterTimes,
} from '../flightFilters';
import {
  FlightFilterStopType,
  type RangeItem,
  type SelectableItem,
  type TimeRangeItem,
} from '../flightFilterVocabulary';
import type {
  Choice,
  DataRegistryReply,
  DurationRange,
  FiltersReply,
  WayFiltersReply,
} from './availabilityReply';

/** One item for each code that has a title, in the order of the offer. */
function adaptItems(
  { available = [], selected = [] }: Choice<string> = {},
  titleOf: (key: string) => string | undefined,
): SelectableItem[] {
  return available.flatMap((key) => {
    const title = titleOf(key);
    return title ? [{ key, title, selected: selected.includes(key) }] : [];
  });
}

/** Without a choice the whole range counts as chosen. */
function adaptRange({ available, selected }: DurationRange = {}): RangeItem | null {
  return available ? { min: available.from, max: available.to, value: selected?.to ?? available.to } : null;
}

const stopTitleKeys: Record<FlightFilterStopType, TranslationKey> = {
  direct: 'app.flight.filter.stops.direct.option.title',
  oneStop: 'app.flight.filter.stops.one.option.title',
  twoOrMore: 'app.flight.filter.stops.2_or_more.option.title',
};

export class AviqorStopsAvailabilityFilterAdapter {
  constructor(private readonly translations: Pick<LocalizedTranslationRepository, 'getLocalized'>) {}

  adapt({ global, ways = [] }: FiltersReply): FlightFilterStops | null {
    const titles = this.translations.getLocalized(Object.values(stopTitleKeys));
    const adaptWay = ({ stops: { available = [], selected = [] } = {} }: WayFiltersReply = {}) =>
      Object.values(FlightFilterStopType)
        .filter((key) => available.includes(key))
        .map((key) => ({ key, title: titles[stopTitleKeys[key]] ?? '', selected: selected.includes(key) }));

    const stops = new FlightFilterStops(
      adaptWay(ways[0]),
      adaptWay(ways[1]),
      adaptRange(global?.stopDuration),
    );
    const isOffered = stops.outbound.length > 0 || stops.inbound.length > 0 || stops.connectionTime;
    return isOffered ? stops : null;
  }
}

export class AviqorAirlinesAvailabilityFilterAdapter {
  adapt({ global }: FiltersReply, { airlines = [] }: DataRegistryReply): FlightFilterAirlines | null {
    const available = adaptItems(
      global?.providers,
      (airlineCode) => airlines.find(({ code }) => code === airlineCode)?.name,
    );
    return available.length > 0 ? new FlightFilterAirlines(available) : null;
  }
}

export class AviqorTimesAvailabilityFilterAdapter {
  adapt({ global, ways = [] }: FiltersReply): FlightFilterTimes | null {
    const times = new FlightFilterTimes(
      this.adaptTimeRange(ways[0]),
      this.adaptTimeRange(ways[1]),
      adaptRange(global?.wayDuration),
    );
    return times.outboundTimeRange || times.inboundTimeRange || times.flightDuration ? times : null;
  }

  private adaptTimeRange({ departureTimeRanges }: WayFiltersReply = {}): TimeRangeItem | null {
    const offered = departureTimeRanges?.available?.[0];
    const chosen = departureTimeRanges?.selected?.[0];
    return offered
      ? {
          from: offered.from,
          to: offered.to,
          fromSelected: chosen?.from ?? null,
          toSelected: chosen?.to ?? null,
        }
      : null;
  }
}

export class AviqorAirportsAvailabilityFilterAdapter {
  adapt(
    { global, ways = [] }: FiltersReply,
    { airportCities }: DataRegistryReply,
  ): FlightFilterAirports | null {
    const known = airportCities.flatMap(({ cityAirports = [] }) => cityAirports);
    const adaptAirports = (choice: Choice<string> | undefined) =>
      adaptItems(choice, (airportCode) => {
        const name = known.find(({ code }) => code === airportCode)?.name;
        return name && `${airportCode} · ${name}`;
      });
    const lists = [
      ways[0]?.departureLocations,
      ways[0]?.arrivalLocations,
      ways[1]?.departureLocations,
      ways[1]?.arrivalLocations,
    ].map(adaptAirports);
    const sameAirport = global?.closedPath ? Boolean(global.closedPath.selected) : null;
    const isOffered = sameAirport !== null || lists.some(({ length }) => length > 0);
    const [outboundOrigin, outboundDestination, inboundOrigin, inboundDestination] = lists;
    return isOffered
      ? new FlightFilterAirports(
          sameAirport,
          outboundOrigin,
          outboundDestination,
          inboundOrigin,
          inboundDestination,
        )
      : null;
  }
}

export class AviqorPlusPricesAvailabilityFilterAdapter {
  adapt({ global }: FiltersReply): boolean | null {
    return global?.plusPrices?.selected ?? null;
  }
}

const baggageTitleKeys: Readonly<Partial<Record<string, TranslationKey>>> = {
  cabin: 'mobile_app.flight.results.filters.baggage.carry_on',
  checked: 'mobile_app.flight.results.filters.baggage.checked',
};

export class AviqorBaggageAvailabilityFilterAdapter {
  adapt({ global }: FiltersReply): FlightFilterBaggage | undefined {
    const items = adaptItems(global?.baggage, (kind) => {
      const titleKey = baggageTitleKeys[kind];
      return titleKey && getLocalizedValueFor(titleKey);
    });
    return global?.baggage?.available?.length ? new FlightFilterBaggage(items) : undefined;
  }
}

export class AviqorBudgetAvailabilityFilterAdapter {
  adapt({ global }: FiltersReply): FlightFilterBudget | undefined {
    const { available, selected } = global?.price ?? {};
    return available?.from && available.to
      ? new FlightFilterBudget(
          available.from,
          available.to,
          selected?.from ?? undefined,
          selected?.to ?? undefined,
        )
      : undefined;
  }
}
