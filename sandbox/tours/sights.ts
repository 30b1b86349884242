/*
 * Offers things to do at a place, sorted by what a traveller is interested in. Ten cities have
 * sights of their own, found by their English name. Any other place can be served in two steps:
 * its scenery gives a kind through the small lookup table, and the kind gives suggestions general
 * enough for every place like it, with "{0}" standing where the place's name belongs. Both tables
 * share one shape, so code that has picked an entry can treat them alike, apart from that
 * placeholder, which the city entries don't use. Everything here is constant data, with no state
 * and no order of calls to keep.
 */
import type { Scenery } from '../world/cities';

/** What travellers are interested in, as the app calls it. */
export const interests = ['Art & Culture', 'Family', 'Food & Drink', 'Nightlife', 'Shopping'] as const;
/**
 * Derived from the array, so the list that exists at run time and the type can't drift apart. This
 * needs the "as const" above: without it the type would widen to string, and the tables below
 * would no longer be checked for missing or misspelt interests. A sixth interest stops the
 * compiler until each of the ten cities and three kinds has a list for it. The strings are keys
 * and wire values at once: the tour test sends "Food & Drink" as its category exactly as written
 * here, so a new spelling has to reach whoever sends it too.
 */
export type Interest = (typeof interests)[number];

/**
 * The labels in the tuple are only documentation. Both parts are strings, so a pair with its name
 * and description swapped still compiles and would show the long text as the title. In the table
 * for kinds, "{0}" can stand in either part: "The old quarter of {0}" is a name, "See {0} from the
 * water." a description. Whoever fills it in has to treat both, so that Faro gives "See Faro from
 * the water." The pair is readonly because the tables are shared by the whole process: build a new
 * pair instead of writing the name into this one.
 */
export type Sight = readonly [name: string, description: string];
/**
 * Each interest must be present, but the type says nothing about how many sights it has: an empty
 * list would compile. As the tables stand, a city has three for each interest and a kind has four,
 * so a single interest spread over two days leaves at most two a day without repeating. The city
 * table is keyed by plain string, so under the compiler's default settings a lookup is typed as
 * found even when it isn't: "Faro" or "Roma" gives undefined at run time. Check the result, and
 * bring a name to the English spelling of the keys before looking it up.
 */
type Sights = Readonly<Record<Interest, readonly Sight[]>>;

