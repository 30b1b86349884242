import type {
  FlightFilterAirlines,
  FlightFilterAirports,
  FlightFilterBaggage,
  FlightFilterBudget,
  FlightFilterStops,
  FlightFilterTimes,
} from '../flightFilters';
import type { RangeItem, SelectableItem, TimeRangeItem } from '../flightFilterVocabulary';
import type {
  AvailabilityRequestBooleanFilter,
  AvailabilityRequestBudgetFilter,
  AvailabilityRequestDepartureTimesFilter,
  AvailabilityRequestProvidersFilter,
  AvailabilityRequestSelectedCodesFilter,
  AvailabilityRequestServicesFilter,
  AvailabilityRequestStopDurationFilter,
  AvailabilityRequestWayDurationFilter,
} from './availabilityRequest';

// Each builder writes the choice of one filter. A group that isn't offered has no choice.

type Offered<T> = T | null | undefined;

const selectedKeys = (items: readonly SelectableItem[] = []) =>
  items.filter(({ selected }) => selected).map(({ key }) => key);

/** The full range is no choice: it must not keep out what a later reply adds beyond it. */
const chosenMaximum = (range: Offered<RangeItem>) =>
  range && range.value !== range.max ? { selected: { to: range.value } } : {};

export class AviqorAvailabilityRequestProvidersBuilder {
  build(airlines: Offered<FlightFilterAirlines>): AvailabilityRequestProvidersFilter {
    return { selected: selectedKeys(airlines?.available) };
  }
}

export class AviqorAvailabilityRequestStopDurationBuilder {
  build(stops: Offered<FlightFilterStops>): AvailabilityRequestStopDurationFilter {
    return chosenMaximum(stops?.connectionTime);
  }
}

export class AviqorAvailabilityRequestWayDurationBuilder {
  build(times: Offered<FlightFilterTimes>): AvailabilityRequestWayDurationFilter {
    return chosenMaximum(times?.flightDuration);
  }
}

/** The app doesn't filter by services. */
export class AviqorAvailabilityRequestServicesBuilder {
  build(): AvailabilityRequestServicesFilter {
    return { selected: [] };
  }
}

export class AviqorAvailabilityRequestClosedPathBuilder {
  build(airports: Offered<FlightFilterAirports>): AvailabilityRequestBooleanFilter {
    return { selected: airports?.sameAirport ?? false };
  }
}

export class AviqorAvailabilityRequestPlusPricesBuilder {
  build(showPlusPrices: Offered<boolean>): AvailabilityRequestBooleanFilter {
    return { selected: showPlusPrices ?? false };
  }
}

export class AviqorAvailabilityRequestSelectedCodesBuilder {
  build(items: Offered<readonly SelectableItem[]>): AvailabilityRequestSelectedCodesFilter {
    return { selected: selectedKeys(items ?? []) };
  }
}

export class AviqorAvailabilityRequestBaggageBuilder {
  constructor(private readonly selectedCodesBuilder: AviqorAvailabilityRequestSelectedCodesBuilder) {}

  build(baggage: Offered<FlightFilterBaggage>): AvailabilityRequestSelectedCodesFilter {
    return this.selectedCodesBuilder.build(baggage?.available);
  }
}

export class AviqorAvailabilityRequestBudgetBuilder {
  build(budget: Offered<FlightFilterBudget>): AvailabilityRequestBudgetFilter {
    const { selectedMinPrice: from, selectedMaxPrice: to } = budget ?? {};
    return from || to ? { selected: { from, to } } : {};
  }
}

/** A window that is open on one side goes as far as the offer. */
export class AviqorAvailabilityRequestDepartureTimesBuilder {
  build(range: Offered<TimeRangeItem>): AvailabilityRequestDepartureTimesFilter {
    return {
      selected:
        range?.fromSelected || range?.toSelected
          ? [{ from: range.fromSelected ?? range.from, to: range.toSelected ?? range.to }]
          : [],
    };
  }
}
