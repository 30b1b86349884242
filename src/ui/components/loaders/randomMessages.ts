import type { TranslationKey } from '../../../localization/translationKey';

/** The products that have messages for a long wait. */
export enum RandomMessageType {
  Flights = 0,
  HDP = 1,
  FlashSales = 2,
}

const messageKeys: Record<RandomMessageType, readonly TranslationKey[]> = {
  [RandomMessageType.Flights]: [
    'mobile_app.flight.loading.message.1',
    'mobile_app.flight.loading.message.2',
    'mobile_app.flight.loading.message.3',
    'mobile_app.flight.loading.message.4',
    'mobile_app.flight.loading.message.5',
  ],
  [RandomMessageType.HDP]: [
    'mobile_app.hdp.loading.message.1',
    'mobile_app.hdp.loading.message.2',
    'mobile_app.hdp.loading.message.3',
    'mobile_app.hdp.loading.message.4',
    'mobile_app.hdp.loading.message.5',
  ],
  [RandomMessageType.FlashSales]: [
    'mobile_app.flash_sales.loading.message.1',
    'mobile_app.flash_sales.loading.message.2',
    'mobile_app.flash_sales.loading.message.3',
    'mobile_app.flash_sales.loading.message.4',
    'mobile_app.flash_sales.loading.message.5',
  ],
};

export function getRandomMessageKeyToDisplay(type: RandomMessageType): TranslationKey {
  const keys = messageKeys[type];
  return keys[Math.floor(Math.random() * keys.length)];
}
