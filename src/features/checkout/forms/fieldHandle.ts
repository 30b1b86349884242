import type { RefObject } from 'react';

/** What a form asks of each of its fields. The question also shows or hides the field's error. */
export type FieldHandle = { hasError: () => boolean };

export type TextFieldHandle = FieldHandle & {
  focus: () => void;
  blur: () => void;
  isFocused: () => boolean;
  /** Marks the field without checking it. */
  showError: () => void;
};

/** For blocks of fields that can also move the focus to the first wrong one. */
export type FormSectionHandle = { hasError: (focusFirstError?: boolean) => boolean };

/** Asks every field, so that each shows its own error. A field that isn't shown has none. */
export function checkAll(...fields: RefObject<FieldHandle | null>[]): boolean {
  return fields.map((field) => field.current?.hasError() ?? false).includes(true);
}
