import { Color } from '../../tokens/color';
import type { IconShape } from './iconShapes';

/**
 * How a shape is drawn: as an outline, filled, as an outline with a light filling, as a filled badge whose inner
 * lines are cut out in white, or two shapes as one mark. A drawing may have a colour of its own, which it keeps where it isn't tinted.
 */
export type IconDrawing = {
  shape: IconShape;
  look: 'outline' | 'solid' | 'tinted' | 'badge' | 'duo';
  companion?: IconShape;
  color?: string;
};

const outline = (shape: IconShape, color?: string): IconDrawing => ({ shape, look: 'outline', color });
const solid = (shape: IconShape, color?: string): IconDrawing => ({ shape, look: 'solid', color });
const tinted = (shape: IconShape): IconDrawing => ({ shape, look: 'tinted' });
const badge = (shape: IconShape, color?: string): IconDrawing => ({ shape, look: 'badge', color });
const duo = (shape: IconShape, companion: IconShape): IconDrawing => ({ shape, companion, look: 'duo' });

/** Every icon of the app by name. A shape that is named for the first time is drawn by `node scripts/draw-icons.mjs`. */
const drawings = {
  // Headers and navigation
  atomsIconsAIconsNavbarBack: outline('arrow-left'),
  aIconsNavbarClose: outline('x'),
  close: outline('x'),
  atomsIconsAIconsClose12Black: outline('x'),
  aControlsDisclosureExpand24Ios: outline('chevron-down'),
  aControlsDisclosureExpand16: outline('chevron-down'),
  aControlsDisclosureLeft16: outline('chevron-right'),
  collapsible_arrow: outline('chevron-down'),
  rightArrowFill: outline('chevron-right'),
  downArrowFill: outline('chevron-down'),
  upArrowFill: outline('chevron-up'),
  show_more_up: outline('chevron-up'),
  arrowsHorizontal: outline('arrow-left-right'),
  swap: outline('arrow-up-down'),
  more: outline('ellipsis'),

  // Messages
  checkCircle: badge('circle-check', Color.success400),
  errorTriangle: badge('triangle-alert', Color.danger400),
  toast_info: badge('info', Color.info400),
  atomsIconsAIconsImportant: badge('circle-alert'),
  atomsIconsAIconsInfo: badge('info'),
  information: outline('info'),
  question: outline('circle-question-mark'),
  warning: outline('triangle-alert'),
  atomsIconsAIconsCheckmark: outline('check'),
  check: outline('check'),
  checkout_header_check: badge('circle-check'),
  'check-ol': outline('circle-check'),
  notIncluded: outline('ban'),
  offline: outline('wifi-off'),

  // Actions
  search: outline('search'),
  searchDetail: outline('search-check'),
  sort: outline('arrow-down-wide-narrow'),
  filters: outline('sliders-horizontal'),
  map: outline('map'),
  list: outline('list'),
  copy: outline('copy'),
  share: outline('share'),
  shareAndroid: outline('share-2'),
  trash: outline('trash-2'),
  edit: outline('pencil'),
  plus: outline('plus'),
  minus: outline('minus'),
  refresh: outline('refresh-cw'),
  download: outline('download'),
  send: solid('send-horizontal'),
  lock: outline('lock'),
  icon_visibilityOn: outline('eye'),
  icon_visibilityOff: outline('eye-off'),
  gear: outline('settings'),
  signOut: outline('log-out'),

  // Contact
  phone: outline('phone'),
  mail: outline('mail'),
  chat: outline('message-circle-more'),
  assistance: outline('headset'),
  assistance_filled: badge('circle-question-mark'),
  feedback: outline('message-square-heart'),
  notifications: outline('bell'),
  faq: outline('message-circle-question-mark'),

  // Tabs
  'tab/search': outline('search'),
  'tab/favourites_off': outline('heart'),
  'tab/favourites_on': tinted('heart'),
  'tab/deals': outline('zap'),
  'tab/cvt-deals': outline('badge-percent'),
  'tab/bookings_off': outline('luggage'),
  'tab/bookings_on': tinted('luggage'),
  'tab/profile_off': outline('user-round'),
  'tab/profile_on': tinted('user-round'),

  // Favourites
  favouriteActive: solid('heart', Color.danger400),
  favouriteInactive: outline('heart'),
  favouriteActiveNotification: solid('heart', Color.danger400),
  favouriteInactiveNotification: outline('heart', Color.gray0),

  // Products
  flight: outline('plane'),
  hotel: outline('bed-double'),
  flightHotel: duo('plane', 'bed-double'),
  package: outline('tree-palm'),
  cruise: outline('ship'),
  train: outline('train-front'),
  bus: outline('bus'),
  car: outline('car'),
  londonEyeIcon: outline('ferris-wheel'),
  activity: outline('ticket'),
  aIconsProductsFlight32: outline('plane'),
  aIconsProductsHotel32: outline('bed-double'),
  aIconsProductsFlighHotel32: duo('plane', 'bed-double'),
  aIconsProductsPauschalreise32: outline('tree-palm'),
  frenchToIcon: outline('umbrella'),
  checkout_header_flight: outline('plane'),
  checkout_header_contact: outline('mail'),
  checkout_header_account: outline('users-round'),
  checkout_header_fares: outline('tag'),
  checkout_header_webview: outline('credit-card'),

  // Flights
  landing: outline('plane-landing'),
  outboundAirplaneIcon: outline('plane-takeoff'),
  returnAirplaneIcon: outline('plane-landing'),
  atomsCarrierLogosACarrierLogosAirlinesNoimage: badge('plane', Color.gray200),
  multipleAirlines: outline('layers'),
  smallBag: outline('backpack'),
  cabinBag: outline('briefcase'),
  checkedBag: outline('luggage'),
  boardingPass: outline('tickets-plane'),
  eTicket: outline('ticket-check'),
  code: outline('qr-code'),
  seat: outline('armchair'),
  cheapest: outline('piggy-bank'),
  fastest: outline('zap'),
  best: outline('thumbs-up'),
  connection: outline('footprints'),

  // Times and dates
  calendar: outline('calendar-days'),
  calendarFilled: outline('calendar-plus'),
  flexibleDates: outline('calendar-range'),
  calendarFlexibleDates: outline('calendar-days'),
  clock: outline('clock'),
  time: outline('clock'),
  timer: outline('timer'),
  moon: outline('moon'),
  sunrise: outline('sunrise'),
  daylight: outline('sun'),
  sunset: outline('sunset'),

  // Places
  location: outline('map-pin'),
  landmark: outline('landmark'),
  city: outline('building-2'),
  globe: outline('globe'),
  anywhere: outline('earth'),
  beach: outline('umbrella'),
  exotic: outline('tree-palm'),
  ski: outline('mountain-snow'),
  spa: outline('flower-2'),
  sea_front: outline('waves'),

  // People
  aIconsAccount: outline('user-round'),
  travellers: outline('users-round'),
  addTraveller: outline('user-round-plus'),
  child: outline('baby'),
  identityCard: outline('id-card'),
  passport: outline('book-user'),

  // Hotel category and ratings
  star: solid('star'),
  sun: solid('sun'),
  rating: outline('thumbs-up'),

  // Hotel facilities and amenities
  general: outline('circle-check'),
  healthSafety: outline('shield-plus'),
  wifi: outline('wifi'),
  free_wifi: outline('wifi'),
  parking: outline('square-parking'),
  pets: outline('paw-print'),
  adultsOnly: outline('martini'),
  adults_only: outline('martini'),
  children: outline('baby'),
  accessible: outline('accessibility'),
  language: outline('languages'),
  foodAndDrink: outline('utensils'),
  mealPlanAny: outline('utensils'),
  roomOnly: outline('bed-double'),
  breakfast: outline('coffee'),
  halfBoard: outline('soup'),
  fullBoard: outline('hand-platter'),
  allInclusive: outline('martini'),
  pool: outline('waves-ladder'),
  activities: outline('volleyball'),
  entertainment: outline('drama'),
  media: outline('tv'),
  television: outline('tv'),
  business: outline('briefcase-business'),
  bathroom: outline('shower-head'),
  bathtub: outline('bath'),
  cleaning: outline('sparkles'),
  reception: outline('concierge-bell'),
  roomSize: outline('scaling'),
  maxOccupancy: outline('users-round'),
  bedroomsQuantity: outline('bed-double'),
  airConditioned: outline('air-vent'),
  dishwasher: outline('washing-machine'),
  insonorization: outline('volume-x'),
  kitchen: outline('cooking-pot'),
  views: outline('mountain'),

  // Booking conditions and deals
  shield: outline('shield-check'),
  cancellation: outline('calendar-x'),
  payment: outline('credit-card'),
  voucher: outline('ticket-percent'),
  piggybank: outline('piggy-bank'),
  flexible: outline('calendar-sync'),
  atol: outline('shield-check'),
  deal: outline('tag'),
  flashSale: solid('zap'),
  dailyOffers: solid('flame'),
  corvantaDeals: outline('badge-percent'),
  selVane: outline('percent'),
  appOnlyPrice: outline('smartphone'),
  velaMask: outline('venetian-mask'),
  multipleDeals: outline('tags'),
  exclusive: outline('gem'),
  wait: outline('hourglass'),
  save: outline('hand-coins'),
  gift: outline('gift'),

  // Cars
  fuel: outline('fuel'),
  seats: outline('armchair'),
  doors: outline('door-open'),

  // Account
  document: outline('file-text'),
  conditions: outline('scroll-text'),
  privacy: outline('shield'),
  cookies: outline('cookie'),
  widgets: outline('layout-grid'),
  about: outline('smartphone'),
  beta: outline('flask-conical'),
  settings: outline('settings-2'),

  // Pictures
  gallery: outline('images'),
  camera: outline('camera'),
  image_placeholder_thumbnail: outline('image', Color.gray200),
  image_placeholder_card: outline('image', Color.gray200),
  flagUnknown: outline('flag', Color.gray200),

  // Day planner
  planner: outline('wand-sparkles'),
  shopping: outline('shopping-bag'),
  theatre: outline('drama'),
  family: outline('ferris-wheel'),
  food: outline('utensils'),
  nightlife: outline('martini'),

  // Developer tools
  bug: outline('bug'),
  'log/screen': outline('smartphone'),
  'log/service': outline('cloud'),
  'log/error': outline('triangle-alert'),
  'log/stateChange': outline('database'),
  'log/deepLink': outline('link'),
  'log/navigation': outline('compass'),
  'log/analytics': outline('chart-column'),
  'log/userProperty': outline('user-round'),
  'log/webView': outline('globe'),
  'log/assets': outline('image'),
  'log/unknown': outline('circle-question-mark'),
  'log/back': outline('arrow-left'),
  'log/forward': outline('arrow-right'),
  'log/reset': outline('rotate-ccw'),
  'log/request': outline('arrow-up'),
  'log/response': outline('arrow-down'),
  'log/failure': outline('x'),
  'log/level': outline('gauge'),
  'log/expand': outline('maximize-2'),
} satisfies Record<string, IconDrawing>;

export type IconName = keyof typeof drawings;

export const icons: Record<IconName, IconDrawing> = drawings;
