import type { Language } from '../world/languages';

/** The languages of the app: the others read English. */
const columns: readonly Language[] = ['en', 'de', 'fr', 'it'];
type Row = readonly [en: string, de: string, fr: string, it: string];

// biome-ignore format: a table reads best with a text a line
const rows = {
  double: ['Double room', 'Doppelzimmer', 'Chambre double', 'Camera matrimoniale'],
  twin: ['Twin room', 'Zweibettzimmer', 'Chambre à deux lits', 'Camera a due letti'],
  superior: ['Superior room', 'Superior-Zimmer', 'Chambre supérieure', 'Camera superior'],
  family: ['Family room', 'Familienzimmer', 'Chambre familiale', 'Camera familiare'],
  suite: ['Suite with living room', 'Suite mit Wohnzimmer', 'Suite avec salon', 'Suite con soggiorno'],
  doubleText: ['One large bed, a desk and a window to the courtyard.', 'Ein großes Bett, ein Schreibtisch und ein Fenster zum Hof.', 'Un grand lit, un bureau et une fenêtre sur cour.', 'Un letto grande, una scrivania e una finestra sul cortile.'],
  twinText: ['Two single beds that can be pushed together.', 'Zwei Einzelbetten, die sich zusammenschieben lassen.', 'Deux lits simples qui peuvent être rapprochés.', 'Due letti singoli che si possono unire.'],
  superiorText: ['More space, a seat by the window and room for an extra bed.', 'Mehr Platz, ein Sessel am Fenster und Raum für ein Zustellbett.', 'Plus d’espace, un fauteuil près de la fenêtre et de la place pour un lit d’appoint.', 'Più spazio, una poltrona alla finestra e posto per un letto aggiuntivo.'],
  familyText: ['A double bed and a second room with three beds.', 'Ein Doppelbett und ein zweites Zimmer mit drei Betten.', 'Un lit double et une deuxième pièce avec trois lits.', 'Un letto matrimoniale e una seconda stanza con tre letti.'],
  suiteText: ['A bedroom, a living room with a sofa bed and the best view of the house.', 'Ein Schlafzimmer, ein Wohnzimmer mit Schlafsofa und die beste Aussicht des Hauses.', 'Une chambre, un salon avec canapé-lit et la plus belle vue de la maison.', 'Una camera, un soggiorno con divano letto e la vista più bella della casa.'],

  airConditioning: ['Air conditioning', 'Klimaanlage', 'Climatisation', 'Aria condizionata'],
  bathtub: ['Bathtub', 'Badewanne', 'Baignoire', 'Vasca da bagno'],
  privateBathroom: ['Private bathroom', 'Eigenes Bad', 'Salle de bains privée', 'Bagno privato'],
  sharedBathroom: ['Shared bathroom', 'Gemeinschaftsbad', 'Salle de bains commune', 'Bagno in comune'],
  soundproofed: ['Soundproofed', 'Schallgedämmt', 'Insonorisée', 'Insonorizzata'],
  tv: ['Flat-screen TV', 'Flachbildfernseher', 'Télévision à écran plat', 'TV a schermo piatto'],
  view: ['View', 'Aussicht', 'Vue', 'Vista'],
  seaView: ['Sea view', 'Meerblick', 'Vue sur mer', 'Vista mare'],
  hairdryer: ['Hairdryer', 'Haartrockner', 'Sèche-cheveux', 'Asciugacapelli'],
  safe: ['Safe', 'Safe', 'Coffre-fort', 'Cassaforte'],
  kettle: ['Kettle with tea and coffee', 'Wasserkocher mit Tee und Kaffee', 'Bouilloire avec thé et café', 'Bollitore con tè e caffè'],

  wifi: ['Free Wi-Fi', 'Kostenloses WLAN', 'Wi-Fi gratuit', 'Wi-Fi gratuito'],
  pets: ['Pets allowed', 'Haustiere erlaubt', 'Animaux acceptés', 'Animali ammessi'],
  accessible: ['Accessible by wheelchair', 'Rollstuhlgerecht', 'Accessible en fauteuil roulant', 'Accessibile in sedia a rotelle'],
  lift: ['Lift', 'Aufzug', 'Ascenseur', 'Ascensore'],
  parking: ['Car park', 'Parkplatz', 'Parking', 'Parcheggio'],
  pool: ['Outdoor pool', 'Außenpool', 'Piscine extérieure', 'Piscina all’aperto'],
  towels: ['Pool towels', 'Pooltücher', 'Serviettes de piscine', 'Teli da piscina'],
  cots: ['Cots', 'Babybetten', 'Lits bébé', 'Culle'],
  playground: ['Playground', 'Spielplatz', 'Aire de jeux', 'Area giochi'],
  spa: ['Spa and sauna', 'Wellnessbereich und Sauna', 'Spa et sauna', 'Spa e sauna'],
  massage: ['Massages', 'Massagen', 'Massages', 'Massaggi'],
  adultsOnly: ['Guests from 16 years', 'Gäste ab 16 Jahren', 'Clients à partir de 16 ans', 'Ospiti dai 16 anni'],
  entertainment: ['Evening entertainment', 'Abendprogramm', 'Animations en soirée', 'Intrattenimento serale'],
  bicycles: ['Bicycles', 'Fahrräder', 'Vélos', 'Biciclette'],
  disinfectant: ['Hand sanitiser', 'Händedesinfektion', 'Gel hydroalcoolique', 'Gel igienizzante'],
  contactless: ['Contactless check-in', 'Kontaktloser Check-in', 'Enregistrement sans contact', 'Check-in senza contatto'],
  sharedKitchen: ['Kitchen for guests', 'Küche für Gäste', 'Cuisine pour les clients', 'Cucina per gli ospiti'],
  restaurant: ['Restaurant', 'Restaurant', 'Restaurant', 'Ristorante'],
  bar: ['Bar', 'Bar', 'Bar', 'Bar'],
  breakfast: ['Breakfast buffet', 'Frühstücksbuffet', 'Petit déjeuner buffet', 'Colazione a buffet'],
  reception: ['24-hour reception', 'Rezeption rund um die Uhr', 'Réception 24 h/24', 'Reception 24 ore su 24'],
  luggage: ['Luggage storage', 'Gepäckaufbewahrung', 'Bagagerie', 'Deposito bagagli'],
  cleaning: ['Daily cleaning', 'Tägliche Reinigung', 'Ménage quotidien', 'Pulizia quotidiana'],
  laundry: ['Laundry', 'Wäscherei', 'Blanchisserie', 'Lavanderia'],
  meetingRooms: ['Meeting rooms', 'Tagungsräume', 'Salles de réunion', 'Sale riunioni'],
  streaming: ['Streaming on the TV', 'Streaming am Fernseher', 'Streaming sur la télévision', 'Streaming sulla TV'],
  smokeFree: ['No smoking', 'Nichtraucherhaus', 'Non-fumeur', 'Vietato fumare'],
  english: ['English', 'Englisch', 'Anglais', 'Inglese'],
  local: ['The language of the country', 'Landessprache', 'Langue du pays', 'Lingua del posto'],

  general: ['A {0}-star house with {1} rooms, run by people who like to have guests. Guests praise the staff and the quiet nights.', 'Ein Haus mit {0} Sternen und {1} Zimmern, geführt von Menschen, die gern Gäste haben. Gelobt werden das Personal und die ruhigen Nächte.', 'Un établissement {0} étoiles de {1} chambres, tenu par des gens qui aiment recevoir. Les clients apprécient le personnel et le calme la nuit.', 'Una struttura a {0} stelle con {1} camere, gestita da persone che amano ospitare. Gli ospiti apprezzano il personale e la tranquillità notturna.'],
  location: ['{0} from the centre of {1}. Shops and a bus stop are around the corner.', '{0} vom Zentrum von {1}. Geschäfte und eine Bushaltestelle sind um die Ecke.', 'À {0} du centre de {1}. Des commerces et un arrêt de bus se trouvent au coin de la rue.', 'A {0} dal centro di {1}. Negozi e una fermata dell’autobus sono dietro l’angolo.'],
  beach: ['The beach is {0} m away.', 'Zum Strand sind es {0} m.', 'La plage est à {0} m.', 'La spiaggia dista {0} m.'],
  rooms: ['All rooms have their own bathroom, blackout curtains and a desk.', 'Alle Zimmer haben ein eigenes Bad, Verdunkelungsvorhänge und einen Schreibtisch.', 'Toutes les chambres disposent d’une salle de bains, de rideaux occultants et d’un bureau.', 'Tutte le camere hanno bagno privato, tende oscuranti e scrivania.'],
  restaurantText: ['Breakfast from 7:00 to 10:30. In the evening the kitchen cooks dishes of the region.', 'Frühstück von 7:00 bis 10:30 Uhr. Abends kocht die Küche Gerichte der Region.', 'Petit déjeuner de 7 h à 10 h 30. Le soir, la cuisine propose des plats de la région.', 'Colazione dalle 7:00 alle 10:30. La sera la cucina propone piatti della regione.'],
  cancellationPolicy: ['What a cancellation costs depends on the room: it is shown before you book.', 'Was eine Stornierung kostet, hängt vom Zimmer ab: Es steht vor der Buchung dabei.', 'Les frais d’annulation dépendent de la chambre : ils sont indiqués avant la réservation.', 'Il costo della cancellazione dipende dalla camera: è indicato prima della prenotazione.'],
  paymentIncluded: ['The city tax is included in the price.', 'Die Kurtaxe ist im Preis enthalten.', 'La taxe de séjour est comprise dans le prix.', 'La tassa di soggiorno è inclusa nel prezzo.'],
  payment: ['A city tax is paid at the hotel, in cash or by card.', 'Die Kurtaxe wird im Hotel bezahlt, bar oder mit Karte.', 'La taxe de séjour se règle à l’hôtel, en espèces ou par carte.', 'La tassa di soggiorno si paga in hotel, in contanti o con carta.'],
  other: ['Please bring an identity card or a passport. If you arrive after 22:00, call ahead.', 'Bitte bringen Sie Personalausweis oder Reisepass mit. Kommen Sie nach 22:00 Uhr an, rufen Sie vorher an.', 'Merci de présenter une pièce d’identité. Si vous arrivez après 22 h, appelez à l’avance.', 'Si prega di portare un documento d’identità. Se arriva dopo le 22:00, chiami prima.'],

  transfer: ['Airport transfer included', 'Flughafentransfer inklusive', 'Transfert aéroport inclus', 'Trasferimento aeroportuale incluso'],
  transferText: ['One way, on the day of arrival', 'Einfache Fahrt am Anreisetag', 'Aller simple, le jour de l’arrivée', 'Solo andata, il giorno dell’arrivo'],
  spaAccess: ['Spa access included', 'Spa-Eintritt inklusive', 'Accès au spa inclus', 'Accesso alla spa incluso'],
  spaAccessText: ['Every day from 10:00 to 20:00', 'Täglich von 10:00 bis 20:00 Uhr', 'Tous les jours de 10 h à 20 h', 'Tutti i giorni dalle 10:00 alle 20:00'],
  welcome: ['Welcome drink', 'Begrüßungsgetränk', 'Boisson de bienvenue', 'Drink di benvenuto'],
  welcomeText: ['For everybody, at the bar', 'Für alle, an der Bar', 'Pour tous, au bar', 'Per tutti, al bar'],

  reviews: ['What guests say', 'Das sagen die Gäste', 'L’avis des clients', 'Cosa dicono gli ospiti'],
} satisfies Record<string, Row>;

