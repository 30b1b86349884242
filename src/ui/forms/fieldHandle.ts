import type { RefObject } from 'react';

/** What a form asks of each of its fields, and of whole blocks of them. */
export type FieldHandle = {
  /** Also shows or hides the field's error. Where asked to, the first wrong field takes the focus. */
  hasError: (focusFirstError?: boolean) => boolean;
};

export type TextFieldHandle = FieldHandle & {
  focus: () => void;
  blur: () => void;
  isFocused: () => boolean;
  /** Marks the field without checking it. */
  showError: () => void;
};

/** Asks every field, so that each shows its own error. A field that isn't shown has none. */
export function checkAll(fields: readonly RefObject<FieldHandle | null>[], focusFirstError = false): boolean {
  let isWrong = false;
  for (const { current: field } of fields) {
    isWrong = field?.hasError(focusFirstError && !isWrong) || isWrong;
  }
  return isWrong;
}
