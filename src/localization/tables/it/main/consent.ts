import type { consent as english } from '../../en/main/consent';

type Untranslated = 'mobile_app.consent.onboarding.necessary_only';

export const consent: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.consent.general.accept_all': 'Accetta tutto',
  'mobile_app.consent.general.deny_all': 'Rifiuta tutto',
  'mobile_app.consent.general.required': 'Obbligatorio',
  'mobile_app.consent.general.select_all': 'Seleziona tutto',
  'mobile_app.consent.management.disclaimer.description': 'Le opzioni di questa sezione ti permettono di personalizzare le preferenze di consenso per qualsiasi tecnologia di tracciamento usata per le finalità descritte di seguito. Per sapere a cosa ci servono questi strumenti e come funzionano, consulta la nostra {0}. Se neghi il consenso per una finalità, le funzioni collegate potrebbero non essere disponibili.',
  'mobile_app.consent.management.hide_description': 'Nascondi descrizione',
  'mobile_app.consent.management.measurement_description': 'Questi strumenti ci aiutano a capire come usi l’app e quali contenuti e annunci funzionano meglio, così possiamo misurare il nostro pubblico e migliorare i servizi.',
  'mobile_app.consent.management.measurement_title': 'Misurazione',
  'mobile_app.consent.management.non_eu_description': 'Alcuni nostri partner trattano i dati in Paesi fuori dall’Unione europea, come Stati Uniti, Australia, Singapore, Thailandia ed Emirati Arabi Uniti. Questi Paesi potrebbero non offrire lo stesso livello di protezione dei dati dell’UE. Se acconsenti, i tuoi dati potranno esservi trasferiti per le finalità che hai accettato.',
  'mobile_app.consent.management.non_eu_title': 'Trasferimento di dati verso Paesi terzi',
  'mobile_app.consent.management.personalization_description': 'Questi strumenti aiutano noi e i nostri partner a riconoscere come usi i nostri servizi, ad esempio i viaggi che cerchi e le pagine che visiti.\n\nUsiamo queste informazioni per offrirti funzioni, contenuti e annunci personalizzati in base ai tuoi interessi.\n\nPossono servire anche a personalizzare ciò che vedi altrove, ad esempio su altri siti, in altre app e sui social media.\n\nUsiamo solo informazioni che non ti identificano direttamente.',
  'mobile_app.consent.management.personalization_title': 'Personalizzazione, pubblicità e retargeting',
  'mobile_app.consent.management.show_description': 'Mostra descrizione',
  'mobile_app.consent.management.technical_description': 'Questi cookie sono strettamente necessari al funzionamento dell’app. Ti permettono di cercare, prenotare, accedere e pagare in sicurezza e ricordano le tue scelte sulla privacy.\n\nLi usiamo anche per elaborare statistiche sul traffico ed eseguire test A/B, così l’app continua a funzionare al meglio.',
  'mobile_app.consent.management.technical_title': 'Cookie tecnici',
  'mobile_app.consent.management.title': 'Impostazioni cookie',
  'mobile_app.consent.onboarding.description': 'Usiamo tecnologie di tracciamento per finalità tecniche e, con il tuo consenso, per altre finalità (tra cui la misurazione del pubblico e la visualizzazione di contenuti e annunci personalizzati), come specificato nella nostra {0}.\n\nPuoi dare, negare o revocare liberamente il consenso in qualsiasi momento, anche per il trasferimento dei dati verso Paesi extra UE, selezionando "Gestisci cookie" o "Rifiuta tutto". Se selezioni "Accetta tutto", acconsenti al loro uso (compreso il trasferimento dei dati extra UE).',
  'mobile_app.consent.onboarding.description_link': 'Informativa sui cookie',
  'mobile_app.consent.onboarding.manage_settings': 'Gestisci cookie',
  'mobile_app.consent.onboarding.not_now': 'Non ora',
  'mobile_app.consent.onboarding.see_updated_privacy_policy': 'Gestisci cookie',
  'mobile_app.consent.onboarding.title': 'La tua privacy è importante per noi',
  'mobile_app.consent.onboarding.updated_version_description': 'Abbiamo una nuova Informativa sui cookie. Prenditi un momento per leggerla e confermare le tue preferenze.',
  'mobile_app.consent.onboarding.updated_version_title': 'Abbiamo aggiornato la nostra Informativa sui cookie',
};
