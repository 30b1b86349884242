import type { consent as english } from '../../en/main/consent';

type Untranslated = 'mobile_app.consent.onboarding.necessary_only';

export const consent: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.consent.general.accept_all': 'Tout accepter',
  'mobile_app.consent.general.deny_all': 'Tout refuser',
  'mobile_app.consent.general.required': 'Requis',
  'mobile_app.consent.general.select_all': 'Tout sélectionner',
  'mobile_app.consent.management.disclaimer.description': 'Les options de cette section vous permettent de personnaliser vos préférences de consentement pour toute technologie de suivi utilisée aux fins décrites ci-dessous. Pour en savoir plus sur l’utilité et le fonctionnement de ces traceurs, consultez notre {0}. Si vous refusez votre consentement pour une finalité donnée, les fonctionnalités associées peuvent être indisponibles.',
  'mobile_app.consent.management.hide_description': 'Masquer la description',
  'mobile_app.consent.management.measurement_description': 'Ces traceurs nous aident à comprendre comment vous utilisez l’app et quels contenus et publicités fonctionnent le mieux, afin de mesurer notre audience et d’améliorer nos services.',
  'mobile_app.consent.management.measurement_title': 'Mesure',
  'mobile_app.consent.management.non_eu_description': 'Certains de nos partenaires traitent des données dans des pays situés hors de l’Union européenne, comme les États-Unis, l’Australie, Singapour, la Thaïlande et les Émirats arabes unis. Ces pays n’offrent pas forcément le même niveau de protection des données que l’UE. Si vous y consentez, vos données pourront y être transférées pour les finalités que vous avez acceptées.',
  'mobile_app.consent.management.non_eu_title': 'Transfert de données vers des pays tiers',
  'mobile_app.consent.management.personalization_description': 'Ces traceurs nous permettent, ainsi qu’à nos partenaires, de reconnaître la façon dont vous utilisez nos services, par exemple les voyages que vous recherchez et les pages que vous consultez.\n\nNous utilisons ces informations pour vous proposer des fonctionnalités, des contenus et des publicités personnalisés selon vos centres d’intérêt.\n\nElles peuvent aussi servir à personnaliser ce que vous voyez ailleurs, par exemple sur d’autres sites, dans d’autres apps et sur les réseaux sociaux.\n\nNous utilisons uniquement des informations qui ne vous identifient pas directement.',
  'mobile_app.consent.management.personalization_title': 'Personnalisation, publicité et reciblage',
  'mobile_app.consent.management.show_description': 'Afficher la description',
  'mobile_app.consent.management.technical_description': 'Ces cookies sont strictement nécessaires au fonctionnement de l’app. Ils vous permettent de rechercher, de réserver, de vous connecter et de payer en toute sécurité, et ils gardent en mémoire vos choix de confidentialité.\n\nNous les utilisons également pour établir des statistiques de fréquentation et réaliser des tests A/B, afin d’assurer le bon fonctionnement de l’app.',
  'mobile_app.consent.management.technical_title': 'Cookies techniques',
  'mobile_app.consent.management.title': 'Paramètres des cookies',
  'mobile_app.consent.onboarding.description': 'Nous utilisons des technologies de suivi à des fins techniques et, avec votre consentement, à d’autres fins (dont la mesure d’audience et la diffusion de contenus et de publicités personnalisés), comme indiqué dans notre {0}.\n\nVous pouvez librement donner, refuser ou retirer votre consentement, y compris pour le transfert de données vers des pays hors UE, à tout moment, en sélectionnant «\u00a0Gérer les cookies\u00a0» ou «\u00a0Tout refuser\u00a0». Si vous sélectionnez «\u00a0Tout accepter\u00a0», vous consentez à leur utilisation (y compris au transfert de données hors UE).',
  'mobile_app.consent.onboarding.description_link': 'Politique en matière de cookies',
  'mobile_app.consent.onboarding.manage_settings': 'Gérer les cookies',
  'mobile_app.consent.onboarding.not_now': 'Pas maintenant',
  'mobile_app.consent.onboarding.see_updated_privacy_policy': 'Gérer les cookies',
  'mobile_app.consent.onboarding.title': 'Nous respectons votre vie privée',
  'mobile_app.consent.onboarding.updated_version_description': 'Nous avons une nouvelle Politique en matière de cookies. Prenez un instant pour la consulter et confirmer vos préférences.',
  'mobile_app.consent.onboarding.updated_version_title': 'Notre Politique en matière de cookies a changé',
};