// biome-ignore format: a table reads best with a sight a line
export const sightsOfCities: Readonly<Record<string, Sights>> = {
  Rome: {
    'Art & Culture': [
      ['Colosseum and Roman Forum', 'Walk through the arena of the gladiators, then on to the temples where the city was ruled. Book a time slot.'],
      ['Borghese Gallery', 'Bernini’s marble seems to move in this villa in the park. Visits last two hours.'],
      ['Pantheon', 'Stand below the open eye of a dome that has been there for nearly 1,900 years.'],
    ],
    Family: [
      ['Villa Borghese', 'Hire a four-wheeled bicycle, row on the little lake and have a picnic under the pines.'],
      ['Explora', 'A museum to touch: children cook, build and broadcast in a town of their own size.'],
      ['Castel Sant’Angelo', 'Climb the ramp of an emperor’s tomb to the terrace with the angel.'],
    ],
    'Food & Drink': [
      ['Testaccio market', 'Try a sandwich with slow-cooked beef at one of the stalls and fresh pasta next door.'],
      ['Trattorias of Trastevere', 'Order cacio e pepe in one of the narrow streets and stay until the lamps are lit.'],
      ['Campo de’ Fiori', 'Fruit and flowers in the morning, an aperitif in the evening.'],
    ],
    Nightlife: [
      ['Ponte Sisto and Trastevere', 'Begin on the bridge with the young Romans, then follow the music.'],
      ['Bars of Pigneto', 'Small concerts and good wine in a former railway quarter.'],
      ['Trevi Fountain at midnight', 'The coaches have left, and the water is loud.'],
    ],
    Shopping: [
      ['Via del Corso', 'A mile of shops from Piazza del Popolo to Piazza Venezia.'],
      ['Via dei Condotti', 'The great fashion houses, with the Spanish Steps at the end of the street.'],
      ['Monti', 'Workshops, second-hand clothes and young jewellers.'],
    ],
  },
  London: {
    'Art & Culture': [
      ['British Museum', 'The Rosetta Stone and the Parthenon sculptures, free of charge.'],
      ['Tate Modern', 'Modern art in a power station, with a view of St Paul’s from the top floor.'],
      ['Tower of London', 'Crown jewels, ravens and a thousand years of intrigue.'],
    ],
    Family: [
      ['Natural History Museum', 'A blue whale hangs over the great hall, and a dinosaur roars next door.'],
      ['Greenwich by boat', 'Sail down the Thames and stand with one foot in the east and one in the west.'],
      ['Diana Memorial Playground', 'A pirate ship to climb, in Kensington Gardens.'],
    ],
    'Food & Drink': [
      ['Borough Market', 'Oysters, cheese toasties and cakes below the railway arches.'],
      ['Brick Lane', 'Curry for lunch and a salt-beef bagel at any hour.'],
      ['Afternoon tea in Piccadilly', 'Scones with clotted cream, three tiers high.'],
    ],
    Nightlife: [
      ['A show in the West End', 'Same-day tickets are sold at the booth on Leicester Square.'],
      ['Jazz in Soho', 'Small stages below street level, with a late second set.'],
      ['South Bank after dark', 'Street musicians, bars and the lights of the city in the river.'],
    ],
    Shopping: [
      ['Carnaby Street', 'Small brands in the streets behind the big ones.'],
      ['Portobello Road', 'Antiques between pastel houses; Saturday is the day.'],
      ['Covent Garden', 'Shops in the old flower market, with acrobats outside.'],
    ],
  },
  Paris: {
    'Art & Culture': [
      ['Louvre', 'Choose one wing and enjoy it; the Mona Lisa is in the Denon wing.'],
      ['Musée d’Orsay', 'Monet, Degas and van Gogh in a railway station by the Seine.'],
      ['Sainte-Chapelle', 'Fifteen windows of coloured glass, best on a sunny morning.'],
    ],
    Family: [
      ['Luxembourg Gardens', 'Sailing boats on the pond, puppets and an old carousel.'],
      ['Jardin des Plantes', 'Dinosaur bones, greenhouses and a small zoo.'],
      ['Eiffel Tower', 'Take the stairs to the second floor and let the children count them.'],
    ],
    'Food & Drink': [
      ['Marché des Enfants Rouges', 'Lunch from many countries in the oldest covered market of the city.'],
      ['Rue Cler', 'Cheese, bread and fruit for a picnic by the tower.'],
      ['A bistro in the 11th', 'Short menus on a blackboard, and a carafe of wine.'],
    ],
    Nightlife: [
      ['Canal Saint-Martin', 'Bring a bottle and sit by the water, as half the quarter does.'],
      ['Pigalle', 'Cocktail bars and concert halls below Montmartre.'],
      ['The Seine by night', 'Every bridge is lit, and the tower glitters at each full hour.'],
    ],
    Shopping: [
      ['Le Marais', 'Young designers in old courtyards, open on Sundays too.'],
      ['Galeries Lafayette', 'A glass dome over ten floors, and a free view from the roof.'],
      ['Covered passages', 'Stamps, toys and books under the glass roofs of the 2nd arrondissement.'],
    ],
  },
  Barcelona: {
    'Art & Culture': [
      ['Sagrada Família', 'Gaudí’s columns branch like trees. The light is warmest in the afternoon.'],
      ['Picasso Museum', 'How a boy who could paint like the masters found his own way.'],
      ['Palau de la Música Catalana', 'A concert hall of glass and roses; visits by day, music at night.'],
    ],
    Family: [
      ['Park Güell', 'Benches of broken tiles and a dragon that guards the stairs.'],
      ['Barceloneta beach', 'Sand castles, and an ice cream on the way back.'],
      ['Montjuïc by cable car', 'Float up to the castle above the harbour.'],
    ],
    'Food & Drink': [
      ['Boqueria market', 'Come early, sit at a counter and point at what looks good.'],
      ['Tapas in El Born', 'A bite here, a glass there: nobody stays in one place.'],
      ['Vermouth in Gràcia', 'The hour before lunch, on a small square.'],
    ],
    Nightlife: [
      ['El Born', 'Bars in medieval lanes, busy from eleven.'],
      ['Clubs by Port Olímpic', 'Dancing a few steps from the sea.'],
      ['Bunkers del Carmel', 'The whole city at sunset, from an old gun site on a hill.'],
    ],
    Shopping: [
      ['Passeig de Gràcia', 'Fashion between two houses by Gaudí.'],
      ['Gothic Quarter', 'Espadrilles, fans and chocolate in the oldest streets.'],
      ['Els Encants', 'A flea market below a mirrored roof.'],
    ],
  },
  'New York': {
    'Art & Culture': [
      ['Metropolitan Museum', 'An Egyptian temple, armour and a roof garden above the park.'],
      ['Museum of Modern Art', 'The Starry Night, and what came after it.'],
      ['Ellis Island', 'Where twelve million people arrived. The boat passes the Statue of Liberty.'],
    ],
    Family: [
      ['Central Park', 'Row on the lake, then ride the carousel.'],
      ['American Museum of Natural History', 'Dinosaurs and a planetarium.'],
      ['Staten Island Ferry', 'The best view of the harbour, free of charge.'],
    ],
    'Food & Drink': [
      ['Chelsea Market', 'Lobster, tacos and brownies in a former biscuit factory.'],
      ['Lower East Side delis', 'Pastrami on rye, higher than it is wide.'],
      ['Chinatown', 'Dumplings for lunch and egg tarts for later.'],
    ],
    Nightlife: [
      ['A Broadway show', 'Cheap tickets for the evening are sold on Times Square.'],
      ['Jazz in Greenwich Village', 'Cellars where the great ones have played.'],
      ['Williamsburg', 'Roof bars with Manhattan on the other side of the river.'],
    ],
    Shopping: [
      ['SoHo', 'Big names and small galleries behind cast-iron fronts.'],
      ['Fifth Avenue', 'The windows alone are worth the walk.'],
      ['Brooklyn Flea', 'Records, lamps and old jeans at the weekend.'],
    ],
  },
  Madrid: {
    'Art & Culture': [
      ['Prado', 'Velázquez, Goya and Bosch; free for the last two hours of the day.'],
      ['Reina Sofía', 'Guernica fills a wall and silences the room.'],
      ['Royal Palace', 'Halls of velvet and porcelain above the river.'],
    ],
    Family: [
      ['Retiro Park', 'Hire a boat in front of the colonnade and look into the Crystal Palace.'],
      ['Casa de Campo by cable car', 'Over the treetops to a park with an amusement fair.'],
      ['Temple of Debod', 'A real Egyptian temple, and the best sunset in town.'],
    ],
    'Food & Drink': [
      ['San Miguel market', 'Small plates under a roof of iron and glass.'],
      ['Tapas in La Latina', 'Cava Baja has a bar at every door.'],
      ['Churros with chocolate', 'For breakfast, or after a long night.'],
    ],
    Nightlife: [
      ['Malasaña', 'Loud, friendly and open late.'],
      ['Flamenco', 'A small stage, a guitar and a lot of footwork.'],
      ['Roof bars of Gran Vía', 'See the avenue light up.'],
    ],
    Shopping: [
      ['El Rastro', 'The great flea market, on Sunday mornings.'],
      ['Salamanca', 'Elegant streets for elegant clothes.'],
      ['Fuencarral', 'Trainers, T-shirts and young Spanish brands.'],
    ],
  },
  Amsterdam: {
    'Art & Culture': [
      ['Rijksmuseum', 'The Night Watch, Vermeer and a library with spiral stairs.'],
      ['Van Gogh Museum', 'Two hundred of his paintings, in the order he made them.'],
      ['Anne Frank House', 'The rooms behind the bookcase. Tickets are sold weeks ahead.'],
    ],
    Family: [
      ['NEMO', 'Experiments on five floors in a green ship of a building.'],
      ['Canals by boat', 'Count the houseboats and duck under the bridges.'],
      ['Vondelpark', 'Playgrounds, pancakes and bicycles.'],
    ],
    'Food & Drink': [
      ['Albert Cuyp market', 'Warm stroopwafels and raw herring.'],
      ['Foodhallen', 'Twenty kitchens in a former tram depot.'],
      ['A brown café in the Jordaan', 'Old wood, small beers and bitterballen.'],
    ],
    Nightlife: [
      ['Leidseplein', 'Concerts in a former church, and bars all around.'],
      ['De Pijp', 'Where the city meets after work.'],
      ['NDSM wharf', 'Take the free ferry to the bars among the cranes.'],
    ],
    Shopping: [
      ['The Nine Streets', 'Small shops between the canals.'],
      ['Waterlooplein', 'A flea market for coats and records.'],
      ['Spiegelkwartier', 'Antiques and Delft tiles on the way to the museum.'],
    ],
  },
  Lisbon: {
    'Art & Culture': [
      ['Jerónimos Monastery', 'Ropes and corals carved in stone by the sailors’ city.'],
      ['Tile Museum', 'Five centuries of azulejos, and Lisbon before the earthquake.'],
      ['Gulbenkian Museum', 'A private collection from Egypt to Lalique, in a quiet garden.'],
    ],
    Family: [
      ['Oceanarium', 'Sharks, rays and sunfish in one great tank.'],
      ['Tram 28', 'Rattle up and down the hills; get on early.'],
      ['São Jorge Castle', 'Climb the walls and meet the peacocks.'],
    ],
    'Food & Drink': [
      ['Pastéis de Belém', 'Custard tarts, still warm, with cinnamon.'],
      ['Time for a ginjinha', 'Cherry liqueur in a tiny bar by Rossio.'],
      ['Grilled sardines in Alfama', 'On a terrace below the laundry.'],
    ],
    Nightlife: [
      ['Fado in Alfama', 'Lights go down, and nobody speaks.'],
      ['Bairro Alto', 'The bars are small, so the party is in the street.'],
      ['Pink Street', 'Dancing in old sailors’ bars by Cais do Sodré.'],
    ],
    Shopping: [
      ['Chiado', 'The oldest bookshop in the world and gloves made to measure.'],
      ['Feira da Ladra', 'A flea market behind São Vicente, on Tuesdays and Saturdays.'],
      ['LX Factory', 'Design and books below the bridge.'],
    ],
  },
  Venice: {
    'Art & Culture': [
      ['St Mark’s Basilica', 'Gold from floor to dome. Come early.'],
      ['Accademia', 'Titian, Tintoretto and Veronese at home.'],
      ['Doge’s Palace', 'From the great council’s hall over the Bridge of Sighs to the cells.'],
    ],
    Family: [
      ['Vaporetto line 1', 'The whole Grand Canal for the price of a bus.'],
      ['Murano', 'Watch a horse of glass being made in a minute.'],
      ['Lido', 'A real beach, a short boat trip away.'],
    ],
    'Food & Drink': [
      ['Rialto market', 'Fish of the lagoon, before noon.'],
      ['Cicchetti in Cannaregio', 'Small bites and a glass of white by the canal.'],
      ['Burano', 'Risotto and butter biscuits between coloured houses.'],
    ],
    Nightlife: [
      ['Campo Santa Margherita', 'Where students drink their spritz.'],
      ['A concert in a church', 'Vivaldi in his own city.'],
      ['St Mark’s Square at night', 'The orchestras play to an empty square.'],
    ],
    Shopping: [
      ['Mask makers of San Polo', 'Paper and glue, painted by hand.'],
      ['Mercerie', 'The old street of merchants, from the clock tower to Rialto.'],
      ['Libreria Acqua Alta', 'Books in bathtubs and a gondola.'],
    ],
  },
  Berlin: {
    'Art & Culture': [
      ['Museum Island', 'Nefertiti, and a boat trip around five museums.'],
      ['East Side Gallery', 'More than a kilometre of painted Wall.'],
      ['Reichstag dome', 'Walk up the spiral above the parliament. Free, with a booking.'],
    ],
    Family: [
      ['Natural History Museum', 'The tallest dinosaur skeleton in the world.'],
      ['Tempelhofer Feld', 'Fly a kite on the runway of a closed airport.'],
      ['Berlin Zoo', 'Giant pandas in the middle of the city.'],
    ],
    'Food & Drink': [
      ['Markthalle Neun', 'Street food on Thursday evenings.'],
      ['Currywurst', 'At a stand below the elevated railway.'],
      ['Turkish market', 'Olives, bread and fabrics by the canal, Tuesdays and Fridays.'],
    ],
    Nightlife: [
      ['Kreuzberg', 'From one bar to the next along Oranienstraße.'],
      ['Clubs by the Spree', 'They open late and close on Monday.'],
      ['Philharmonie', 'One of the great orchestras, in a golden tent.'],
    ],
    Shopping: [
      ['Mauerpark', 'A flea market with karaoke on Sundays.'],
      ['Hackesche Höfe', 'Eight courtyards full of small shops.'],
      ['Kurfürstendamm', 'The long avenue of the west, with KaDeWe at its end.'],
    ],
  },
};

