/**
 * `date` picks a calendar day: midnight in UTC, the same day everywhere. `datetime` picks a moment on the device's
 * clock. Both are unix seconds.
 */
export type DatePickerMode = 'date' | 'datetime';

export type DatePickerProps = {
  mode: DatePickerMode;
  value: number;
  earliest?: number;
  latest?: number;
  /** Gets nothing while what is entered is no date, or lies outside the limits. */
  onChange: (value: number | undefined) => void;
  /** In the language of the app, such as "en-GB". */
  locale: string;
  /** For a dialogue of its own, see `isDialogue`. */
  title: string;
  confirmLabel: string;
  cancelLabel: string;
  onDismiss: () => void;
};

export const toDate = (seconds: number) => new Date(seconds * 1000);
export const toSeconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** The offset in minutes, which the pickers also take, has known errors on Android. */
export const getTimeZone = (mode: DatePickerMode) => (mode === 'date' ? { timeZoneName: 'Etc/UTC' } : {});

export const getLimits = ({ earliest, latest }: Pick<DatePickerProps, 'earliest' | 'latest'>) => ({
  minimumDate: earliest === undefined ? undefined : toDate(earliest),
  maximumDate: latest === undefined ? undefined : toDate(latest),
});
