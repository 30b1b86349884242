/*
 * French texts for the cookie consent screens, from the first prompt to the settings page with its
 * title and description for each purpose. The keys come from the English table through a type
 * import, which vanishes at run time, whereas brandWebsite is loaded because its value goes into
 * the onboarding text. That text is therefore fixed once, when the module loads.
 */
import { brandWebsite } from '../../brandWebsite';
import type { ENConsent } from '../../en/legacy/consent';

/**
 * A key missing here, or one unknown to the English table, fails to compile; the wording and
 * placeholders are not checked. The onboarding description uses backticks to insert brandWebsite,
 * which also lets the plain apostrophe in "d'informations" stand unescaped. In the single-quoted
 * texts a plain apostrophe would end the string, so they use the curly ’ instead; keep to it when
 * editing. The %@ inside the link's round brackets is still to be filled with the policy's target,
 * and \n starts a new paragraph.
 */
export const FRConsent: Record<keyof typeof ENConsent, string> = {
  'flights_app.consent.general.accept_all': 'Accepter tout',
  'flights_app.consent.general.deny_all': 'Refuser tout',
  'flights_app.consent.general.select_all': 'Tout sélectionner',
  'flights_app.consent.general.required': 'Requis',
  'flights_app.consent.onboarding.title': 'Vous choisissez ce que vous partagez',
  'flights_app.consent.onboarding.description': `Nous recueillons des informations sur le moment et la façon dont vous utilisez ${brandWebsite} pour vous proposer une expérience plus personnalisée.\nNous partageons ces informations avec des tiers européens et non européens afin de mémoriser vos données, de vous montrer des publicités pertinentes et d’améliorer nos services.\nPour plus d'informations, consultez notre [politique en matière de cookies](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Gérer les paramètres',
  'flights_app.consent.onboarding.necessary_only': 'Continuer avec seulement les paramètres nécessaires',
  'flights_app.consent.management.title': 'Paramètres de confidentialité',
  'flights_app.consent.management.disclaimer.description': 'Les options de cette section vous permettent de personnaliser vos préférences de consentement pour chaque technologie de suivi utilisée aux fins décrites ci-dessous. Si vous refusez votre consentement pour une finalité, les fonctionnalités associées peuvent être indisponibles.',
  'flights_app.consent.management.technical_title': 'Consentement technique',
  'flights_app.consent.management.technical_description': 'Ces cookies sont strictement nécessaires au fonctionnement du site, à la navigation et à la fourniture de nos services selon vos paramètres. Sans eux, vous ne pouvez pas utiliser nos outils de recherche et de comparaison, conserver votre devise préférée, vous connecter, accéder à votre compte personnel ni réserver.\nIls nous servent également à mesurer les statistiques de fréquentation et les performances de différentes versions d’un même site ("tests A/B"), afin de détecter les problèmes de navigation, d’organiser les contenus et d’assurer la sécurité du site.',
  'flights_app.consent.management.non_eu_title': 'Transfert de données vers des pays tiers',
  'flights_app.consent.management.non_eu_description': 'Certains de nos partenaires sont établis hors de l’Union européenne, dans des pays dont les lois ne protègent pas forcément vos données personnelles au même niveau.\nAvec votre consentement, les cookies peuvent transférer vos données à ces partenaires pour les finalités que vous avez acceptées dans cette section.',
  'flights_app.consent.management.measurement_title': 'Mesure',
  'flights_app.consent.management.measurement_description': 'Ces cookies nous aident à comprendre comment vous nous avez trouvés et comment vous utilisez notre site, par exemple les pages que vous consultez et les recherches que vous effectuez.\nNous utilisons ces informations pour mesurer l’efficacité de nos contenus et de nos campagnes et pour améliorer nos services.',
  'flights_app.consent.management.personalization_title': 'Personnalisation, publicité et reciblage',
  'flights_app.consent.management.personalization_description': 'Ces cookies nous permettent, ainsi qu’à nos partenaires, d’adapter les contenus, les offres et les publicités à vos centres d’intérêt, selon vos recherches et vos réservations.\nIls nous permettent aussi de vous montrer des publicités pertinentes sur d’autres sites et apps. Sans eux, vous verrez toujours des publicités, mais elles pourraient être moins pertinentes pour vous.',
  'flights_app.consent.management.show_description': 'Voir la description',
  'flights_app.consent.management.hide_description': 'Masquer la description',
};
