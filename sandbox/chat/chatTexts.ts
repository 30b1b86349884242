import type { Language } from '../world/languages';

const en = {
  title: 'Chat with us',
  role: 'Customer care',
  hello: 'Hello {0}, I’m Luca. How can I help you with your trip to {1}?',
  helloUnknown: 'Hello, I’m Luca. Which trip is it about? Please tell me your booking number.',
  helloSeveral: 'Hello {0}, I’m Luca. Which trip is it about? Please tell me the booking number: {1}.',
  questions: ['When do I leave?', 'How do I check in?', 'What luggage do I have?', 'Can I cancel?'],
  write: 'Write a message',
  send: 'Send',
  terms: 'Terms and conditions',
  help: 'Help centre',
  ended: 'The conversation has ended.',
  offline: 'That didn’t go through. Please send it again.',
  found: 'Thank you, I have your trip to {0} in front of me. What would you like to know?',
  notFound: 'I can’t find this booking with your e-mail address. Please check the number.',
  askEmail: 'Thank you. And which e-mail address did you book with?',
  askNumber: 'Which trip is it about? Please tell me your booking number.',
  flight: 'Your flight {0} leaves on {1} at {2} from {3}, terminal {4}. It lands in {5} at {6}, local time.',
  flightBack: 'Back you fly on {0} at {1} from {2}.',
  stay: 'Your room at {0} is ready from {1}, 3 pm, until {2}, 11 am.',
  checkInDone: 'We check in for you. The boarding passes of your next flight are in the app, under My trips.',
  checkInLater: 'We check in for you. You find the boarding passes in the app, under My trips, from {0} on.',
  checkInOpens: 'The check-in of {0} opens on {1} at {2}. The app shows the way, under My trips.',
  checkInOpen:
    'The check-in of {0} is open. Tap Check in on your flight, under My trips, and have the code {1} at hand.',
  checkInClosed: 'The online check-in has closed. Please go to the desk of {0} at the airport.',
  checkInHotel: 'You check in at the reception of {0}, from 3 pm. Your reference is {1}.',
  luggage: 'Everybody has a small bag. ',
  luggageCabin: 'A cabin bag of up to 10 kg is included too. ',
  luggageChecked: 'Checked bags of 23 kg in your booking: {0}.',
  luggageNone:
    'There are no checked bags in your booking yet. You can add some in the app, in the details of your flight.',
  cancelHotel: 'Your room at {0}: {1}',
  cancelFlight:
    'What comes back for a flight depends on the fare. A colleague works it out and writes to {0} today. Nothing is cancelled before you say so.',
  refunded: 'This trip was cancelled, and the money is on its way back to your card.',
  thanks: 'You’re welcome. Have a good trip!',
  passOn: 'I don’t know that myself, so I pass it on. A colleague writes to {0} within 24 hours.',
  passOnUnknown: 'I don’t know that myself. If you tell me your booking number, a colleague writes to you.',
};

/**
 * Derived from the English set, so a sentence added there stops the other sets from compiling
 * until they have it too, and a misspelt key in one of them is refused as well. The values widen
 * to string and the questions to string[], so the compiler checks neither the numbers in braces
 * nor how many questions a language offers. Those have to be compared by hand when a sentence
 * changes.
 */
export type ChatTexts = typeof en;

/**
 * The suggested questions are sent as ordinary text, so each must contain a word that the patterns
 * below know: “Wann” and “fliege” point to the time, “checke” to the check-in, “Gepäck” to the
 * luggage and “stornieren” to the cancellation. Reword one without such a word and its button
 * leads to no topic. The chat test looks for “Check-in von”, which stands in checkInOpens and
 * checkInOpen but not in checkInClosed, so it also depends on a flight whose online check-in has
 * not closed yet.
 */
