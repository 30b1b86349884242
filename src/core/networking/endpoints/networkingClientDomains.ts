export const NetworkingClientDomains = {
  /** Account, bookings and trips. */
  kestBe: 'kestBackend',
  mobileBff: 'mobileBff',
  /** Flight search, availability and shopping. */
  aviqor: 'aviqor',
  assets: 'assets',
  /** The API gateway, which asks for a key: flight cart and distributed session. */
  qortiv: 'qortiv',
  postman: 'postman',
  /** Location suggestions, flight transport search, call centre and quoted cart. */
  apiCorvanta: 'apiCorvanta',
  staticDB: 'staticDB',
  localHost: 'localHost',
  tourPlanner: 'tourPlanner',
  /** Hotel and package search. */
  hostRove: 'hostRove',
  consentHub: 'consentHub',
  /** Hotel detail and pricing. */
  shopping: 'shopping',
  /** Content, and the chat page. */
  lumeo: 'lumeo',
} as const;
export type NetworkingClientDomains = (typeof NetworkingClientDomains)[keyof typeof NetworkingClientDomains];