export type HotelText = keyof typeof rows;

/** Sentences of guests, the friendliest first. */
export const guestWords: readonly Row[] = [
  [
    'We would come back tomorrow. The staff remembered our names from the second day on.',
    'Wir kämen morgen wieder. Ab dem zweiten Tag kannte das Personal unsere Namen.',
    'Nous y retournerions demain. Le personnel connaissait nos noms dès le deuxième jour.',
    'Ci torneremmo domani. Dal secondo giorno il personale conosceva i nostri nomi.',
  ],
  [
    'Spotless, quiet, and the best bed we have had in years.',
    'Blitzsauber, ruhig und das beste Bett seit Jahren.',
    'Impeccable, calme, et le meilleur lit depuis des années.',
    'Pulitissimo, silenzioso e il letto migliore da anni.',
  ],
  [
    'Breakfast alone is worth the stay.',
    'Allein das Frühstück ist den Aufenthalt wert.',
    'Le petit déjeuner vaut à lui seul le séjour.',
    'Solo la colazione vale il soggiorno.',
  ],
  [
    'Everything worth seeing is within a short walk.',
    'Alles Sehenswerte ist schnell zu Fuß erreicht.',
    'Tout ce qu’il faut voir est à quelques pas.',
    'Tutto ciò che vale la pena vedere è a pochi passi.',
  ],
  [
    'Good value. The room is smaller than in the pictures, but has all you need.',
    'Gutes Preis-Leistungs-Verhältnis. Das Zimmer ist kleiner als auf den Bildern, hat aber alles Nötige.',
    'Bon rapport qualité-prix. La chambre est plus petite que sur les photos, mais on y trouve tout.',
    'Buon rapporto qualità-prezzo. La camera è più piccola che nelle foto, ma c’è tutto il necessario.',
  ],
  [
    'Nice house, slow lift.',
    'Schönes Haus, langsamer Aufzug.',
    'Bel établissement, ascenseur lent.',
    'Bella struttura, ascensore lento.',
  ],
  [
    'The street is loud in the morning; ask for a room at the back.',
    'Morgens ist die Straße laut; nach einem Zimmer nach hinten fragen.',
    'La rue est bruyante le matin ; demandez une chambre sur cour.',
    'La mattina la strada è rumorosa; chiedete una camera sul retro.',
  ],
];

const inLanguage = (row: Row, language: Language) => row[Math.max(0, columns.indexOf(language))];

/** Names and descriptions of hotels in a traveller's language; "{0}" and so on take the values. */
export const hotelText = (language: Language, key: HotelText, ...values: (string | number)[]) =>
  values.reduce<string>(
    (text, value, index) => text.replace(`{${index}}`, String(value)),
    inLanguage(rows[key], language),
  );

export const guestWord = (language: Language, index: number) => inLanguage(guestWords[index], language);
