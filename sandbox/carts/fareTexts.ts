import type { Language } from '../world/languages';

const en = {
  names: { CLASSIC: 'Classic', FLYFLEX: 'Flexible', PLATINUM: 'Premium' },
  services: {
    CHECKED_BAG: 'Checked bag, 23 kg',
    DATE_CHANGE: 'Change your dates',
    AUTOMATIC_CHECK_IN: 'We check in for you',
    CANCELLATION: 'Cancel and get 90% back',
    PRIORITY_SUPPORT: 'Priority support',
  },
  later: 'from {0} per traveller',
  terms: 'Up to 24 hours before the first flight.',
};

export type FareTexts = typeof en;

export const fareTexts: Readonly<Record<Language, FareTexts>> = {
  en,
  de: {
    names: { CLASSIC: 'Classic', FLYFLEX: 'Flexibel', PLATINUM: 'Premium' },
    services: {
      CHECKED_BAG: 'Aufgabegepäck, 23 kg',
      DATE_CHANGE: 'Umbuchung auf andere Tage',
      AUTOMATIC_CHECK_IN: 'Wir checken für Sie ein',
      CANCELLATION: 'Storno mit 90 % Erstattung',
      PRIORITY_SUPPORT: 'Bevorzugter Kundendienst',
    },
    later: 'ab {0} pro Reisendem',
    terms: 'Bis 24 Stunden vor dem ersten Flug.',
  },
  es: {
    names: { CLASSIC: 'Clásica', FLYFLEX: 'Flexible', PLATINUM: 'Premium' },
    services: {
      CHECKED_BAG: 'Maleta facturada, 23 kg',
      DATE_CHANGE: 'Cambio de fechas',
      AUTOMATIC_CHECK_IN: 'Hacemos el check-in por ti',
      CANCELLATION: 'Cancela y recupera el 90 %',
      PRIORITY_SUPPORT: 'Atención prioritaria',
    },
    later: 'desde {0} por viajero',
    terms: 'Hasta 24 horas antes del primer vuelo.',
  },
  fr: {
    names: { CLASSIC: 'Classique', FLYFLEX: 'Flexible', PLATINUM: 'Premium' },
    services: {
      CHECKED_BAG: 'Bagage en soute, 23 kg',
      DATE_CHANGE: 'Changement de dates',
      AUTOMATIC_CHECK_IN: 'Enregistrement fait pour vous',
      CANCELLATION: 'Annulation remboursée à 90 %',
      PRIORITY_SUPPORT: 'Assistance prioritaire',
    },
    later: 'à partir de {0} par voyageur',
    terms: 'Jusqu’à 24 heures avant le premier vol.',
  },
  it: {
    names: { CLASSIC: 'Classica', FLYFLEX: 'Flessibile', PLATINUM: 'Premium' },
    services: {
      CHECKED_BAG: 'Bagaglio da stiva, 23 kg',
      DATE_CHANGE: 'Cambio delle date',
      AUTOMATIC_CHECK_IN: 'Facciamo noi il check-in',
      CANCELLATION: 'Cancella e riavrai il 90%',
      PRIORITY_SUPPORT: 'Assistenza prioritaria',
    },
    later: 'da {0} a viaggiatore',
    terms: 'Fino a 24 ore prima del primo volo.',
  },
  pt: {
    names: { CLASSIC: 'Clássica', FLYFLEX: 'Flexível', PLATINUM: 'Premium' },
    services: {
      CHECKED_BAG: 'Mala de porão, 23 kg',
      DATE_CHANGE: 'Alteração de datas',
      AUTOMATIC_CHECK_IN: 'Fazemos o check-in por si',
      CANCELLATION: 'Cancele e receba 90%',
      PRIORITY_SUPPORT: 'Apoio prioritário',
    },
    later: 'desde {0} por viajante',
    terms: 'Até 24 horas antes do primeiro voo.',
  },
};
