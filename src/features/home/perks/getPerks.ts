import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { Languages } from '../../../localization/languages';
import {
  type LocalizedTranslationRepository,
  localizedTranslationRepository,
} from '../../../localization/localizedTranslationRepository';
import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { getTravelDirectives } from './getTravelDirectives';

export type PerkRecord = {
  titleKey: TranslationKey;
  /** With a link, it takes the place of "{0}". */
  descriptionKey: TranslationKey;
  imageSource: IconName;
  linkTextKey?: TranslationKey;
  link?: string;
};

/** What speaks for booking flight and hotel together. */
export function getPerks(
  translations: Pick<
    LocalizedTranslationRepository,
    'getCurrentDisplayedLanguageKey'
  > = localizedTranslationRepository,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
): PerkRecord[] {
  const isBritish = translations.getCurrentDisplayedLanguageKey() === Languages.enGB;
  return [
    {
      titleKey: 'mobile_app.home.dp_upsell.flexible.title',
      descriptionKey: 'mobile_app.home.dp_upsell.flexible.description',
      imageSource: 'flexible',
    },
    {
      titleKey: 'mobile_app.home.dp_upsell.payment_plans.title',
      descriptionKey: 'mobile_app.home.dp_upsell.payment_plans.description',
      imageSource: 'payment',
    },
    {
      titleKey: 'mobile_app.home.dp_upsell.special_prices.title',
      descriptionKey: 'mobile_app.home.dp_upsell.special_prices.description',
      imageSource: 'piggybank',
    },
    {
      titleKey: 'mobile_app.home.dp_upsell.atol.title',
      descriptionKey: 'mobile_app.home.dp_upsell.atol.description',
      imageSource: 'atol',
      linkTextKey: isBritish
        ? 'mobile_app.home.dp_upsell.atol.link_uk'
        : 'mobile_app.home.dp_upsell.atol.link',
      link: languageExtractor.getTypedConfigBasedOnDeviceLanguage(getTravelDirectives()),
    },
  ];
}

const PERKS_PER_PAGE = 2;

/** Two perks a page; the last page may have one. */
export const getPaginatedPerks = (perks: readonly PerkRecord[] = getPerks()): PerkRecord[][] =>
  Array.from({ length: Math.ceil(perks.length / PERKS_PER_PAGE) }, (_, page) =>
    perks.slice(page * PERKS_PER_PAGE, (page + 1) * PERKS_PER_PAGE),
  );
