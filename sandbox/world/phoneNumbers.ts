/** Numbers that are kept free for films and examples: a call reaches nobody. */
const freeNumbers: Readonly<Record<string, string>> = {
  DE: '+493023125',
  FR: '+331990012',
  GB: '+441632960',
  US: '+121255501',
};
const digitsToAdd: Readonly<Record<string, number>> = { DE: 3, FR: 2, GB: 3, US: 2 };

/** The n-th number of a country; countries without free numbers take British ones. */
export function nobodysNumber(country: string, index: number): string {
  const known = freeNumbers[country] ? country : 'GB';
  const digits = digitsToAdd[known];
  return freeNumbers[known] + String(index % 10 ** digits).padStart(digits, '0');
}