const de: ChatTexts = {
  title: 'Chat',
  role: 'Kundenservice',
  hello: 'Hallo {0}, ich bin Luca. Wie kann ich Ihnen bei Ihrer Reise nach {1} helfen?',
  helloUnknown: 'Hallo, ich bin Luca. Um welche Reise geht es? Bitte nennen Sie mir die Buchungsnummer.',
  helloSeveral:
    'Hallo {0}, ich bin Luca. Um welche Reise geht es? Bitte nennen Sie mir die Buchungsnummer: {1}.',
  questions: ['Wann fliege ich?', 'Wie checke ich ein?', 'Welches Gepäck habe ich?', 'Kann ich stornieren?'],
  write: 'Nachricht schreiben',
  send: 'Senden',
  terms: 'Allgemeine Geschäftsbedingungen',
  help: 'Hilfe',
  ended: 'Das Gespräch ist beendet.',
  offline: 'Das kam nicht an. Bitte senden Sie es noch einmal.',
  found: 'Danke, ich habe Ihre Reise nach {0} vor mir. Was möchten Sie wissen?',
  notFound: 'Ich finde diese Buchung nicht zu Ihrer E-Mail-Adresse. Bitte prüfen Sie die Nummer.',
  askEmail: 'Danke. Und mit welcher E-Mail-Adresse haben Sie gebucht?',
  askNumber: 'Um welche Reise geht es? Bitte nennen Sie mir die Buchungsnummer.',
  flight: 'Ihr Flug {0} startet am {1} um {2} in {3}, Terminal {4}. Er landet in {5} um {6} Ortszeit.',
  flightBack: 'Zurück fliegen Sie am {0} um {1} ab {2}.',
  stay: 'Ihr Zimmer im {0} ist ab {1}, 15 Uhr, bis {2}, 11 Uhr, für Sie da.',
  checkInDone:
    'Wir checken für Sie ein. Die Bordkarten Ihres nächsten Fluges finden Sie in der App unter „Meine Reisen“.',
  checkInLater: 'Wir checken für Sie ein. Die Bordkarten finden Sie ab {0} in der App unter „Meine Reisen“.',
  checkInOpens:
    'Der Check-in von {0} öffnet am {1} um {2}. Die App zeigt Ihnen den Weg, unter „Meine Reisen“.',
  checkInOpen:
    'Der Check-in von {0} ist offen. Tippen Sie unter „Meine Reisen“ beim Flug auf „Einchecken“ und halten Sie den Code {1} bereit.',
  checkInClosed: 'Der Online-Check-in ist geschlossen. Bitte gehen Sie am Flughafen zum Schalter von {0}.',
  checkInHotel: 'Sie checken ab 15 Uhr an der Rezeption ein, im {0}. Ihre Nummer ist {1}.',
  luggage: 'Alle haben eine kleine Tasche. ',
  luggageCabin: 'Auch ein Handgepäckstück bis 10 kg ist dabei. ',
  luggageChecked: 'Aufgabegepäck mit 23 kg in Ihrer Buchung: {0}.',
  luggageNone:
    'Aufgabegepäck ist noch keines dabei. Sie können es in der App bei den Flugdetails hinzufügen.',
  cancelHotel: 'Ihr Zimmer im {0}: {1}',
  cancelFlight:
    'Was Sie für einen Flug zurückbekommen, hängt vom Tarif ab. Eine Kollegin rechnet es aus und schreibt heute an {0}. Vorher wird nichts storniert.',
  refunded: 'Diese Reise wurde storniert, und das Geld ist unterwegs auf Ihre Karte.',
  thanks: 'Gern geschehen. Gute Reise!',
  passOn:
    'Das weiß ich selbst nicht, ich gebe es weiter. Eine Kollegin schreibt innerhalb von 24 Stunden an {0}.',
  passOnUnknown:
    'Das weiß ich selbst nicht. Wenn Sie mir die Buchungsnummer nennen, schreibt Ihnen eine Kollegin.',
};

/**
 * French sets a space before question marks, exclamation marks and colons, and these spaces belong
 * to the sentences. The page removes only a space before a comma, which appears when the name is
 * empty, so they survive it. Place names follow “à” directly, and hotel names do so in stay and
 * cancelHotel, so the values have to read well without an article. The chat test expects
 * “remboursement” after a question about cancelling; cancelFlight is the one sentence here with
 * that word.
 */
