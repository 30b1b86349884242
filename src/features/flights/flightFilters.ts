import {
  FilterType,
  FlightFilterStopType,
  FlightSortingStrategy,
  type PriceAmount,
  type RangeItem,
  type SelectableItem,
  type TimeRangeItem,
} from './flightFilterVocabulary';

const hasSelection = (items: readonly SelectableItem[]) => items.some(({ selected }) => selected);
const isShortened = (range: RangeItem | null) => range !== null && range.value !== range.max;

function unselect(items: readonly SelectableItem[]): void {
  for (const item of items) {
    item.selected = false;
  }
}

function widen(range: RangeItem | null): void {
  if (range) {
    range.value = range.max;
  }
}

/** What the back end offers to filter by, and what of it is chosen. Clearing changes the group in place. */
interface FilterGroup {
  isEdited(): boolean;
  clear(): void;
}

export class FlightFilterStops implements FilterGroup {
  constructor(
    readonly outbound: SelectableItem<FlightFilterStopType>[],
    /** Empty for a one-way trip. */
    readonly inbound: SelectableItem<FlightFilterStopType>[],
    readonly connectionTime: RangeItem | null,
  ) {}

  isEdited(): boolean {
    return hasSelection([...this.outbound, ...this.inbound]) || isShortened(this.connectionTime);
  }

  clear(): void {
    unselect([...this.outbound, ...this.inbound]);
    widen(this.connectionTime);
  }

  /** Also true where no direct flight is offered and nothing is chosen. */
  areOnlyDirectFlightsSelected(): boolean {
    return [...this.outbound, ...this.inbound].every(
      ({ key, selected }) => Boolean(selected) === (key === FlightFilterStopType.direct),
    );
  }
}

class FlightFilterChoice implements FilterGroup {
  constructor(readonly available: SelectableItem[]) {}

  isEdited(): boolean {
    return hasSelection(this.available);
  }

  clear(): void {
    unselect(this.available);
  }
}

export class FlightFilterAirlines extends FlightFilterChoice {}

/** Bags that the price includes. */
export class FlightFilterBaggage extends FlightFilterChoice {}

export class FlightFilterTimes implements FilterGroup {
  constructor(
    readonly outboundTimeRange: TimeRangeItem | null,
    readonly inboundTimeRange: TimeRangeItem | null,
    readonly flightDuration: RangeItem | null,
  ) {}

  isEdited(): boolean {
    return (
      this.timeRanges().some(({ fromSelected, toSelected }) => fromSelected || toSelected) ||
      isShortened(this.flightDuration)
    );
  }

  clear(): void {
    for (const range of this.timeRanges()) {
      range.fromSelected = null;
      range.toSelected = null;
    }
    widen(this.flightDuration);
  }

  private timeRanges(): TimeRangeItem[] {
    return [this.outboundTimeRange, this.inboundTimeRange].filter((range) => range !== null);
  }
}

export class FlightFilterAirports implements FilterGroup {
  constructor(
    /** Leave from and return to the same airport; null where the back end offers no such choice. */
    public sameAirport: boolean | null,
    readonly outboundOrigin: SelectableItem[],
    readonly outboundDestination: SelectableItem[],
    readonly inboundOrigin: SelectableItem[],
    readonly inboundDestination: SelectableItem[],
  ) {}

  isEdited(): boolean {
    return this.sameAirport === true || hasSelection(this.airports());
  }

  clear(): void {
    unselect(this.airports());
    this.sameAirport = this.sameAirport === null ? null : false;
  }

  private airports(): SelectableItem[] {
    return [
      ...this.outboundOrigin,
      ...this.outboundDestination,
      ...this.inboundOrigin,
      ...this.inboundDestination,
    ];
  }
}

export class FlightFilterBudget implements FilterGroup {
  constructor(
    readonly minPrice: PriceAmount,
    readonly maxPrice: PriceAmount,
    public selectedMinPrice?: PriceAmount,
    public selectedMaxPrice?: PriceAmount,
  ) {}

  isEdited(): boolean {
    const differs = (selected: PriceAmount | undefined, offered: PriceAmount) =>
      selected !== undefined && selected.amountAsNumber !== offered.amountAsNumber;
    return differs(this.selectedMinPrice, this.minPrice) || differs(this.selectedMaxPrice, this.maxPrice);
  }

  clear(): void {
    this.selectedMinPrice = undefined;
    this.selectedMaxPrice = undefined;
  }
}

type FilterGroups = {
  stops: FlightFilterStops | null;
  airlines: FlightFilterAirlines | null;
  times: FlightFilterTimes | null;
  airports: FlightFilterAirports | null;
  baggage: FlightFilterBaggage;
  budget: FlightFilterBudget;
};

/**
 * The sort order and the filters of a flight search. Every reply of the back end replaces them; in between, screens
 * change the chosen items in place and hand on a copy. A group that is missing is not offered.
 */
export class FlightFilters {
  constructor(
    public sortingStrategy: FlightSortingStrategy,
    /** Ask for the prices of paying members. Null when the back end offers none; no screen changes it. */
    readonly showPlusPrices: boolean | null,
    readonly stops?: FilterGroups['stops'],
    readonly airlines?: FilterGroups['airlines'],
    readonly times?: FilterGroups['times'],
    readonly airports?: FilterGroups['airports'],
    readonly baggage?: FilterGroups['baggage'],
    readonly budget?: FilterGroups['budget'],
  ) {}

  /** A copy with another sort order or other groups. What isn't named is shared with this one. */
  with(changes: Partial<FilterGroups & Pick<FlightFilters, 'sortingStrategy'>>): FlightFilters {
    const { sortingStrategy, stops, airlines, times, airports, baggage, budget } = { ...this, ...changes };
    return new FlightFilters(
      sortingStrategy,
      this.showPlusPrices,
      stops,
      airlines,
      times,
      airports,
      baggage,
      budget,
    );
  }

  isEdited(): boolean {
    return (
      this.sortingStrategy !== FlightSortingStrategy.best ||
      this.groups().some((group) => group?.isEdited() ?? false)
    );
  }

  cleanAll(): void {
    this.sortingStrategy = FlightSortingStrategy.best;
    for (const group of this.groups()) {
      group?.clear();
    }
  }

  /** Clears the one group; the sort order stays. */
  clean(type: FilterType): void {
    if (type !== FilterType.sort) {
      this[type]?.clear();
    }
  }

  private groups(): (FilterGroup | null | undefined)[] {
    return [this.stops, this.airlines, this.times, this.airports, this.baggage, this.budget];
  }
}
