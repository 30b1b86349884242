import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';

export type QueryValue = string | number | boolean | readonly (string | number)[] | null | undefined;
type SearchQueryFields = readonly (readonly [key: string, value: QueryValue])[];

function encode(value: Exclude<QueryValue, null | undefined>): string | number {
  if (typeof value === 'boolean') {
    return Number(value);
  }
  return typeof value === 'object' ? value.join(',') : value;
}

/** The parameters in their order, without those that have no value. Of a key that comes twice the later value counts. */
export const toSearchQuery = (fields: SearchQueryFields): NetworkingClientParameter[] =>
  fields.flatMap(([key, value]) =>
    value === undefined || value === null ? [] : [{ key, value: encode(value) }],
  );