/**
 * Coarser than the scenery on purpose of the texts: a suggestion has to hold for every place of
 * its kind, so "Fish by the harbour" may only stand where there is a sea. The type stays inside
 * this module, and other code meets it through the lookup below. A fourth kind makes the compiler
 * ask for its suggestions in the last table, but not for a scenery that leads to it; without one,
 * nothing in the lookup would ever choose the new texts.
 */
type PlaceKind = 'sea' | 'town' | 'nature';

/**
 * Covers each scenery, so a new one in the world's cities doesn't compile until it is given a kind
 * here, and a lookup by a valid scenery needs no fallback. Several sceneries share a kind: a
 * lagoon and a white village both lead to "sea", while a canal counts as "town". For example,
 * "savanna" gives "nature", whose Family list begins with "An easy trail". Before moving a scenery
 * to another kind, read that kind's texts as a whole: all of them, beaches and boat trips
 * included, are then offered for every place with that scenery.
 */
export const kindOf: Readonly<Record<Scenery, PlaceKind>> = {
  aurora: 'nature',
  beach: 'sea',
  canal: 'town',
  city: 'town',
  desert: 'nature',
  harbour: 'sea',
  lagoon: 'sea',
  mountains: 'nature',
  oldTown: 'town',
  savanna: 'nature',
  whiteVillage: 'sea',
};

