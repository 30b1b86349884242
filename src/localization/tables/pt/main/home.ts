import type { home as english } from '../../en/main/home';

type Untranslated = 'mobile_app.home.dp_upsell.atol.link_uk';

export const home: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.home.dp_upsell.atol.description': 'Relaxe... o seu pacote de Voo + Hotel está protegido {0}.',
  'mobile_app.home.dp_upsell.atol.link': 'pelas regras da UE sobre viagens organizadas',
  'mobile_app.home.dp_upsell.atol.title': 'Direitos das viagens organizadas',
  'mobile_app.home.dp_upsell.flexible.description': 'Escolha os voos, o hotel e as datas que lhe dão mais jeito.',
  'mobile_app.home.dp_upsell.flexible.title': 'Flexibilidade total',
  'mobile_app.home.dp_upsell.flight_hotel': 'Voo + Hotel?',
  'mobile_app.home.dp_upsell.payment_plans.description': 'Garanta a sua viagem hoje e distribua o pagamento ao longo do tempo.',
  'mobile_app.home.dp_upsell.payment_plans.title': 'Reserve agora, pague depois',
  'mobile_app.home.dp_upsell.special_prices.description': 'Poupe dinheiro ao reservar o voo e o hotel em conjunto.',
  'mobile_app.home.dp_upsell.special_prices.title': 'Preços especiais',
  'mobile_app.home.dp_upsell.title': 'Quais são as vantagens de',
  'mobile_app.home.dp_upsell.title_dp': 'Voo + Hotel?',
  'mobile_app.home.inspiration.description': 'Pacotes de Voo + Hotel para as suas próximas férias',
  'mobile_app.home.inspiration.from': 'De:',
  'mobile_app.home.inspiration.places.anywhere': 'Qualquer lugar',
  'mobile_app.home.inspiration.places.beach': 'Praia',
  'mobile_app.home.inspiration.places.city': 'Cidade',
  'mobile_app.home.inspiration.places.exotic': 'Exótico',
  'mobile_app.home.inspiration.places.ski': 'Esqui',
  'mobile_app.home.inspiration.places.spa': 'Spa',
  'mobile_app.home.inspiration.title': 'Inspire-se',
  'mobile_app.home.recent_searches.title': 'Pesquisas recentes',
};
