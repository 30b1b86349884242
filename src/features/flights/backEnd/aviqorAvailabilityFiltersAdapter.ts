import { FlightFilters } from '../flightFilters';
import type { DataRegistryReply, SearchOptionsReply } from './availabilityReply';
import type {
  AviqorAirlinesAvailabilityFilterAdapter,
  AviqorAirportsAvailabilityFilterAdapter,
  AviqorBaggageAvailabilityFilterAdapter,
  AviqorBudgetAvailabilityFilterAdapter,
  AviqorPlusPricesAvailabilityFilterAdapter,
  AviqorStopsAvailabilityFilterAdapter,
  AviqorTimesAvailabilityFilterAdapter,
} from './filterGroupAdapters';

export class AviqorAvailabilityFiltersAdapter {
  constructor(
    private readonly stopsAdapter: AviqorStopsAvailabilityFilterAdapter,
    private readonly airlinesAdapter: AviqorAirlinesAvailabilityFilterAdapter,
    private readonly timesAdapter: AviqorTimesAvailabilityFilterAdapter,
    private readonly airportsAdapter: AviqorAirportsAvailabilityFilterAdapter,
    private readonly plusPricesAdapter: AviqorPlusPricesAvailabilityFilterAdapter,
    private readonly baggageAdapter: AviqorBaggageAvailabilityFilterAdapter,
    private readonly budgetAdapter: AviqorBudgetAvailabilityFilterAdapter,
  ) {}

  adapt({ sortby, filters = {} }: SearchOptionsReply, dataRegistry: DataRegistryReply): FlightFilters {
    return new FlightFilters(
      sortby,
      this.plusPricesAdapter.adapt(filters),
      this.stopsAdapter.adapt(filters),
      this.airlinesAdapter.adapt(filters, dataRegistry),
      this.timesAdapter.adapt(filters),
      this.airportsAdapter.adapt(filters, dataRegistry),
      this.baggageAdapter.adapt(filters),
      this.budgetAdapter.adapt(filters),
    );
  }
}
