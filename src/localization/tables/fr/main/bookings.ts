import type { bookings as english } from '../../en/main/bookings';

type Untranslated =
  | 'mobile_app.bookings.calendar.dp.description'
  | 'mobile_app.bookings.calendar.dp.flights'
  | 'mobile_app.bookings.calendar.dp.flights.outbound'
  | 'mobile_app.bookings.calendar.dp.flights.return'
  | 'mobile_app.bookings.calendar.dp.hotel'
  | 'mobile_app.bookings.calendar.dp.signoff'
  | 'mobile_app.bookings.calendar.event.booking_id'
  | 'mobile_app.bookings.calendar.event.title'
  | 'mobile_app.bookings.calendar.flight.airline'
  | 'mobile_app.bookings.calendar.flight.arrival_terminal'
  | 'mobile_app.bookings.calendar.flight.check_in_closing_time'
  | 'mobile_app.bookings.calendar.flight.check_in_opening_time'
  | 'mobile_app.bookings.calendar.flight.departure_terminal'
  | 'mobile_app.bookings.calendar.flight.description'
  | 'mobile_app.bookings.calendar.flight.pnr'
  | 'mobile_app.bookings.calendar.flight.signoff'
  | 'mobile_app.bookings.calendar.flight.title'
  | 'mobile_app.bookings.calendar.hotel.check_in_from'
  | 'mobile_app.bookings.calendar.hotel.check_out_by'
  | 'mobile_app.bookings.calendar.hotel.description'
  | 'mobile_app.bookings.calendar.hotel.name'
  | 'mobile_app.bookings.calendar.hotel.ref'
  | 'mobile_app.bookings.calendar.hotel.signoff'
  | 'mobile_app.bookings.calendar.hotel.telephone'
  | 'mobile_app.bookings.details.flight.check_in.manual.disclaimer.check_failed.test';

