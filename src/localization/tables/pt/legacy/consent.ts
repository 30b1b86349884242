import { brandWebsite } from '../../brandWebsite';
import type { ENConsent } from '../../en/legacy/consent';

export const PTConsent: Record<keyof typeof ENConsent, string> = {
  'flights_app.consent.general.accept_all': 'Aceitar tudo',
  'flights_app.consent.general.deny_all': 'Recusar tudo',
  'flights_app.consent.general.select_all': 'Selecionar tudo',
  'flights_app.consent.general.required': 'Obrigatório',
  'flights_app.consent.onboarding.title': 'Você escolhe o que compartilhar',
  'flights_app.consent.onboarding.description': `Coletamos informações sobre quando e como você usa ${brandWebsite} para oferecer uma experiência mais personalizada.\nCompartilhamos essas informações com terceiros europeus e não europeus para lembrar seus dados, mostrar anúncios relevantes e melhorar nossos serviços.\nPara mais informações, leia nossa [política de cookies](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Gerenciar configurações',
  'flights_app.consent.onboarding.necessary_only': 'Continuar só com os necessários',
  'flights_app.consent.management.title': 'Configurações de privacidade',
  'flights_app.consent.management.disclaimer.description': 'As opções desta seção permitem que você personalize suas preferências de consentimento para cada tecnologia de rastreamento usada para os fins descritos abaixo. Se você recusar o consentimento para um fim, os recursos relacionados podem não estar disponíveis.',
  'flights_app.consent.management.technical_title': 'Consentimento técnico',
  'flights_app.consent.management.technical_description': 'Estes cookies são estritamente necessários para o funcionamento do site, para permitir que você navegue nele e para prestar nossos serviços de acordo com suas configurações. Sem eles, você não pode usar nossas ferramentas de busca e comparação, manter sua moeda preferida, fazer login, usar sua conta pessoal nem fazer uma reserva.\nTambém os usamos para medir estatísticas de tráfego e o desempenho de diferentes versões do mesmo site ("testes A/B"), para detectar problemas de navegação, organizar nosso conteúdo e manter o site seguro.',
  'flights_app.consent.management.non_eu_title': 'Transferência de dados para países terceiros',
  'flights_app.consent.management.non_eu_description': 'Alguns dos parceiros com quem trabalhamos ficam fora da União Europeia, em países ("países terceiros") cujas leis podem não proteger seus dados pessoais no mesmo nível.\nCom seu consentimento, os cookies podem transferir seus dados para esses parceiros para os fins que você aceitou nesta seção.',
  'flights_app.consent.management.measurement_title': 'Medição',
  'flights_app.consent.management.measurement_description': 'Estes cookies ("cookies de medição") nos ajudam a entender como você nos encontrou e como usa nosso site, por exemplo, quais páginas visita e quais buscas faz.\nUsamos essas informações para medir o desempenho de nossos conteúdos e campanhas e para melhorar nossos serviços.',
  'flights_app.consent.management.personalization_title': 'Personalização, publicidade e retargeting',
  'flights_app.consent.management.personalization_description': 'Estes cookies permitem que nós e nossos parceiros adaptemos conteúdos, ofertas e anúncios aos seus interesses, com base em suas buscas e reservas.\nTambém nos permitem mostrar a você anúncios relevantes em outros sites e aplicativos ("retargeting"). Sem eles, você continuará vendo anúncios, mas eles podem ser menos relevantes para você.',
  'flights_app.consent.management.show_description': 'Ver descrição',
  'flights_app.consent.management.hide_description': 'Ocultar descrição',
};
