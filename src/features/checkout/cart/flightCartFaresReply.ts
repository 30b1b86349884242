import { isRecord } from '../../../core/isRecord';
import { readText } from '../../../core/readText';
import { isCurrency } from '../../../core/services/price/isCurrency';

/** As the cart writes prices: minor units and the number of decimals. */
export type CartAmount = { value: number; currency: string; scale: number };

export function readAmount(amount: unknown): CartAmount {
  if (
    isRecord(amount) &&
    typeof amount.value === 'number' &&
    Number.isFinite(amount.value) &&
    typeof amount.scale === 'number' &&
    isCurrency(amount.currency)
  ) {
    return { value: amount.value, currency: amount.currency, scale: amount.scale };
  }
  throw new Error('A price that can’t be read');
}

export type CartFareItem = {
  type: string;
  /** Set when the reply describes the item at all, with or without a text for travellers. */
  description?: { traveller?: string };
  /** Amounts by name, as they came. */
  metaData?: Readonly<Record<string, unknown>>;
  legalDisclaimer?: string;
};

export type CartFare = {
  id: string | null;
  code?: string;
  name: string;
  cost: { product: CartAmount; totalCostNoPayFees: CartAmount; totalCostNoPayFeesPerTraveller: CartAmount };
  items?: readonly CartFareItem[];
  termsAndConditionsUrl: string | null;
};

function readItem(item: unknown): CartFareItem[] {
  if (!isRecord(item) || typeof item.type !== 'string') {
    return [];
  }
  return [
    {
      type: item.type,
      description: isRecord(item.description)
        ? { traveller: readText(item.description.traveller) }
        : undefined,
      metaData: isRecord(item.metaData) ? item.metaData : undefined,
      legalDisclaimer: readText(item.legalDisclaimer) || undefined,
    },
  ];
}

/** What a traveller pays in the end: nothing is sold for nothing. */
export function requirePrice(amount: CartAmount): CartAmount {
  if (amount.value <= 0) {
    throw new Error('An offer without a price');
  }
  return amount;
}

/** Fails on a fare without a name, with a price that can't be read, or that costs something and can't be ordered. */
export function readFare(fare: unknown): CartFare {
  if (!isRecord(fare) || typeof fare.name !== 'string' || !isRecord(fare.cost)) {
    throw new Error('A fare that can’t be read');
  }
  const { totalCostNoPayFees, totalCostNoPayFeesPerTraveller } = fare.cost;
  const id = readText(fare.id) || null;
  const product = readAmount(fare.cost.product);
  if (id === null && product.value > 0) {
    throw new Error('A fare without an id');
  }
  return {
    id,
    code: readText(fare.code),
    name: fare.name,
    cost: {
      product,
      totalCostNoPayFees: requirePrice(readAmount(totalCostNoPayFees)),
      totalCostNoPayFeesPerTraveller: requirePrice(readAmount(totalCostNoPayFeesPerTraveller)),
    },
    items: Array.isArray(fare.items) ? fare.items.flatMap(readItem) : undefined,
    termsAndConditionsUrl: readText(fare.termsAndConditionsUrl) || null,
  };
}
