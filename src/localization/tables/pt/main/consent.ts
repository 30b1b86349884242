import type { consent as english } from '../../en/main/consent';

type Untranslated =
  | 'mobile_app.consent.onboarding.necessary_only'
  | 'mobile_app.consent.onboarding.see_updated_privacy_policy';

export const consent: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.consent.general.accept_all': 'Aceitar tudo',
  'mobile_app.consent.general.deny_all': 'Recusar tudo',
  'mobile_app.consent.general.required': 'Obrigatório',
  'mobile_app.consent.general.select_all': 'Selecionar tudo',
  'mobile_app.consent.management.disclaimer.description': 'As opções desta secção permitem-lhe personalizar as suas preferências de consentimento para qualquer tecnologia de rastreio usada para os fins descritos abaixo. Para saber mais sobre como estes rastreadores nos ajudam e como funcionam, consulte a {0}. Se recusar o consentimento para um determinado fim, as funcionalidades relacionadas podem ficar indisponíveis.',
  'mobile_app.consent.management.hide_description': 'Ocultar descrição',
  'mobile_app.consent.management.measurement_description': 'Estes rastreadores ajudam-nos a perceber como usa a app e que conteúdos e anúncios funcionam melhor, para medirmos a nossa audiência e melhorarmos os nossos serviços.',
  'mobile_app.consent.management.measurement_title': 'Medição',
  'mobile_app.consent.management.non_eu_description': 'Alguns dos nossos parceiros tratam dados em países fora da União Europeia, como os EUA, a Austrália, Singapura, a Tailândia e os Emirados Árabes Unidos. Estes países podem não oferecer o mesmo nível de proteção de dados que a UE. Se der o seu consentimento, os seus dados podem ser transferidos para lá para os fins que aceitou.',
  'mobile_app.consent.management.non_eu_title': 'Transferência de dados para países terceiros',
  'mobile_app.consent.management.personalization_description': 'Estes rastreadores ajudam-nos, a nós e aos nossos parceiros, a reconhecer como usa os nossos serviços, como as viagens que procura e as páginas que visita.\n\nUsamos estas informações para lhe oferecer funcionalidades, conteúdos e anúncios personalizados de acordo com os seus interesses.\n\nTambém podem ser usadas para personalizar o que vê noutros locais, como outros sites, outras apps e as redes sociais.\n\nSó usamos informações que não o identificam diretamente.',
  'mobile_app.consent.management.personalization_title': 'Personalização, publicidade e retargeting',
  'mobile_app.consent.management.show_description': 'Mostrar descrição',
  'mobile_app.consent.management.technical_description': 'Estes cookies são estritamente necessários para a app funcionar. Permitem-lhe pesquisar, reservar, iniciar sessão e pagar em segurança, e memorizam as suas opções de privacidade.\n\nTambém os usamos para produzir estatísticas de tráfego e fazer testes A/B, para manter a app a funcionar bem.',
  'mobile_app.consent.management.technical_title': 'Cookies técnicos',
  'mobile_app.consent.management.title': 'Definições de cookies',
  'mobile_app.consent.onboarding.description': 'Usamos tecnologias de rastreio para fins técnicos e, com o seu consentimento, para outros fins (incluindo medição de audiência e apresentação de conteúdos e anúncios personalizados), conforme indicado na nossa {0}.\n\nPode dar, recusar ou retirar livremente o seu consentimento, incluindo a transferência de dados para países fora da UE, em qualquer altura, selecionando "Gerir cookies" ou "Recusar tudo". Se selecionar "Aceitar tudo", consente na sua utilização (incluindo a transferência de dados para fora da UE).',
  'mobile_app.consent.onboarding.description_link': 'Política de cookies',
  'mobile_app.consent.onboarding.manage_settings': 'Gerir cookies',
  'mobile_app.consent.onboarding.not_now': 'Agora não',
  'mobile_app.consent.onboarding.title': 'Valorizamos a sua privacidade',
  'mobile_app.consent.onboarding.updated_version_description': 'Temos uma nova Política de cookies. Reserve um momento para a rever e confirmar as suas preferências.',
  'mobile_app.consent.onboarding.updated_version_title': 'Atualizámos a nossa Política de cookies',
};
