import type { flashSales as english } from '../../en/main/flashSales';

type Untranslated = 'mobile_app.flash_sales.loading.message';

export const flashSales: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.flash_sales.header.subtitle': 'Des offres à ne pas manquer',
  'mobile_app.flash_sales.header.title': 'Ventes flash',
  'mobile_app.flash_sales.info.dates.subtitle': 'Partez quand cela vous convient le mieux',
  'mobile_app.flash_sales.info.dates.title': 'Vos dates au choix',
  'mobile_app.flash_sales.info.exclusive.subtitle': 'Des prix introuvables ailleurs',
  'mobile_app.flash_sales.info.exclusive.title': 'Offres exclusives',
  'mobile_app.flash_sales.info.save.subtitle': 'Payez moins cher votre vol et votre hôtel',
  'mobile_app.flash_sales.info.save.title': 'Économisez au moins 15\u00a0%',
  'mobile_app.flash_sales.info.title': 'Qu’est-ce qui rend les Ventes flash si spéciales\u00a0?',
  'mobile_app.flash_sales.info.wait.subtitle': 'Nos offres se terminent bientôt\u00a0: réservez tant qu’il est encore temps',
  'mobile_app.flash_sales.info.wait.title': 'N’attendez plus\u00a0!',
  'mobile_app.flash_sales.loading.message.1': 'Bon voyage à petit prix',
  'mobile_app.flash_sales.loading.message.2': 'Des économies en un éclair\u00a0!',
  'mobile_app.flash_sales.loading.message.3': 'Offre limitée, aventure illimitée',
  'mobile_app.flash_sales.loading.message.4': 'Chargement des offres… chargement des offres…',
  'mobile_app.flash_sales.loading.message.5': 'Envolez-vous avec nos Ventes flash',
  'mobile_app.flash_sales.no_results_found.body': 'Désolés, aucun résultat ne correspond à votre recherche. Modifiez vos dates ou votre aéroport de départ et réessayez.',
  'mobile_app.flash_sales.no_results_found.title': 'Aucun résultat',
  'mobile_app.flash_sales.no_results_found_with_filters.body': 'Désolés, aucun résultat ne correspond à votre recherche. Supprimez des filtres et réessayez.',
  'mobile_app.flash_sales.results.count': '{0}\u00a0résultats pour les Ventes flash',
  'mobile_app.flash_sales.results.count.singular': '1\u00a0résultat pour les Ventes flash',
  'mobile_app.flash_sales.timer.body': '{0}j:{1}h:{2}m',
  'mobile_app.flash_sales.timer.title': 'Se termine dans',
};