export const bookings: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.bookings.bottom_info_banner.addresses': 'Vos adresses e-mail',
  'mobile_app.bookings.bottom_info_banner.body': 'Nous affichons uniquement les voyages réservés avec les adresses e-mail associées à votre compte. Vous en avez utilisé une autre\u00a0? Ajoutez-la pour voir votre voyage.',
  'mobile_app.bookings.bottom_info_banner.manage': 'Gérer les adresses e-mail',
  'mobile_app.bookings.bottom_info_banner.title': 'Vous ne trouvez pas votre voyage\u00a0?',
  'mobile_app.bookings.calendar.add_to_calendar': 'Ajouter au calendrier',
  'mobile_app.bookings.calendar.add_to_calendar_success': 'Voyage ajouté au calendrier\u00a0!',
  'mobile_app.bookings.calendar.already_added': 'Voyage déjà ajouté au calendrier.',
  'mobile_app.bookings.create_account.continue': 'Continuer',
  'mobile_app.bookings.create_account.instructions.1': 'Vérifiez l’adresse e-mail que vous avez utilisée pour réserver.',
  'mobile_app.bookings.create_account.instructions.2': 'Appuyez sur «\u00a0Continuer\u00a0».',
  'mobile_app.bookings.create_account.instructions.3': 'Créez votre compte avec cette même adresse e-mail.',
  'mobile_app.bookings.create_account.instructions.4': 'Ouvrez l’e-mail que nous vous envoyons et confirmez votre adresse.',
  'mobile_app.bookings.create_account.instructions.5': 'Revenez dans l’app et connectez-vous pour voir votre voyage.',
  'mobile_app.bookings.create_account.title': 'Créez un compte pour voir votre voyage',
  'mobile_app.bookings.cross_selling.find_a_hotel': 'Trouver un hôtel',
  'mobile_app.bookings.cross_selling.find_hotels': 'Trouver un hôtel à {0}',
  'mobile_app.bookings.cross_selling.great_hotel_deals': 'Hôtels à prix doux',
  'mobile_app.bookings.cross_selling.great_hotel_deals_description': 'Il vous manque un hébergement\u00a0? Trouvez l’hôtel idéal pour votre voyage.',
  'mobile_app.bookings.cross_selling.hotel_title': 'Hébergement',
  'mobile_app.bookings.details.banner.ryanair.body': 'Pour connaître les dernières informations sur votre vol ou le modifier, connectez-vous sur ryanair.com avec vos identifiants de réservation de la compagnie aérienne.',
  'mobile_app.bookings.details.banner.ryanair.cta': 'Voir les identifiants',
  'mobile_app.bookings.details.banner.ryanair.title': 'Votre vol avec Ryanair',
  'mobile_app.bookings.details.document.error.cta': 'Réessayer',
  'mobile_app.bookings.details.document.error.title': 'Désolés, nous rencontrons un problème technique',
  'mobile_app.bookings.details.flight.boarding_pass.passenger': 'Passager',
  'mobile_app.bookings.details.flight.boarding_pass.view.pdf': 'Voir le PDF',
  'mobile_app.bookings.details.flight.boarding_passes.error.body': 'Actualisez la page pour vous connecter. Cela ne fonctionne toujours pas\u00a0? Vous trouverez vos cartes d’embarquement dans votre boîte e-mail.',
  'mobile_app.bookings.details.flight.boarding_passes.error.title': 'Impossible de charger vos cartes d’embarquement',
  'mobile_app.bookings.details.flight.boarding_passes.pending.empty': 'Avec le service Check-in Zorvell, nous nous occupons de votre enregistrement. Vos cartes d’embarquement seront disponibles au plus tard 20\u00a0heures avant le départ.',
  'mobile_app.bookings.details.flight.boarding_passes.pending.filled': 'Vos cartes d’embarquement seront disponibles au plus tard le {1} à {0}',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.cta': 'Enregistrement sur place',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.link': 'Comment m’enregistrer\u00a0?',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.title': 'L’enregistrement en ligne est fermé',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.cta': 'S’enregistrer maintenant',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.description': 'Vous devez vous enregistrer avant le départ.',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.title': 'Action requise\u00a0: échec de l’enregistrement',
  'mobile_app.bookings.details.flight.check_in.actions.check_in.cta': 'S’enregistrer',
  'mobile_app.bookings.details.flight.check_in.check_closed.description': 'Rendez-vous au comptoir de la compagnie aérienne à l’aéroport pour vous enregistrer et obtenir vos cartes d’embarquement. La compagnie aérienne peut facturer ce service.',
  'mobile_app.bookings.details.flight.check_in.manual.airline': 'de la compagnie aérienne',
  'mobile_app.bookings.details.flight.check_in.manual.cta.go_to_website': 'Aller sur le site',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.check_failed': 'Un problème technique nous a empêchés de vous enregistrer.\n\nVous devez vous enregistrer sur le site de la compagnie aérienne pour obtenir vos cartes d’embarquement. Si vous vous enregistrez à l’aéroport, la compagnie aérienne peut vous facturer des frais supplémentaires.\n\nCe service vous sera remboursé. Nous vous prions de nous excuser pour la gêne occasionnée.',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.open_times.description': 'Vous pourrez vous enregistrer à partir de {0} le {1}',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.open_times.title': 'L’enregistrement n’est pas encore ouvert',
  'mobile_app.bookings.details.flight.check_in.manual.field.email': 'Adresse e-mail',
  'mobile_app.bookings.details.flight.check_in.manual.field.pnr': 'PNR',
  'mobile_app.bookings.details.flight.check_in.manual.field.surname': 'Nom',
  'mobile_app.bookings.details.flight.check_in.manual.operator.cta': 'Aller sur le site {0}',
  'mobile_app.bookings.details.flight.check_in.manual.operator.description': 'Ce vol {0} est opéré par {1}. Essayez de vous enregistrer sur son site.',
  'mobile_app.bookings.details.flight.check_in.manual.operator.title': 'Vous ne trouvez pas votre réservation\u00a0?',
  'mobile_app.bookings.details.flight.check_in.manual.title.airline': 'Pour vous enregistrer, rendez-vous sur le site {0}, cherchez l’option d’enregistrement et saisissez vos données\u00a0:',
  'mobile_app.bookings.details.flight.check_in.manual.title.ryanair': 'Pour obtenir vos cartes d’embarquement, enregistrez-vous sur le site de Ryanair\u00a0:\n\n### 1. Trouvez votre réservation\n\n* Allez dans «\u00a0Mes réservations\u00a0» et sélectionnez «\u00a0Numéro de réservation\u00a0»\n* Saisissez le PNR et l’adresse e-mail indiqués ci-dessous\n\n### 2. Enregistrez-vous\n\n* Sélectionnez «\u00a0Enregistrement\u00a0» et suivez les étapes\n* **Ryanair vous demandera de vous connecter ou de créer un compte. Utilisez pour cela votre adresse e-mail personnelle.**',
  'mobile_app.bookings.details.flight.eticket': 'Billets électroniques',
  'mobile_app.bookings.details.flight.eticket.disclaimer': 'Vos billets électroniques seront disponibles dans les 96\u00a0heures suivant la réservation ou, si vous avez un plan de paiement, une fois le dernier paiement traité.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.dalvique': 'Votre réservation est confirmée et votre code PNR pour l’enregistrement en ligne est prêt.\n\nVos billets électroniques seront disponibles dans les 4\u00a0jours, le temps que nous recherchions les meilleurs tarifs, ou plus tôt si votre vol part avant.\n\nSi nous trouvons un vol moins cher, nous vous rembourserons la différence sous forme de bon d’achat.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.manual': 'Votre réservation n’est pas encore confirmée. Vos billets électroniques seront disponibles dès qu’elle le sera.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.payment': 'Vos billets électroniques seront disponibles une fois le dernier paiement de votre plan de paiement traité.',
  'mobile_app.bookings.details.flight.luggage.disclaimer.multi': 'Pour en savoir plus sur la franchise bagages, consultez le site de chaque compagnie aérienne\u00a0:',
  'mobile_app.bookings.details.flight.luggage.disclaimer.none': 'Pour en savoir plus sur la franchise bagages, consultez le site de la compagnie aérienne.',
  'mobile_app.bookings.details.flight.luggage.disclaimer.ryanair': 'Pour acheter des bagages supplémentaires ou connaître votre franchise bagages, consultez [le site de Ryanair]({0}).',
  'mobile_app.bookings.details.flight.luggage.disclaimer.single': 'Pour en savoir plus sur la franchise bagages, consultez le site de la compagnie {0}.',
  'mobile_app.bookings.details.ota_verification.body': 'Ryanair applique une nouvelle vérification d’identité qui peut concerner votre vol. Si elle vous est demandée, vérifiez votre identité pour éviter des frais supplémentaires à l’aéroport et gérer sans encombre votre réservation et votre enregistrement en ligne.',
  'mobile_app.bookings.details.ota_verification.link': 'Plus d’infos',
  'mobile_app.bookings.details.ota_verification.title': 'Nouvelle règle de Ryanair',
  'mobile_app.bookings.past_trips.title': 'Passés',
  'mobile_app.bookings.see_credentials.body': 'Pour trouver votre réservation, rendez-vous sur **le site de Ryanair**, sélectionnez «\u00a0Mes réservations\u00a0», puis «\u00a0Numéro de réservation\u00a0» et saisissez ces données\u00a0:',
  'mobile_app.bookings.see_credentials.cta.fr': 'Aller sur Ryanair',
  'mobile_app.bookings.see_credentials.disclaimer.body': 'Ryanair peut vous demander de vous connecter ou de créer un compte avant d’afficher votre réservation.',
  'mobile_app.bookings.see_credentials.title': 'Gérer la réservation',
  'mobile_app.bookings.sign_in.text.1': 'Connectez-vous à votre compte avec **l’adresse e-mail utilisée pour réserver** le voyage.',
  'mobile_app.bookings.sign_in.text.2': 'Si vous avez réservé en tant qu’invité, créez un compte **{0}** pour voir votre voyage dans l’app.',
  'mobile_app.bookings.sign_in.title': 'Connectez-vous pour voir vos voyages',
  'mobile_app.bookings.signin.subtitle': 'Retrouvez toutes vos réservations au même endroit et consultez les détails de vos voyages à tout moment.',
  'mobile_app.bookings.signin.title': 'Connectez-vous pour voir vos voyages',
  'mobile_app.bookings.timeline.assistance_code': 'PNR d’assistance',
  'mobile_app.bookings.timeline.assistance_code.description': 'Utilisez ce code si vous devez contacter la compagnie aérienne pour obtenir de l’aide.',
  'mobile_app.bookings.timeline.assistance_code.description.multi': 'Utilisez ce code si vous devez contacter la compagnie aérienne pour obtenir de l’aide. Vous voyagez avec plusieurs compagnies aériennes\u00a0: en cas de besoin, contactez {0}.',
  'mobile_app.bookings.timeline.assistance_code.title': 'PNR d’assistance',
  'mobile_app.bookings.timeline.confirmation_code': 'PNR de la compagnie',
  'mobile_app.bookings.timeline.confirmation_code.description': 'Utilisez ce code pour vous enregistrer et gérer votre réservation sur le site de la compagnie aérienne.',
  'mobile_app.bookings.timeline.confirmation_code.title': 'PNR de la compagnie',
  'mobile_app.bookings.trip.cancellation_policy': 'Conditions d’annulation',
  'mobile_app.bookings.trip.empty.cta.title': 'Trouver mon prochain voyage',
  'mobile_app.bookings.trip.empty.snippet': 'C’est le moment de planifier votre prochaine escapade\u00a0! Une fois réservé, votre voyage s’affichera ici.',
  'mobile_app.bookings.trip.empty.title': 'Aucun voyage à venir',
  'mobile_app.bookings.trip.missing.body': 'Un voyage que vous venez de réserver peut mettre quelques minutes à s’afficher ici.',
  'mobile_app.bookings.trip.missing.title': 'Certains voyages n’ont pas pu être chargés',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.action': 'Voir les identifiants',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.message': 'Pour connaître les dernières informations sur votre vol ou le modifier, connectez-vous sur ryanair.com avec vos identifiants de réservation de la compagnie aérienne.',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.title': 'Votre vol avec Ryanair',
  'mobile_app.bookings.upcoming_trips.title': 'À venir',
};
