import type { Language } from '../world/languages';

type Section = readonly [title: string, text: string];

interface InfoTexts {
  readonly help: string;
  readonly terms: string;
  readonly flights: readonly Section[];
  readonly hotels: readonly Section[];
  readonly everything: readonly Section[];
  readonly conditions: readonly Section[];
}

const en: InfoTexts = {
  help: 'How can we help?',
  terms: 'Terms and conditions',
  flights: [
    [
      'How do I check in?',
      'Open your trip under My trips: it shows when the airline’s check-in opens and leads you there.',
    ],
    ['Can I add luggage?', 'Yes, in the details of your flight, up to the day before it leaves.'],
    [
      'My flight was moved',
      'We tell you by e-mail, and the new times are in the app. If they don’t suit you, write to us in the chat.',
    ],
  ],
  hotels: [
    [
      'When can I enter my room?',
      'Usually from 3 pm. The times of your hotel are in the details of your booking.',
    ],
    ['Can I cancel my room?', 'The details of your booking say until when it is free of charge.'],
  ],
  everything: [
    [
      'Where is my confirmation?',
      'In your inbox, and in the app under My trips. Sign in with the e-mail address you booked with.',
    ],
    ['How do I get an invoice?', 'Open your booking and choose Invoice.'],
  ],
  conditions: [
    ['What we do', 'We arrange flights, hotels and further services between you and those who provide them.'],
    ['Prices', 'The price you see before you pay includes taxes and fees. City taxes are paid at the hotel.'],
    [
      'Changes and cancellation',
      'The conditions of your fare or your room apply. You read them before you book.',
    ],
    ['This is a demonstration', 'Nothing is booked, and no money changes hands.'],
  ],
};

const de: InfoTexts = {
  help: 'Wie können wir helfen?',
  terms: 'Allgemeine Geschäftsbedingungen',
  flights: [
    [
      'Wie checke ich ein?',
      'Öffnen Sie Ihre Reise unter „Meine Reisen“: Dort steht, wann der Check-in der Airline öffnet, und Sie kommen direkt dorthin.',
    ],
    ['Kann ich Gepäck hinzufügen?', 'Ja, in den Details Ihres Fluges, bis zum Tag vor dem Abflug.'],
    [
      'Mein Flug wurde verlegt',
      'Wir schreiben Ihnen eine E-Mail, und die neuen Zeiten stehen in der App. Passen sie nicht, schreiben Sie uns im Chat.',
    ],
  ],
  hotels: [
    [
      'Wann kann ich ins Zimmer?',
      'Meist ab 15 Uhr. Die Zeiten Ihres Hotels stehen in den Details Ihrer Buchung.',
    ],
    ['Kann ich mein Zimmer stornieren?', 'Die Details Ihrer Buchung sagen, bis wann es kostenlos ist.'],
  ],
  everything: [
    [
      'Wo ist meine Bestätigung?',
      'In Ihrem Postfach und in der App unter „Meine Reisen“. Melden Sie sich mit der E-Mail-Adresse der Buchung an.',
    ],
    ['Wie bekomme ich eine Rechnung?', 'Öffnen Sie Ihre Buchung und wählen Sie „Rechnung“.'],
  ],
  conditions: [
    ['Was wir tun', 'Wir vermitteln Flüge, Hotels und weitere Leistungen zwischen Ihnen und den Anbietern.'],
    ['Preise', 'Der Preis vor dem Bezahlen enthält Steuern und Gebühren. Die Kurtaxe zahlen Sie im Hotel.'],
    [
      'Änderung und Storno',
      'Es gelten die Bedingungen Ihres Tarifs oder Ihres Zimmers. Sie lesen sie vor der Buchung.',
    ],
    ['Dies ist eine Vorführung', 'Nichts wird gebucht, und kein Geld fließt.'],
  ],
};

const es: InfoTexts = {
  help: '¿Cómo podemos ayudarte?',
  terms: 'Términos y condiciones',
  flights: [
    [
      '¿Cómo hago el check-in?',
      'Abre tu viaje en «Mis viajes»: verás cuándo abre el check-in de la aerolínea y podrás ir directamente.',
    ],
    ['¿Puedo añadir equipaje?', 'Sí, en los detalles del vuelo, hasta el día antes de salir.'],
    [
      'Han cambiado mi vuelo',
      'Te avisamos por correo y los nuevos horarios están en la app. Si no te van bien, escríbenos por el chat.',
    ],
  ],
  hotels: [
    [
      '¿Cuándo puedo entrar en la habitación?',
      'Normalmente desde las 15 h. El horario de tu hotel está en los detalles de la reserva.',
    ],
    ['¿Puedo cancelar la habitación?', 'Los detalles de la reserva dicen hasta cuándo es gratis.'],
  ],
  everything: [
    [
      '¿Dónde está mi confirmación?',
      'En tu correo y en la app, en «Mis viajes». Inicia sesión con el correo de la reserva.',
    ],
    ['¿Cómo consigo una factura?', 'Abre tu reserva y elige «Factura».'],
  ],
  conditions: [
    ['Qué hacemos', 'Intermediamos vuelos, hoteles y otros servicios entre tú y quienes los prestan.'],
    ['Precios', 'El precio antes de pagar incluye impuestos y tasas. La tasa turística se paga en el hotel.'],
    [
      'Cambios y cancelación',
      'Se aplican las condiciones de tu tarifa o habitación. Las lees antes de reservar.',
    ],
    ['Esto es una demostración', 'No se reserva nada ni se mueve dinero.'],
  ],
};

