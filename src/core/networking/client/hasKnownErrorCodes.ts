import { isRecord } from '../../isRecord';

type WithErrors = { data: { errors: unknown } };

/** Whether a failure carries the back end's own list of errors. Its entries are code texts. */
export function hasKnownErrorCodesArrayData(value: unknown): value is WithErrors {
  return isRecord(value) && isRecord(value.data) && Boolean(value.data.errors);
}

/** The same for back ends whose entries are records with a `type`. */
export const hasKnownErrorCodesWithArgsArrayData = hasKnownErrorCodesArrayData;