const fr: ChatTexts = {
  title: 'Chat',
  role: 'Service client',
  hello: 'Bonjour {0}, je suis Luca. Comment puis-je vous aider pour votre voyage à {1} ?',
  helloUnknown: 'Bonjour, je suis Luca. De quel voyage s’agit-il ? Donnez-moi votre numéro de réservation.',
  helloSeveral:
    'Bonjour {0}, je suis Luca. De quel voyage s’agit-il ? Donnez-moi le numéro de réservation : {1}.',
  questions: [
    'Quand est-ce que je pars ?',
    'Comment m’enregistrer ?',
    'Quels bagages ai-je ?',
    'Puis-je annuler ?',
  ],
  write: 'Écrire un message',
  send: 'Envoyer',
  terms: 'Conditions générales',
  help: 'Aide',
  ended: 'La conversation est terminée.',
  offline: 'Le message n’est pas parti. Envoyez-le à nouveau.',
  found: 'Merci, j’ai votre voyage à {0} sous les yeux. Que voulez-vous savoir ?',
  notFound: 'Je ne trouve pas cette réservation avec votre adresse e-mail. Vérifiez le numéro.',
  askEmail: 'Merci. Et avec quelle adresse e-mail avez-vous réservé ?',
  askNumber: 'De quel voyage s’agit-il ? Donnez-moi votre numéro de réservation.',
  flight: 'Votre vol {0} part le {1} à {2} de {3}, terminal {4}. Il arrive à {5} à {6}, heure locale.',
  flightBack: 'Le retour est le {0} à {1} au départ de {2}.',
  stay: 'Votre chambre à {0} vous attend du {1}, 15 h, au {2}, 11 h.',
  checkInDone:
    'Nous vous enregistrons. Les cartes d’embarquement de votre prochain vol sont dans l’application, sous « Mes voyages ».',
  checkInLater:
    'Nous vous enregistrons. Les cartes d’embarquement seront dans l’application, sous « Mes voyages », à partir du {0}.',
  checkInOpens: 'L’enregistrement de {0} ouvre le {1} à {2}. L’application vous guide, sous « Mes voyages ».',
  checkInOpen:
    'L’enregistrement de {0} est ouvert. Touchez « S’enregistrer » sur votre vol, sous « Mes voyages », avec le code {1}.',
  checkInClosed: 'L’enregistrement en ligne est fermé. Allez au comptoir de {0} à l’aéroport.',
  checkInHotel: 'Présentez-vous à la réception de {0} à partir de 15 h. Votre référence est {1}.',
  luggage: 'Chacun a un petit sac. ',
  luggageCabin: 'Un bagage cabine jusqu’à 10 kg est aussi inclus. ',
  luggageChecked: 'Bagages en soute de 23 kg dans votre réservation : {0}.',
  luggageNone:
    'Aucun bagage en soute pour l’instant. Vous pouvez en ajouter dans l’application, dans les détails du vol.',
  cancelHotel: 'Votre chambre à {0} : {1}',
  cancelFlight:
    'Le remboursement d’un vol dépend du tarif. Une collègue le calcule et écrit aujourd’hui à {0}. Rien n’est annulé sans votre accord.',
  refunded: 'Ce voyage a été annulé et l’argent est en route vers votre carte.',
  thanks: 'Avec plaisir. Bon voyage !',
  passOn: 'Je ne le sais pas moi-même, je transmets. Une collègue écrit à {0} sous 24 heures.',
  passOnUnknown:
    'Je ne le sais pas moi-même. Donnez-moi votre numéro de réservation et une collègue vous écrira.',
};

/**
 * Speaks to the traveller with the informal “tu”, where German and French use the formal address,
 * so new sentences should keep to it. passOn names in {0} whom the colleague writes to, while
 * passOnUnknown takes no value and asks for the booking number instead. The chat test tells the
 * two apart by “Una collega scrive”, which only passOn contains. It gets there with a question
 * about a swimming pool, “C’è una piscina?”, which fits none of the patterns; adding a word to
 * them that matches it would change that answer.
 */
