import type { FlightFilters } from '../flightFilters';
import { FlightSortingStrategy } from '../flightFilterVocabulary';
import type { SearchOptions } from '../flightRecords';
import {
  type AvailabilityRequestGlobalFilters,
  type AvailabilityRequestParameters,
  type AvailabilityRequestWayFilters,
  AvailabilityRequestWayFiltersType,
} from './availabilityRequest';
import type {
  AviqorAvailabilityRequestBaggageBuilder,
  AviqorAvailabilityRequestBudgetBuilder,
  AviqorAvailabilityRequestClosedPathBuilder,
  AviqorAvailabilityRequestDepartureTimesBuilder,
  AviqorAvailabilityRequestPlusPricesBuilder,
  AviqorAvailabilityRequestProvidersBuilder,
  AviqorAvailabilityRequestSelectedCodesBuilder,
  AviqorAvailabilityRequestServicesBuilder,
  AviqorAvailabilityRequestStopDurationBuilder,
  AviqorAvailabilityRequestWayDurationBuilder,
} from './filterRequestBuilders';

const PAGE_SIZE = 15;

export class AviqorAvailabilityRequestGlobalFiltersBuilder {
  constructor(
    private readonly providersBuilder: AviqorAvailabilityRequestProvidersBuilder,
    private readonly stopDurationBuilder: AviqorAvailabilityRequestStopDurationBuilder,
    private readonly wayDurationBuilder: AviqorAvailabilityRequestWayDurationBuilder,
    private readonly servicesBuilder: AviqorAvailabilityRequestServicesBuilder,
    private readonly closedPathBuilder: AviqorAvailabilityRequestClosedPathBuilder,
    private readonly plusPricesBuilder: AviqorAvailabilityRequestPlusPricesBuilder,
    private readonly baggageBuilder: AviqorAvailabilityRequestBaggageBuilder,
    private readonly budgetBuilder: AviqorAvailabilityRequestBudgetBuilder,
  ) {}

  build(filters?: FlightFilters): AvailabilityRequestGlobalFilters {
    return {
      providers: this.providersBuilder.build(filters?.airlines),
      stopDuration: this.stopDurationBuilder.build(filters?.stops),
      wayDuration: this.wayDurationBuilder.build(filters?.times),
      services: this.servicesBuilder.build(),
      closedPath: this.closedPathBuilder.build(filters?.airports),
      plusPrices: this.plusPricesBuilder.build(filters?.showPlusPrices),
      baggage: this.baggageBuilder.build(filters?.baggage),
      price: this.budgetBuilder.build(filters?.budget),
    };
  }
}

export class AviqorAvailabilityRequestWayFiltersBuilder {
  constructor(
    private readonly selectedCodesBuilder: AviqorAvailabilityRequestSelectedCodesBuilder,
    private readonly departureTimesBuilder: AviqorAvailabilityRequestDepartureTimesBuilder,
  ) {}

  build(
    { stops, times, airports }: Partial<FlightFilters> = {},
    type: AvailabilityRequestWayFiltersType,
  ): AvailabilityRequestWayFilters {
    const isOutbound = type === AvailabilityRequestWayFiltersType.outbound;
    return {
      stops: this.selectedCodesBuilder.build(isOutbound ? stops?.outbound : stops?.inbound),
      departureTimeRanges: this.departureTimesBuilder.build(
        isOutbound ? times?.outboundTimeRange : times?.inboundTimeRange,
      ),
      departureLocations: this.selectedCodesBuilder.build(
        isOutbound ? airports?.outboundOrigin : airports?.inboundOrigin,
      ),
      arrivalLocations: this.selectedCodesBuilder.build(
        isOutbound ? airports?.outboundDestination : airports?.inboundDestination,
      ),
    };
  }
}

export class AviqorAvailabilityRequestParametersBuilder {
  constructor(
    private readonly globalFiltersBuilder: AviqorAvailabilityRequestGlobalFiltersBuilder,
    private readonly wayFiltersBuilder: AviqorAvailabilityRequestWayFiltersBuilder,
  ) {}

  build({ currentPage, filters }: Partial<SearchOptions> = {}): AvailabilityRequestParameters {
    return {
      page: currentPage ?? 1,
      pageSize: PAGE_SIZE,
      sortby: filters?.sortingStrategy ?? FlightSortingStrategy.best,
      filters: {
        global: this.globalFiltersBuilder.build(filters),
        ways: [
          this.wayFiltersBuilder.build(filters, AvailabilityRequestWayFiltersType.outbound),
          this.wayFiltersBuilder.build(filters, AvailabilityRequestWayFiltersType.inbound),
        ],
      },
    };
  }
}
