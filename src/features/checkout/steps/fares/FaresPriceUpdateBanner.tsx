import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { InfoBox } from '../../../../ui/components/alerts/InfoBox';

type Props = { flightPriceDifference: string; hasIncreased: boolean };

/** The flight costs more or less than it did in the results. */
export function FaresPriceUpdateBanner({ flightPriceDifference, hasIncreased }: Props) {
  return (
    <InfoBox
      warning={hasIncreased}
      informative
      text={getLocalizedWithPlaceHoldersValueFor(
        hasIncreased
          ? 'app.flight.checkout.fares.price.increase'
          : 'app.flight.checkout.fares.price.decrease',
        [flightPriceDifference],
      )}
    />
  );
}
