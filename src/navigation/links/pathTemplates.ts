import { buildUri } from './uri';

/** Before the name of a parameter in a template such as "account/orders/:bookingId". */
export const PATH_PARAM_PREFIX = ':';
export const PATH_REGEXP = /[^/]+/g;

const isParameter = (segment: string) => segment.startsWith(PATH_PARAM_PREFIX);

export type GetPathParams = (
  path: string | undefined,
  template: string,
) => Readonly<Record<string, string>> | undefined;

/** The values that a path gives to a template's parameters; nothing when the path has another form. */
export const getPathParams: GetPathParams = (path, template) => {
  const given = path?.match(PATH_REGEXP) ?? [];
  const wanted = template.match(PATH_REGEXP) ?? [];
  const matches =
    path !== undefined &&
    given.length === wanted.length &&
    wanted.every((segment, index) => isParameter(segment) || segment === given[index]);
  return matches
    ? Object.fromEntries(
        wanted.flatMap((segment, index) =>
          isParameter(segment) ? [[segment.slice(PATH_PARAM_PREFIX.length), given[index]]] : [],
        ),
      )
    : undefined;
};

export type MakeFullPathname = (template: string, values: readonly string[], query?: object) => string;

/** Puts the values in place of the template's parameters, in their order. */
export const makeFullPathname: MakeFullPathname = (template, values, query = {}) => {
  const remaining = [...values];
  const path = (template.match(PATH_REGEXP) ?? []).map((segment) =>
    isParameter(segment) ? encodeURIComponent(remaining.shift() ?? '') : segment,
  );
  return buildUri({ path: path.join('/'), query });
};
