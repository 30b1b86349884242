import { brandWebsite } from '../../brandWebsite';
import type { ENConsent } from '../../en/legacy/consent';

export const ITConsent: Record<keyof typeof ENConsent, string> = {
  'flights_app.consent.general.accept_all': 'Accetta tutto',
  'flights_app.consent.general.deny_all': 'Rifiuta tutto',
  'flights_app.consent.general.select_all': 'Seleziona tutto',
  'flights_app.consent.general.required': 'Obbligatorio',
  'flights_app.consent.onboarding.title': 'Decidi tu cosa condividere',
  'flights_app.consent.onboarding.description': `Raccogliamo informazioni su quando e come usi ${brandWebsite} per offrirti un’esperienza più personalizzata.\nCondividiamo queste informazioni con terze parti europee ed extraeuropee per ricordare i tuoi dati, mostrarti annunci pertinenti e migliorare i nostri servizi.\nPer maggiori informazioni, leggi la nostra [informativa sui cookie](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Gestisci impostazioni',
  'flights_app.consent.onboarding.necessary_only': 'Continua solo con i necessari',
  'flights_app.consent.management.title': 'Impostazioni privacy',
  'flights_app.consent.management.disclaimer.description': 'Le opzioni di questa sezione ti permettono di personalizzare le preferenze di consenso per ogni tecnologia di tracciamento usata per le finalità descritte di seguito. Se neghi il consenso per una finalità, le funzioni collegate potrebbero non essere disponibili.',
  'flights_app.consent.management.technical_title': 'Consenso tecnico',
  'flights_app.consent.management.technical_description': 'Questi cookie sono strettamente necessari per far funzionare il sito, permetterti di navigarlo e offrirti i nostri servizi secondo le tue impostazioni. Senza, non puoi usare i nostri strumenti di ricerca e confronto, mantenere la valuta preferita, accedere, usare il tuo account personale o prenotare.\nLi usiamo anche per misurare le statistiche sul traffico e il rendimento di diverse versioni dello stesso sito ("test A/B"), così possiamo individuare problemi di navigazione, organizzare i contenuti e mantenere sicuro il sito.',
  'flights_app.consent.management.non_eu_title': 'Trasferimento di dati verso Paesi terzi',
  'flights_app.consent.management.non_eu_description': 'Alcuni dei partner con cui collaboriamo hanno sede fuori dall’Unione europea ("Paesi terzi"), dove le leggi potrebbero non proteggere i tuoi dati personali allo stesso modo.\nCon il tuo consenso, i cookie possono trasferire i tuoi dati a questi partner per le finalità che hai accettato in questa sezione.',
  'flights_app.consent.management.measurement_title': 'Misurazione',
  'flights_app.consent.management.measurement_description': 'Questi cookie ("di misurazione") ci aiutano a capire come ci hai trovato e come usi il nostro sito, ad esempio quali pagine visiti e quali ricerche fai.\nUsiamo queste informazioni per misurare il rendimento dei nostri contenuti e delle nostre campagne e per migliorare i servizi.',
  'flights_app.consent.management.personalization_title': 'Personalizzazione, pubblicità e retargeting',
  'flights_app.consent.management.personalization_description': 'Questi cookie permettono a noi e ai nostri partner di adattare contenuti, offerte e annunci ai tuoi interessi, in base alle tue ricerche e prenotazioni.\nCi permettono anche di mostrarti annunci pertinenti su altri siti e in altre app ("retargeting"). Senza, vedrai comunque annunci, ma potrebbero interessarti meno.',
  'flights_app.consent.management.show_description': 'Mostra descrizione',
  'flights_app.consent.management.hide_description': 'Nascondi descrizione',
};
