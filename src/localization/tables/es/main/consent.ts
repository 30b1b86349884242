/*
 * Spanish consent texts for the newer set of keys, covering the first prompt, a notice about a
 * changed policy and the settings page. The English table supplies the keys through a type import,
 * and one named exception is taken out of that list before the object is checked against it.
 */
import type { consent as english } from '../../en/main/consent';

/**
 * Keys left without Spanish text on purpose, so the check below accepts their absence. To add the
 * translation, remove the key from this type as well, or the new entry is rejected as unknown. A
 * further exception would be added as another member of a union.
 */
type Untranslated = 'mobile_app.consent.onboarding.necessary_only';

export const consent: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.consent.general.accept_all': 'Aceptar todo',
  'mobile_app.consent.general.deny_all': 'Rechazar todo',
  'mobile_app.consent.general.required': 'Obligatorio',
  'mobile_app.consent.general.select_all': 'Seleccionar todo',
  'mobile_app.consent.management.disclaimer.description': 'Las opciones de esta sección te permiten personalizar tus preferencias de consentimiento para cualquier tecnología de seguimiento usada con los fines descritos a continuación. Para saber más sobre cómo nos ayudan y cómo funcionan estos rastreadores, consulta la {0}. Si rechazas el consentimiento para un fin concreto, es posible que las funciones relacionadas no estén disponibles.',
  'mobile_app.consent.management.hide_description': 'Ocultar descripción',
  'mobile_app.consent.management.measurement_description': 'Estos rastreadores nos ayudan a entender cómo usas la app y qué contenidos y anuncios funcionan mejor, para medir nuestra audiencia y mejorar nuestros servicios.',
  'mobile_app.consent.management.measurement_title': 'Medición',
  'mobile_app.consent.management.non_eu_description': 'Algunos de nuestros socios tratan datos en países fuera de la Unión Europea, como EE. UU., Australia, Singapur, Tailandia y los Emiratos Árabes Unidos. Es posible que estos países no ofrezcan el mismo nivel de protección de datos que la UE. Si das tu consentimiento, tus datos podrán transferirse allí para los fines que hayas aceptado.',
  'mobile_app.consent.management.non_eu_title': 'Transferencia de datos a terceros países',
  'mobile_app.consent.management.personalization_description': 'Estos rastreadores nos ayudan a nosotros y a nuestros socios a reconocer cómo usas nuestros servicios, como los viajes que buscas y las páginas que visitas.\n\nUsamos esta información para ofrecerte funciones, contenidos y anuncios personalizados según tus intereses.\n\nTambién puede usarse para personalizar lo que ves en otros lugares, como otros sitios web, otras apps y las redes sociales.\n\nSolo usamos información que no te identifica directamente.',
  'mobile_app.consent.management.personalization_title': 'Personalización, publicidad y retargeting',
  'mobile_app.consent.management.show_description': 'Mostrar descripción',
  'mobile_app.consent.management.technical_description': 'Estas cookies son estrictamente necesarias para que la app funcione. Te permiten buscar, reservar, iniciar sesión y pagar de forma segura, y recuerdan tus opciones de privacidad.\n\nTambién las usamos para elaborar estadísticas de tráfico y hacer pruebas A/B, y así mantener la app en buen funcionamiento.',
  'mobile_app.consent.management.technical_title': 'Cookies técnicas',
  'mobile_app.consent.management.title': 'Configuración de cookies',
  'mobile_app.consent.onboarding.description': 'Usamos tecnologías de seguimiento con fines técnicos y, con tu consentimiento, con otros fines (como la medición de la audiencia y la oferta de contenidos y anuncios personalizados), tal como se indica en nuestra {0}.\n\nPuedes dar, rechazar o retirar libremente tu consentimiento, incluida la transferencia de datos a países de fuera de la UE, en cualquier momento seleccionando "Gestionar cookies" o "Rechazar todo". Si seleccionas "Aceptar todo", das tu consentimiento para su uso (incluida la transferencia de datos fuera de la UE).',
  'mobile_app.consent.onboarding.description_link': 'Política de cookies',
  'mobile_app.consent.onboarding.manage_settings': 'Gestionar cookies',
  'mobile_app.consent.onboarding.not_now': 'Ahora no',
  'mobile_app.consent.onboarding.see_updated_privacy_policy': 'Gestionar cookies',
  'mobile_app.consent.onboarding.title': 'Valoramos tu privacidad',
  'mobile_app.consent.onboarding.updated_version_description': 'Tenemos una nueva Política de cookies. Dedica un momento a revisarla y a confirmar tus preferencias.',
  'mobile_app.consent.onboarding.updated_version_title': 'Hemos actualizado nuestra Política de cookies',
};
