import { AviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { flightHelper } from '../offer/flightHelper';
import { AviqorAvailabilityFiltersAdapter } from './aviqorAvailabilityFiltersAdapter';
import { AviqorAvailabilityResponseAdapter } from './aviqorAvailabilityResponseAdapter';
import {
  AviqorAirlinesAvailabilityFilterAdapter,
  AviqorAirportsAvailabilityFilterAdapter,
  AviqorBaggageAvailabilityFilterAdapter,
  AviqorBudgetAvailabilityFilterAdapter,
  AviqorPlusPricesAvailabilityFilterAdapter,
  AviqorStopsAvailabilityFilterAdapter,
  AviqorTimesAvailabilityFilterAdapter,
} from './filterGroupAdapters';

export function createAvailabilityResponseAdapter(): AviqorAvailabilityResponseAdapter {
  return new AviqorAvailabilityResponseAdapter(
    new AviqorPriceFormatter(),
    new LocalizedTranslationRepository(),
    new AviqorAvailabilityFiltersAdapter(
      new AviqorStopsAvailabilityFilterAdapter(new LocalizedTranslationRepository()),
      new AviqorAirlinesAvailabilityFilterAdapter(),
      new AviqorTimesAvailabilityFilterAdapter(),
      new AviqorAirportsAvailabilityFilterAdapter(),
      new AviqorPlusPricesAvailabilityFilterAdapter(),
      new AviqorBaggageAvailabilityFilterAdapter(),
      new AviqorBudgetAvailabilityFilterAdapter(),
    ),
    flightHelper,
  );
}
