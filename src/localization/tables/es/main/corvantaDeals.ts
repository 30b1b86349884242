/*
 * Spanish texts for a deals page: header, result count and an explanation of the offers, with keys
 * fixed by the English table.
 */
import type { corvantaDeals as english } from '../../en/main/corvantaDeals';

/**
 * The general count takes a number, so 24 fills {0} in "{0} resultados", while the singular text
 * has its 1 written in and takes no value. Since results.count is both a text and a prefix, the
 * keys must stay flat.
 */
export const corvantaDeals: Record<keyof typeof english, string> = {
  'mobile_app.corvanta_deals.header.subtitle': 'Date prisa y reserva',
  'mobile_app.corvanta_deals.header.title': 'Ofertas Cor Vanta',
  'mobile_app.corvanta_deals.info.exclusive.subtitle': 'Precios que no encontrarás en ningún otro sitio',
  'mobile_app.corvanta_deals.info.exclusive.title': 'Ofertas exclusivas',
  'mobile_app.corvanta_deals.info.header.subtitle': 'Nuestras mejores ofertas, en un solo lugar',
  'mobile_app.corvanta_deals.info.header.title': 'Cor Vanta',
  'mobile_app.corvanta_deals.info.save.subtitle': 'Paga menos por tu vuelo y hotel',
  'mobile_app.corvanta_deals.info.save.title': 'Ahorra al menos un 15%',
  'mobile_app.corvanta_deals.info.title': '¿Qué hace tan especiales a las Ofertas Cor Vanta?',
  'mobile_app.corvanta_deals.info.wait.subtitle': 'Nuestras ofertas terminan pronto, así que reserva mientras duren',
  'mobile_app.corvanta_deals.info.wait.title': 'No esperes',
  'mobile_app.corvanta_deals.results.count': '{0} resultados de Ofertas Cor Vanta',
  'mobile_app.corvanta_deals.results.count.singular': '1 resultado de Ofertas Cor Vanta',
};
