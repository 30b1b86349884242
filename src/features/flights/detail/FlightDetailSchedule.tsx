import { Fragment } from 'react';
import { View } from 'react-native';
import type { FlightOfferLeg } from '../flightRecords';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';
import { FlightScheduleConnectionBox } from './FlightScheduleConnectionBox';
import { FlightScheduleInfoBox } from './FlightScheduleInfoBox';
import { FlightScheduleRow } from './FlightScheduleRow';

type FlightDetailScheduleProps = { leg: FlightOfferLeg; testID?: string };

/** Every flight of a leg, with the waits between them. */
export function FlightDetailSchedule({
  leg: { segments, baggage, dayDifferenceToDisplay },
  testID = '',
}: FlightDetailScheduleProps) {
  return (
    <View>
      {segments.map((segment, index) => {
        const isLast = index === segments.length - 1;
        const connection = LegDisplayFormatter.getFormattedConnection(
          segment.arrivalTime,
          segments[index + 1]?.departureTime,
        );
        return (
          <Fragment key={segment.departureTime}>
            <FlightScheduleRow
              time={segment.departureTime}
              iataCode={segment.departureIataCode}
              airportName={segment.departureAirportName}
              testID={`${testID}Departure#${index}`}
            />
            <FlightScheduleInfoBox
              airlineCode={segment.airlineCode}
              airlineName={segment.airlineName}
              flightNumber={segment.flightNumber}
              flightClass={segment.flightClass}
              duration={segment.duration}
              hasSeatsDisclaimer={segment.hasSeatsDisclaimer}
              baggage={baggage}
              testID={`${testID}Info#${index}`}
            />
            <FlightScheduleRow
              time={segment.arrivalTime}
              iataCode={segment.arrivalIataCode}
              airportName={segment.arrivalAirportName}
              shouldShowDayDifference={isLast && Boolean(dayDifferenceToDisplay)}
              dayDifferenceToDisplay={dayDifferenceToDisplay}
              testID={`${testID}Arrival#${index}`}
            />
            {connection ? (
              <FlightScheduleConnectionBox duration={connection} testID={`${testID}Connection#${index}`} />
            ) : null}
          </Fragment>
        );
      })}
    </View>
  );
}
