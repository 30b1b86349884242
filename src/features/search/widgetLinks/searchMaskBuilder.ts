import { defaultSearchParametersRetriever } from '../model/defaultSearchParametersRetriever';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../model/searchVocabulary';

type Locations = Pick<SearchMask, 'origin' | 'destination'>;
type Dates = Pick<SearchMask, 'departureDate' | 'returnDate' | 'flexibleDates'>;

/** Puts a search together. What is left out takes the product's defaults. */
export class SearchMaskBuilder {
  private locations: Locations = {};
  private dates: Dates = {};
  private type: SearchProductType = SearchProductType.flight;
  private travellers?: SearchMask['travellers'];
  private flightClass?: SearchMask['flightClass'];
  private vtSubSource?: string;

  constructor(private readonly defaults = defaultSearchParametersRetriever) {}

  withLocations(locations: Locations): this {
    this.locations = locations;
    return this;
  }

  withDates(dates: Dates): this {
    this.dates = dates;
    return this;
  }

  withTravellers(travellers: SearchMask['travellers']): this {
    this.travellers = travellers;
    return this;
  }

  withFlightClass(flightClass: SearchMask['flightClass']): this {
    this.flightClass = flightClass;
    return this;
  }

  withSearchProductType(type: SearchProductType): this {
    this.type = type;
    return this;
  }

  withVtSubSource(vtSubSource: string): this {
    this.vtSubSource = vtSubSource;
    return this;
  }

  build(): SearchMask {
    return {
      ...this.locations,
      ...this.dates,
      datesSelectionType:
        'flexibleDates' in this.dates ? DatesSelectionType.FlexibleDates : DatesSelectionType.Calendar,
      travellers: this.travellers ?? this.defaults.getDefaultTravellers(this.type),
      flightClass: this.flightClass,
      vtSubSource: this.vtSubSource || this.defaults.getDefaultVtSubSource(this.type),
    };
  }
}
