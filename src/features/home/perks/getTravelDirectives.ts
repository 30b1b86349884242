import { WebSites } from '../../../core/config/hosts';

/** The official law portal of the European Union. */
const LAW_PORTAL = process.env.EXPO_PUBLIC_LAW_PORTAL_URL || 'https://eur-lex.europa.eu';

const directiveIn = (language: string) =>
  `${LAW_PORTAL}/legal-content/${language}/TXT/PDF/?uri=CELEX:32015L2302&from=IT`;

const directives: Readonly<Record<string, string>> = {
  en: directiveIn('EN'),
  de: directiveIn('DE'),
  es: directiveIn('ES'),
  fr: directiveIn('FR'),
  it: directiveIn('IT'),
  pt: directiveIn('PT'),
  'en-GB': `${WebSites['en-GB']}/terms/useful-information.html?int_type=CMS_DP&int_campaign=CNT&int_detail=PHP_DP_CVUK_atol_USP_1#protection`,
};

/** How package travel is protected by law, by displayed language. */
export const getTravelDirectives = (): Readonly<Record<string, string>> => directives;
