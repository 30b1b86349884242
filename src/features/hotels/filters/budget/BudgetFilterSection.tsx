import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { languageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { Currency } from '../../../../core/config/marketVocabulary';
import { aviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { listCardStyles } from '../../../../ui/components/lists/listCardStyles';
import { TitleAndContentSection } from '../../../../ui/components/lists/TitleAndContentSection';
import { RangeSlider } from '../../../../ui/components/sliders/RangeSlider';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { useOwnValue } from '../../../../ui/utilities/useOwnValue';
import type { AppliedFilters, PriceFilter } from '../../hotelFilters';
import { BudgetHistogram } from './BudgetHistogram';

export const PriceFiltersConstants = {
  /** A budget that reaches up to here has no upper limit. */
  MAX_BUDGET: 3000,
} as const;
const STEP = 50;

type Budget = NonNullable<AppliedFilters['budget']>;

type BudgetFilterSectionProps = {
  isLoading: boolean;
  /** Without them there is nothing to choose from. */
  budgetDisplayValues?: PriceFilter;
  budgetSelection?: Budget;
  /** A market may have none of its own. */
  currency?: string;
  /** Gets nothing for the whole range. */
  onChange: (budget?: Budget) => void;
};

export function BudgetFilterSection({ budgetDisplayValues, ...props }: BudgetFilterSectionProps) {
  return (
    budgetDisplayValues && (
      <TitleAndContentSection title={getLocalizedValueFor('mobile_app.hdp.filters.budget')}>
        <BudgetCard {...props} prices={budgetDisplayValues} />
      </TitleAndContentSection>
    )
  );
}

type CardProps = Omit<BudgetFilterSectionProps, 'budgetDisplayValues'> & { prices: PriceFilter };

function BudgetCard({ isLoading, prices, budgetSelection, currency = Currency.EUR, onChange }: CardProps) {
  const { from, to, diagram } = prices;
  const [locale] = useState(() => languageAndCountryHelper.getLocale());
  const given = useMemo<Budget>(() => budgetSelection ?? [from, to], [budgetSelection, from, to]);
  const [[lower, upper], setShown] = useOwnValue(given);

  const describePrice = (price: number) => aviqorPriceFormatter.formatPrice(locale, currency, price);
  const describeMaximum = (price: number) =>
    `${describePrice(price)}${price >= PriceFiltersConstants.MAX_BUDGET ? '+' : ''}`;
  const labels = {
    lower: getLocalizedValueFor('mobile_app.hdp.filters.budget.price.min'),
    upper: getLocalizedValueFor('mobile_app.hdp.filters.budget.price.max'),
  };
  return (
    <View style={[listCardStyles.card, styles.card, isLoading && styles.dimmed]}>
      <Text style={styles.caption}>{getLocalizedValueFor('mobile_app.hdp.filters.budget.price.total')}</Text>
      <View style={styles.slider}>
        {diagram.length > 0 && <BudgetHistogram counts={diagram} />}
        <View style={diagram.length > 0 && styles.alongHistogram}>
          <RangeSlider
            min={from}
            max={to}
            step={STEP}
            lower={lower}
            upper={upper}
            labels={labels}
            describeValue={describePrice}
            disabled={isLoading}
            testID="BudgetSlider"
            onChange={(range) => setShown([range.lower, range.upper])}
            onComplete={(range) =>
              onChange(range.lower === from && range.upper === to ? undefined : [range.lower, range.upper])
            }
          />
        </View>
      </View>
      <View style={styles.fields}>
        <TitleAndValueFormField title={labels.lower} value={describePrice(lower)} />
        <Text style={styles.value}>-</Text>
        <TitleAndValueFormField title={labels.upper} value={describeMaximum(upper)} />
      </View>
    </View>
  );
}

function TitleAndValueFormField({ title, value }: { title: string; value: string }) {
  return (
    <View style={styles.field}>
      <Text style={styles.fieldTitle}>{title}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const { left } = FontAlignment;
/** Half the slider's height: its line then runs along the foot of the columns. */
const OVERLAP = -12;

const styles = StyleSheet.create({
  card: { gap: LayoutDimensions.spacing4x, padding: LayoutDimensions.spacing4x },
  dimmed: { opacity: 0.5 },
  caption: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  slider: { paddingHorizontal: LayoutDimensions.spacing4x },
  alongHistogram: { marginTop: OVERLAP },
  fields: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  field: {
    flex: 1,
    paddingHorizontal: LayoutDimensions.spacing3x,
    paddingVertical: LayoutDimensions.spacing2x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  fieldTitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
  value: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
});
