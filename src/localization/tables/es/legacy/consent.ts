/*
 * Spanish texts for the cookie consent screens: a first prompt, then a settings page with one
 * title and description per purpose. The English table is imported as a type, so it supplies the
 * list of required keys without being loaded at run time. The brand website is a real import,
 * because its value is built into the onboarding text when this module loads.
 */
import { brandWebsite } from '../../brandWebsite';
import type { ENConsent } from '../../en/legacy/consent';

/**
 * The Record type makes a missing or misspelt key a compile error, but it checks keys alone: a
 * lost placeholder or line break still compiles. The onboarding description is a template literal
 * because it inserts brandWebsite; its %@ is left in place as the target of the bracketed link, so
 * whoever shows the text must fill it first. With a target of X the ending becomes [política de
 * cookies](X). The \n sequences are real line breaks between paragraphs, and inner double quotes
 * need no escape inside single quotes.
 */
export const ESConsent: Record<keyof typeof ENConsent, string> = {
  'flights_app.consent.general.accept_all': 'Aceptar todo',
  'flights_app.consent.general.deny_all': 'Rechazar todo',
  'flights_app.consent.general.select_all': 'Seleccionar todo',
  'flights_app.consent.general.required': 'Obligatorio',
  'flights_app.consent.onboarding.title': 'Tú eliges qué compartir',
  'flights_app.consent.onboarding.description': `Recopilamos información sobre cuándo y cómo usas ${brandWebsite} para ofrecerte una experiencia más personalizada.\nCompartimos esta información con terceros europeos y no europeos para recordar tus datos, mostrarte anuncios relevantes y mejorar nuestros servicios.\nPara más información, lee nuestra [política de cookies](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Gestionar configuración',
  'flights_app.consent.onboarding.necessary_only': 'Continuar solo con las necesarias',
  'flights_app.consent.management.title': 'Configuración de privacidad',
  'flights_app.consent.management.disclaimer.description': 'Las opciones de esta sección te permiten personalizar tus preferencias de consentimiento para cada tecnología de seguimiento usada con los fines descritos a continuación. Si rechazas el consentimiento para un fin, es posible que las funciones relacionadas no estén disponibles.',
  'flights_app.consent.management.technical_title': 'Consentimiento técnico',
  'flights_app.consent.management.technical_description': 'Estas cookies son estrictamente necesarias para el funcionamiento del sitio web, para que puedas navegar por él y para prestar nuestros servicios según tu configuración. Sin ellas, no puedes usar nuestras herramientas de búsqueda y comparación, conservar tu moneda preferida, iniciar sesión, usar tu cuenta personal ni hacer una reserva.\nTambién las usamos para medir las estadísticas de tráfico y el rendimiento de distintas versiones del mismo sitio ("pruebas A/B"), y así detectar problemas de navegación, organizar nuestro contenido y mantener el sitio seguro.',
  'flights_app.consent.management.non_eu_title': 'Transferencia de datos a terceros países',
  'flights_app.consent.management.non_eu_description': 'Algunos de los socios con los que trabajamos están fuera de la Unión Europea, en países ("terceros países") cuyas leyes pueden no proteger tus datos personales al mismo nivel.\nCon tu consentimiento, las cookies pueden transferir tus datos a estos socios para los fines que hayas aceptado en esta sección.',
  'flights_app.consent.management.measurement_title': 'Medición',
  'flights_app.consent.management.measurement_description': 'Estas cookies ("cookies de medición") nos ayudan a entender cómo nos encontraste y cómo usas nuestro sitio web, por ejemplo, qué páginas visitas y qué búsquedas haces.\nUsamos esta información para medir el rendimiento de nuestros contenidos y campañas y para mejorar nuestros servicios.',
  'flights_app.consent.management.personalization_title': 'Personalización, publicidad y retargeting',
  'flights_app.consent.management.personalization_description': 'Estas cookies nos permiten a nosotros y a nuestros socios adaptar los contenidos, las ofertas y los anuncios a tus intereses, según tus búsquedas y reservas.\nTambién nos permiten mostrarte anuncios relevantes en otros sitios web y apps ("retargeting"). Sin ellas, seguirás viendo anuncios, pero pueden ser menos relevantes para ti.',
  'flights_app.consent.management.show_description': 'Ver descripción',
  'flights_app.consent.management.hide_description': 'Ocultar descripción',
};
