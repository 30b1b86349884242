import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { InfoBox } from '../../../../ui/components/alerts/InfoBox';
import { LiveRegion } from '../../../../ui/components/LiveRegion';

type Props = { flightPriceDifference: string; hasIncreased: boolean };

/** The flight costs more or less than it did in the results. */
export function FaresPriceUpdateBanner({ flightPriceDifference, hasIncreased }: Props) {
  const text = getLocalizedWithPlaceHoldersValueFor(
    hasIncreased ? 'app.flight.checkout.fares.price.increase' : 'app.flight.checkout.fares.price.decrease',
    [flightPriceDifference],
  );
  return (
    <LiveRegion role="alert" aria-live="assertive" text={text}>
      <InfoBox warning={hasIncreased} informative text={text} />
    </LiveRegion>
  );
}