/** True of every place of its kind: "{0}" is its name. */
// biome-ignore format: a table reads best with a sight a line
export const sightsOfKinds: Readonly<Record<PlaceKind, Sights>> = {
  sea: {
    'Art & Culture': [['The old quarter of {0}', 'Wander without a map; the streets lead down to the water.'], ['Local museum', 'How people here lived from the sea.'], ['The harbour', 'Fishing boats in the morning, stories in the afternoon.'], ['A church with a view', 'Sailors once looked for it from afar.']],
    Family: [['A day on the beach', 'Bring buckets, hats and time.'], ['A boat trip', 'See {0} from the water.'], ['Rock pools', 'Crabs and shells at low water. Put everything back.'], ['Ice cream on the promenade', 'As long as the way is.']],
    'Food & Drink': [['Fish by the harbour', 'Ask what came in this morning.'], ['The morning market', 'Fruit for the beach.'], ['A beach bar', 'Something cold, with your feet in the sand.'], ['Dinner with a view', 'Book a table for sunset.']],
    Nightlife: [['Sunset by the sea', 'The best seat costs nothing.'], ['Bars on the promenade', 'Music with a breeze.'], ['A night swim', 'Only where others swim too.'], ['Open-air cinema or concert', 'Ask at the hotel what is on this week.']],
    Shopping: [['Promenade shops', 'Sandals, linen and ceramics.'], ['Craft stalls', 'In the cool of the evening.'], ['Olive oil, salt or wine', 'Whatever the region is proud of.'], ['Swimwear', 'Somebody always forgets it.']],
  },
  town: {
    'Art & Culture': [['A walk through the centre of {0}', 'Begin on the main square and look up.'], ['The city museum', 'An hour there explains the rest of the visit.'], ['An old church', 'Quiet, cool and full of details.'], ['A gallery of local artists', 'Small, and often free.']],
    Family: [['The largest park of {0}', 'Playgrounds, shade and ice cream.'], ['A view from above', 'Climb the tower and find your hotel.'], ['Tram or bus to the last stop', 'See where people live, and ride back on the other side.'], ['A museum to touch', 'Most towns have one for children.']],
    'Food & Drink': [['The covered market', 'Lunch at a counter.'], ['Dinner where the locals go', 'Two streets behind the main square.'], ['Breakfast in a café', 'Stay for a second cup.'], ['A bakery', 'Try what you can’t pronounce.']],
    Nightlife: [['An evening in the theatre or a concert hall', 'Many sell the last seats cheaply.'], ['Bars of the student quarter', 'Busy until late.'], ['A walk by night', 'Façades are lit, and the streets are yours.'], ['Live music', 'Ask the barman where he goes.']],
    Shopping: [['The main shopping street', 'From the station to the old town.'], ['The flea market', 'Most towns have one at the weekend.'], ['A bookshop', 'Postcards and a novel set in {0}.'], ['Local designers', 'In the side streets, where rents are low.']],
  },
  nature: {
    'Art & Culture': [['The history of {0}', 'A small museum about the people of this landscape.'], ['A guided walk', 'With somebody who grew up here.'], ['Songs and stories', 'Many places invite guests to an evening of them.'], ['An old farm or camp', 'See how people lived here before there was power.']],
    Family: [['An easy trail', 'Half a day, with a picnic in the middle.'], ['Animals of the region', 'Look from afar, with field glasses.'], ['A ranger’s tour', 'Children get to ask first.'], ['Tracks in the ground', 'Who walked here last night?']],
    'Food & Drink': [['A country kitchen', 'Simple dishes, large plates.'], ['A picnic with a view', 'Bread, cheese and silence.'], ['Breakfast outdoors', 'The day begins early, and best with coffee.'], ['Something from the region', 'Honey, cheese, tea or dried meat.']],
    Nightlife: [['Stars over {0}', 'Far from city lights there are more of them.'], ['An evening by the fire', 'Stories and something warm.'], ['A night walk with a guide', 'Everything sounds closer.'], ['Early to bed', 'The sunrise is the show.']],
    Shopping: [['Craft workshops', 'Wool, wood and leather from around here.'], ['The village shop', 'Honey travels well.'], ['A market day', 'Once a week, everybody comes.'], ['Warm things', 'Made for this weather.']],
  },
};
