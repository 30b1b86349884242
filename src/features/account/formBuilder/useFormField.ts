import { useCallback, useEffect, useRef } from 'react';
import { useController } from 'react-hook-form';
import type { FieldHandle } from '../../../ui/forms/fieldHandle';
import type { FieldRules } from './formFieldDefinition';

/** 0 is a value: it is the first of January 1970. */
const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/**
 * Binds a field to the value of its name in the form around it. The field is told when the form, on its way to be
 * sent, finds it wanting.
 */
export function useFormField<Value>(name: string, { required }: FieldRules = {}) {
  const validate = (value: unknown) => !required || !isEmpty(value);
  const { field, fieldState } = useController({
    name,
    rules: { validate: (value) => validate(value) || required },
  });
  const { error } = fieldState;
  const handle = useRef<FieldHandle | null>(null);
  const { ref: registerHandle } = field;
  const ref = useCallback(
    (mounted: FieldHandle | null) => {
      handle.current = mounted;
      registerHandle(mounted);
    },
    [registerHandle],
  );
  useEffect(() => {
    if (error) {
      handle.current?.hasError();
    }
  }, [error]);

  const value: Value | undefined = field.value;
  return {
    ref,
    value,
    validate,
    error: error?.message,
    errorMessage: required,
    /** Choosing a value is also leaving the field. */
    choose: (chosen: Value) => {
      field.onChange(chosen);
      field.onBlur();
    },
    change: (typed: Value) => field.onChange(typed),
  };
}
