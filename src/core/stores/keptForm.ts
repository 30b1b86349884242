import { isRecord } from '../isRecord';

/** How the device keeps a value. What it has stored may stem from another version of the app, or be damaged. */
export type KeptForm = {
  /** Gives nothing for what can't be used. */
  read: (stored: unknown) => unknown;
  /** Left out where the value is kept as it is. */
  write?: (value: unknown) => unknown;
};

type FieldForms = Readonly<Record<string, KeptForm | undefined>>;

const isUsable = (value: unknown) => value !== undefined;

export const keptIf = (isSound: (stored: unknown) => boolean): KeptForm => ({
  read: (stored) => (isSound(stored) ? stored : undefined),
});

export const areRecords = (stored: unknown) => Array.isArray(stored) && stored.every(isRecord);

/** For a list that serves only whole. */
export const keptRecords = keptIf(areRecords);

/** A damaged entry alone is left out. */
export const keptList = ({ read, write }: KeptForm): KeptForm => ({
  read: (stored) => (Array.isArray(stored) ? stored.map(read).filter(isUsable) : undefined),
  write: write && ((list) => (Array.isArray(list) ? list.map(write) : undefined)),
});

/** Fields of one form, whatever their names. A damaged one alone is left out. */
export const keptRecord = (form: KeptForm): KeptForm => keptFieldsOf(() => form);

const keptAsItIs = keptIf((stored) => stored !== null);

/** Fields that are named here have a form of their own; of the others `null` alone counts as not set. */
export const keptFields = (forms: FieldForms): KeptForm => keptFieldsOf((name) => forms[name] ?? keptAsItIs);

function keptFieldsOf(getForm: (name: string) => KeptForm): KeptForm {
  const change = (record: unknown, changeField: (name: string, value: unknown) => unknown) =>
    isRecord(record)
      ? Object.fromEntries(
          Object.entries(record)
            .map(([name, value]) => [name, changeField(name, value)])
            .filter(([, value]) => isUsable(value)),
        )
      : undefined;
  return {
    read: (stored) => change(stored, (name, value) => getForm(name).read(value)),
    write: (record) => change(record, (name, value) => getForm(name).write?.(value) ?? value),
  };
}

/** Without all of these fields a record can't be used. */
export const keptWith = (names: readonly string[], form: KeptForm): KeptForm => ({
  ...form,
  read(stored) {
    const kept = form.read(stored);
    return isRecord(kept) && names.every((name) => isUsable(kept[name])) ? kept : undefined;
  },
});
