import { View } from 'react-native';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { Announcement } from '../../../../ui/components/Announcement';
import { InfoBox } from '../../../../ui/components/alerts/InfoBox';

type Props = { flightPriceDifference: string; hasIncreased: boolean };

/** The flight costs more or less than it did in the results. */
export function FaresPriceUpdateBanner({ flightPriceDifference, hasIncreased }: Props) {
  const text = getLocalizedWithPlaceHoldersValueFor(
    hasIncreased ? 'app.flight.checkout.fares.price.increase' : 'app.flight.checkout.fares.price.decrease',
    [flightPriceDifference],
  );
  return (
    <View role="alert" aria-live="assertive">
      <InfoBox warning={hasIncreased} informative text={text} />
      <Announcement text={text} />
    </View>
  );
}
