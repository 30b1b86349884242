import type { corvantaDeals as english } from '../../en/main/corvantaDeals';

export const corvantaDeals: Record<keyof typeof english, string> = {
  'mobile_app.corvanta_deals.header.subtitle': 'Apresse-se e reserve',
  'mobile_app.corvanta_deals.header.title': 'Ofertas Cor Vanta',
  'mobile_app.corvanta_deals.info.exclusive.subtitle': 'Preços que não encontra em mais lado nenhum',
  'mobile_app.corvanta_deals.info.exclusive.title': 'Ofertas exclusivas',
  'mobile_app.corvanta_deals.info.header.subtitle': 'As nossas melhores ofertas, num só lugar',
  'mobile_app.corvanta_deals.info.header.title': 'Cor Vanta',
  'mobile_app.corvanta_deals.info.save.subtitle': 'Pague menos pelo seu voo e hotel',
  'mobile_app.corvanta_deals.info.save.title': 'Poupe pelo menos 15%',
  'mobile_app.corvanta_deals.info.title': 'O que torna as nossas ofertas tão especiais?',
  'mobile_app.corvanta_deals.info.wait.subtitle': 'As nossas ofertas terminam em breve, por isso reserve enquanto duram',
  'mobile_app.corvanta_deals.info.wait.title': 'Não espere',
  'mobile_app.corvanta_deals.results.count': '{0} resultados de Ofertas Cor Vanta',
  'mobile_app.corvanta_deals.results.count.singular': '1 resultado de Ofertas Cor Vanta',
};