const it: ChatTexts = {
  title: 'Chat',
  role: 'Assistenza clienti',
  hello: 'Ciao {0}, sono Luca. Come posso aiutarti per il viaggio a {1}?',
  helloUnknown: 'Ciao, sono Luca. Di quale viaggio si tratta? Dimmi il numero di prenotazione.',
  helloSeveral: 'Ciao {0}, sono Luca. Di quale viaggio si tratta? Dimmi il numero di prenotazione: {1}.',
  questions: ['Quando parto?', 'Come faccio il check-in?', 'Che bagagli ho?', 'Posso cancellare?'],
  write: 'Scrivi un messaggio',
  send: 'Invia',
  terms: 'Termini e condizioni',
  help: 'Assistenza',
  ended: 'La conversazione è terminata.',
  offline: 'Il messaggio non è partito. Invialo di nuovo.',
  found: 'Grazie, ho davanti il tuo viaggio a {0}. Che cosa vuoi sapere?',
  notFound: 'Non trovo questa prenotazione con il tuo indirizzo e-mail. Controlla il numero.',
  askEmail: 'Grazie. E con quale indirizzo e-mail hai prenotato?',
  askNumber: 'Di quale viaggio si tratta? Dimmi il numero di prenotazione.',
  flight: 'Il tuo volo {0} parte il {1} alle {2} da {3}, terminal {4}. Atterra a {5} alle {6}, ora locale.',
  flightBack: 'Il ritorno è il {0} alle {1} da {2}.',
  stay: 'La tua camera a {0} è pronta dal {1}, ore 15, al {2}, ore 11.',
  checkInDone:
    'Il check-in lo facciamo noi. Le carte d’imbarco del prossimo volo sono nell’app, in «I miei viaggi».',
  checkInLater:
    'Il check-in lo facciamo noi. Le carte d’imbarco saranno nell’app, in «I miei viaggi», dal {0}.',
  checkInOpens: 'Il check-in di {0} apre il {1} alle {2}. L’app ti guida, in «I miei viaggi».',
  checkInOpen:
    'Il check-in di {0} è aperto. Tocca «Check-in» sul volo, in «I miei viaggi», e tieni pronto il codice {1}.',
  checkInClosed: 'Il check-in online è chiuso. Vai al banco di {0} in aeroporto.',
  checkInHotel: 'Fai il check-in alla reception di {0} dalle 15. Il tuo codice è {1}.',
  luggage: 'Ognuno ha una borsa piccola. ',
  luggageCabin: 'È incluso anche un bagaglio a mano fino a 10 kg. ',
  luggageChecked: 'Bagagli da stiva da 23 kg nella tua prenotazione: {0}.',
  luggageNone: 'Non ci sono ancora bagagli da stiva. Puoi aggiungerli nell’app, nei dettagli del volo.',
  cancelHotel: 'La tua camera a {0}: {1}',
  cancelFlight:
    'Il rimborso di un volo dipende dalla tariffa. Una collega lo calcola e scrive oggi a {0}. Prima non si cancella niente.',
  refunded: 'Questo viaggio è stato cancellato e i soldi stanno tornando sulla tua carta.',
  thanks: 'Di niente. Buon viaggio!',
  passOn: 'Questo non lo so, lo inoltro. Una collega scrive a {0} entro 24 ore.',
  passOnUnknown: 'Questo non lo so. Se mi dici il numero di prenotazione, una collega ti scrive.',
};

/** The languages of the app; others are answered in English. */
const texts: Readonly<Partial<Record<Language, ChatTexts>>> = { en, de, fr, it };

/**
 * Falls back for the whole set and not sentence by sentence, so one set never mixes two languages.
 * The table is Partial, which makes the lookup possibly undefined, and ?? turns that into a
 * certain result. A new language needs its set, its entry in the table and its words in the
 * patterns below. Short words there stand between word boundaries, so that “wo” is not found in
 * “would” or “two”. The patterns have no g flag, so test() keeps no position from one question to
 * the next.
 */
export const chatTexts = (language: Language): ChatTexts => texts[language] ?? en;

/** What a question is about, by words that its askers use in any of the languages. */
export const topics = {
  checkIn: /\bcheck|eincheck|bordkart|boarding|enregistr|embarquement|imbarco/i,
  luggage: /luggage|baggage|\bbags?\b|suitcase|gep[äa]ck|koffer|tasche|bagage|valise|bagagl|valig|borsa/i,
  cancellation: /cancel|refund|storn|erstatt|annul|rembours|rimbors/i,
  time: /when|what time|where|leave|depart|flight|hotel|wann|wohin|\bwo\b|abflug|flieg|quand|\boù\b|\bvol\b|pars|d[ée]part|quando|dove|parto|parte|volo/i,
  thanks: /thank|danke|merci|grazie/i,
} as const;
