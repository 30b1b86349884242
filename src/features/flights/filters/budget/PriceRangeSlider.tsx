/*
 * Draws a price slider with a label for each bound. Prices are turned into whole units for the
 * track and back into amounts when a slide ends. During a slide the value is kept here and moves
 * the upper label; the parent hears of it at the end.
 */
import { View } from 'react-native';
import { languageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { aviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Slider } from '../../../../ui/components/sliders/Slider';
import { useOwnValue } from '../../../../ui/utilities/useOwnValue';
import type { PriceAmount } from '../../flightFilterVocabulary';
import { SliderLabels } from '../SliderLabels';
import { fromNumberToPrice, fromPriceToNumber } from './priceConversion';

const STEP = 10;

type Props = {
  min: PriceAmount;
  max: PriceAmount;
  /** The chosen bounds. */
  initialMin?: PriceAmount;
  /**
   * Left out when nothing is chosen; the slider then stands at the highest price.
   */
  initialMax?: PriceAmount;
  onSlidingComplete: (min: PriceAmount, max: PriceAmount) => void;
};

/**
 * The price lends its currency alone; the number shown is the one in units.
 */
const describePrice = (units: number, { currencyCode }: PriceAmount) =>
  aviqorPriceFormatter.formatPriceWithoutDecimals(
    languageAndCountryHelper.getLanguage(),
    currencyCode,
    units,
  );

/** Works in whole currency units. Only the highest price can be moved. */
export function PriceRangeSlider({ min, max, initialMin, initialMax, onSlidingComplete }: Props) {
  const [upper, setUpper] = useOwnValue(fromPriceToNumber(initialMax ?? max));
  const [lowest, highest] = [fromPriceToNumber(min), fromPriceToNumber(max)];

  const complete = (units: number) => {
    const chosen = fromNumberToPrice(units, max.decimalDigits, max.currencyCode);
    // Rounded down, the lowest price would leave out the very flight that has it.
    const isBelowAll = chosen.amountAsNumber < min.amountAsNumber;
    // The ends give back the exact prices instead of rounded ones. With 12340 to 52312 and two
    // decimal digits, 523 gives 52312 and not 52300, and 123 would be 12300, so it gives 12340.
    // The top is tested first and wins if both ends round to the same unit.
    onSlidingComplete(initialMin ?? min, units === highest ? max : isBelowAll ? min : chosen);
  };

  return (
    <View>
      <SliderLabels
        lower={describePrice(fromPriceToNumber(initialMin ?? min), min)}
        upper={describePrice(upper, max)}
        lowerTestID="PriceRangeMultiSliderMinTestID"
        upperTestID="PriceRangeMultiSliderMaxTestID"
      />
      <Slider
        aria-label={getLocalizedValueFor('mobile_app.flight.results.filters.budget.max')}
        min={lowest}
        max={highest}
        step={STEP}
        value={upper}
        describeValue={(units) => describePrice(units, max)}
        onChange={setUpper}
        onComplete={complete}
      />
    </View>
  );
}
