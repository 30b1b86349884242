type HostroveAirport = {
  city_name?: string;
  iata?: string;
  lat?: number;
  lon?: number;
  name?: string;
  selected?: boolean;
  is_station?: boolean;
};

type HostroveTrip = {
  inbound?: unknown;
  outbound?: unknown;
  tripId?: unknown;
  transportId?: unknown;
  priceDiff?: number | null;
  overnight?: boolean;
  footprint?: { co2kg?: number | null; averageCo2Kg?: number | null } | null;
};

type HostroveTransport = {
  airports?: unknown;
  counters?: { flights_counter?: number; flights_counter_fr?: number } | null;
  usecase_enabled?: unknown;
  search_id_invalid?: unknown;
  flight_options?: number | null;
  overnight_available?: unknown;
  data?: unknown;
};

const adaptAirport = ({ city_name, iata, lat, lon, name, selected, is_station }: HostroveAirport) => ({
  cityName: city_name,
  iata,
  lat,
  lon,
  name,
  selected,
  isStation: is_station,
});

const adaptTrip = ({
  inbound,
  outbound,
  tripId,
  transportId,
  priceDiff,
  overnight,
  footprint,
}: HostroveTrip) => ({
  inbound,
  outbound,
  tripId,
  transportId,
  priceDiff: priceDiff || null,
  overnight,
  footprint: { co2kg: footprint?.co2kg || null, averageCo2Kg: footprint?.averageCo2Kg || null },
});

/** The flights that are offered with a package. */
export const adaptTransport = (reply?: HostroveTransport | null) =>
  reply
    ? {
        airports: Array.isArray(reply.airports) ? reply.airports.map(adaptAirport) : null,
        counters: {
          flightsCounter: reply.counters?.flights_counter || 0,
          flightsCounterFr: reply.counters?.flights_counter_fr || 0,
        },
        usecaseEnabled: Boolean(reply.usecase_enabled),
        searchIdInvalid: Boolean(reply.search_id_invalid),
        flightOptions: reply.flight_options || 0,
        overnightAvailable: Boolean(reply.overnight_available),
        data: Array.isArray(reply.data) ? reply.data.map(adaptTrip) : [],
      }
    : undefined;

type HostroveAccommodationData = { acc_nights?: number; checkin?: string; checkout?: string };

export const adaptAccData = (data?: HostroveAccommodationData | null) =>
  data ? { accNights: data.acc_nights, checkin: data.checkin, checkout: data.checkout } : null;
