/** The hotel search's and the consent hub's codes of the company's brands. */
export const Brand = {
  BRANTELO: 'brantelo',
  CORVANTA: 'corvanta',
  HALVEN: 'halven',
  MUNADEL: 'munadel',
  NIMBARA: 'nimbara',
  ORBANEL: 'orbanel',
  PACOLUNE: 'pacolune',
  PELLIMAR: 'pellimar',
  QUARDENTO: 'zoreth',
  QUESKO: 'quesko',
  RAVENDIX: 'ravendix',
  SELUMI: 'selumi',
  TOVRIN: 'tovrin',
  VANTORO: 'vantoro',
} as const;
export type Brand = (typeof Brand)[keyof typeof Brand];
