import { useState } from 'react';
import { AviqorPriceFormatter } from '../../core/services/price/aviqorPriceFormatter';
import { TitledValues } from './TitledValues';

const FRACTION_DIGITS = 2;

const examples = [
  { title: '100 EUR in Italy', locale: 'it_IT', currency: 'EUR', amount: 100 },
  { title: '100 EUR in UK', locale: 'en_GB', currency: 'EUR', amount: 100 },
  { title: '9999.99 GBP in Italy', locale: 'it_IT', currency: 'GBP', amount: 9999.99 },
  { title: '9999.99 GBP in UK', locale: 'en_GB', currency: 'GBP', amount: 9999.99 },
  { title: '100.00 AUD in UK', locale: 'en_GB', currency: 'AUD', amount: 100 },
];

export default function DevPriceFormatterScreen() {
  const [formatter] = useState(() => new AviqorPriceFormatter());
  return (
    <TitledValues
      rows={examples.map(({ title, locale, currency, amount }) => [
        title,
        formatter.formatPrice(locale, currency, amount, FRACTION_DIGITS),
      ])}
    />
  );
}
