/*
 * Builds the analytics parameters that flight, hotel and package search events have in common. The
 * main function reads the places, class and sub-source from the mask, then merges in the date
 * fields, the traveller fields and, for a single hotel, its id. Which date fields appear depends
 * on the kind of date selection. Services come in through the tools argument, so nothing here
 * looks them up.
 */
import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { getFlightClassFromAviqorKey } from '../model/flightClassKeys';
import type { getBpTypeFromProductType } from '../model/getBpTypeFromProductType';
import type { getEventActionBySubSource } from '../model/getEventActionBySubSource';
import { SearchDateHelper } from '../model/searchDateHelper';
import type { SearchLocation, SearchMask } from '../model/searchRecords';
import {
  DatesSelectionType,
  MonthsIndexTypes,
  SearchLocationType,
  type SearchProductType,
} from '../model/searchVocabulary';
import { travellerHelper } from '../model/travellerHelper';
import type { buildFlexibleDatesParametersForWydex } from '../results/buildFlexibleDatesParametersForWydex';
import { TravellersTrackingHelper } from './travellersTrackingHelper';

/**
 * The members typed with typeof follow the real functions' signatures, while the type-only imports
 * add no run-time dependency on those modules.
 */
export type SearchTrackingTools = {
  businessProfileRetriever: Pick<LanguageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>;
  dateGenerator: UnixDateGenerator;
  dateFormatter: UnixDateFormatter;
  buildMonths: typeof buildFlexibleDatesParametersForWydex;
  getEventAction: typeof getEventActionBySubSource;
  getBpType: typeof getBpTypeFromProductType;
};

/** What analytics learns of every search. */
export function buildTrackingSharedParameters(
  tools: SearchTrackingTools,
  productType: SearchProductType,
  searchMask: SearchMask,
) {
  const { origin, destination, travellers, flightClass, vtSubSource } = searchMask;
  // Traveller counts are needed for every event, so a mask without travellers stops here and no
  // parameters are returned. An empty list passes this check.
  if (!travellers) {
    throw new Error('A search without travellers');
  }
  // Later spreads win over earlier keys of the same name, so a new field in a helper must not
  // reuse a name from above. Spreading false adds nothing, which keeps provider_hotel_id out of
  // events for other destinations. An unknown sub-source gives an empty event_action rather than
  // undefined.
  return {
    businessProfile: tools.businessProfileRetriever.getBusinessProfile(tools.getBpType(productType)),
    class: getFlightClassFromAviqorKey(flightClass).key,
    searchDestinationCode: destination?.code,
    searchDestinationName: destination?.displayTitle,
    searchDestinationType: getSearchDestinationTypeForTrackingFrom(destination),
    searchOriginCode: origin?.code,
    searchOriginName: origin?.displayTitle,
    travellers: travellerHelper.getTotalNumber(travellers),
    search_sub_source: vtSubSource,
    event_action: tools.getEventAction(vtSubSource) ?? '',
    ...getDatesParameters(tools, searchMask),
    ...TravellersTrackingHelper.getTravellersParams(productType, travellers),
    ...(destination?.type === SearchLocationType.Hotel && { provider_hotel_id: destination.hotelId }),
  };
}

/** Analytics counts a single hotel as its city. */
function getSearchDestinationTypeForTrackingFrom(destination?: SearchLocation): string | undefined {
  switch (destination?.type) {
    // A special destination is reported by its name, not its type: one named 'beach' is sent as
    // 'beach'.
    case SearchLocationType.SpecialDestination:
      return destination.name;
    case SearchLocationType.Hotel:
      return SearchLocationType.HotelCity;
    // Also covers a search without a destination, which gives undefined.
    default:
      return destination?.type;
  }
}

function getDatesParameters(
  { dateGenerator, dateFormatter, buildMonths }: SearchTrackingTools,
  { datesSelectionType, flexibleDates, departureDate, returnDate }: SearchMask,
) {
  // Flexible searches report a stay and a period instead of dates, even if the mask still holds a
  // departure date. Only the first month index is compared with Anytime: in the tests [0] gives
  // 'any time', and [1, 2] in June 2025 gives '2025-06,2025-07'.
  if (datesSelectionType === DatesSelectionType.FlexibleDates) {
    return {
      length_of_stay: flexibleDates?.lengthOfStay,
      period:
        flexibleDates?.monthsIndexSelection[0] === MonthsIndexTypes.Anytime
          ? 'any time'
          : buildMonths(flexibleDates, dateGenerator, dateFormatter),
    };
  }
  // A one-way search keeps the returnDate key with an empty string. The plain returnDate test
  // comes first because it narrows the type for the formatter, which isRoundTrip can't do.
  return {
    departureDate: dateFormatter.formatToYearMonthDay(departureDate),
    returnDate:
      returnDate && SearchDateHelper.isRoundTrip({ returnDate })
        ? dateFormatter.formatToYearMonthDay(returnDate)
        : '',
  };
}