const fr: InfoTexts = {
  help: 'Comment pouvons-nous vous aider ?',
  terms: 'Conditions générales',
  flights: [
    [
      'Comment m’enregistrer ?',
      'Ouvrez votre voyage sous « Mes voyages » : vous y voyez quand l’enregistrement ouvre et y accédez directement.',
    ],
    ['Puis-je ajouter un bagage ?', 'Oui, dans les détails du vol, jusqu’à la veille du départ.'],
    [
      'Mon vol a été déplacé',
      'Nous vous écrivons et les nouveaux horaires sont dans l’application. S’ils ne conviennent pas, écrivez-nous dans le chat.',
    ],
  ],
  hotels: [
    [
      'Quand puis-je entrer dans ma chambre ?',
      'En général à partir de 15 h. Les horaires de l’hôtel sont dans les détails de la réservation.',
    ],
    ['Puis-je annuler ma chambre ?', 'Les détails de la réservation disent jusqu’à quand c’est gratuit.'],
  ],
  everything: [
    [
      'Où est ma confirmation ?',
      'Dans votre boîte mail et dans l’application, sous « Mes voyages ». Connectez-vous avec l’adresse de la réservation.',
    ],
    ['Comment obtenir une facture ?', 'Ouvrez la réservation et choisissez « Facture ».'],
  ],
  conditions: [
    [
      'Notre rôle',
      'Nous vendons des vols, des hôtels et d’autres services pour le compte de ceux qui les fournissent.',
    ],
    [
      'Prix',
      'Le prix affiché avant le paiement comprend taxes et frais. La taxe de séjour se paie à l’hôtel.',
    ],
    [
      'Modification et annulation',
      'Les conditions de votre tarif ou de votre chambre s’appliquent. Vous les lisez avant de réserver.',
    ],
    ['Ceci est une démonstration', 'Rien n’est réservé et aucun argent ne circule.'],
  ],
};

const it: InfoTexts = {
  help: 'Come possiamo aiutarti?',
  terms: 'Termini e condizioni',
  flights: [
    [
      'Come faccio il check-in?',
      'Apri il viaggio in «I miei viaggi»: vedi quando apre il check-in della compagnia e ci arrivi direttamente.',
    ],
    ['Posso aggiungere un bagaglio?', 'Sì, nei dettagli del volo, fino al giorno prima della partenza.'],
    [
      'Il mio volo è stato spostato',
      'Ti scriviamo e i nuovi orari sono nell’app. Se non vanno bene, scrivici in chat.',
    ],
  ],
  hotels: [
    [
      'Quando posso entrare in camera?',
      'Di solito dalle 15. Gli orari dell’hotel sono nei dettagli della prenotazione.',
    ],
    ['Posso cancellare la camera?', 'I dettagli della prenotazione dicono fino a quando è gratis.'],
  ],
  everything: [
    [
      'Dov’è la mia conferma?',
      'Nella tua posta e nell’app, in «I miei viaggi». Accedi con l’e-mail della prenotazione.',
    ],
    ['Come ottengo una fattura?', 'Apri la prenotazione e scegli «Fattura».'],
  ],
  conditions: [
    ['Che cosa facciamo', 'Facciamo da intermediari tra te e chi offre voli, hotel e altri servizi.'],
    [
      'Prezzi',
      'Il prezzo prima del pagamento comprende tasse e costi. La tassa di soggiorno si paga in hotel.',
    ],
    [
      'Modifiche e cancellazione',
      'Valgono le condizioni della tariffa o della camera. Le leggi prima di prenotare.',
    ],
    ['Questa è una dimostrazione', 'Non si prenota nulla e non si muove denaro.'],
  ],
};

const pt: InfoTexts = {
  help: 'Como podemos ajudar?',
  terms: 'Termos e condições',
  flights: [
    [
      'Como faço o check-in?',
      'Abra a viagem em «As minhas viagens»: mostra quando abre o check-in da companhia e leva-o até lá.',
    ],
    ['Posso acrescentar bagagem?', 'Sim, nos detalhes do voo, até à véspera da partida.'],
    [
      'O meu voo foi alterado',
      'Avisamos por e-mail e os novos horários estão na aplicação. Se não servirem, escreva-nos no chat.',
    ],
  ],
  hotels: [
    [
      'Quando posso entrar no quarto?',
      'Normalmente a partir das 15h. O horário do hotel está nos detalhes da reserva.',
    ],
    ['Posso cancelar o quarto?', 'Os detalhes da reserva dizem até quando é gratuito.'],
  ],
  everything: [
    [
      'Onde está a minha confirmação?',
      'No seu e-mail e na aplicação, em «As minhas viagens». Inicie sessão com o e-mail da reserva.',
    ],
    ['Como obtenho uma fatura?', 'Abra a reserva e escolha «Fatura».'],
  ],
  conditions: [
    ['O que fazemos', 'Intermediamos voos, hotéis e outros serviços entre si e quem os presta.'],
    ['Preços', 'O preço antes do pagamento inclui impostos e taxas. A taxa turística paga-se no hotel.'],
    [
      'Alterações e cancelamento',
      'Aplicam-se as condições da sua tarifa ou do seu quarto. Pode lê-las antes de reservar.',
    ],
    ['Isto é uma demonstração', 'Nada é reservado e nenhum dinheiro muda de mãos.'],
  ],
};

export const infoTexts: Readonly<Record<Language, InfoTexts>> = { en, de, es, fr, it, pt };
