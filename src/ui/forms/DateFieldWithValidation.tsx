import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { unixDateFormatterUtc } from '../../core/services/dates/dateServices';
import { focusOn } from '../../platform/focusOn';
import { FieldSelectorButton } from '../components/lists/FieldSelectorButton';
import { DatePickerModal } from '../components/sheets/DatePickerModal';
import type { TouchableHandle } from '../components/Touchable';
import { FieldMessage } from './FieldMessage';
import type { FieldHandle } from './fieldHandle';

type DateFieldWithValidationProps = {
  /** Label, and title of the picker. */
  placeholder: string;
  /** Where the picker opens while no date is set. All dates are midnight in UTC, in unix seconds. */
  placeholderDate?: number;
  /** Read once. 0 is a date, too: the first of January 1970. */
  initialDate?: number | null;
  onChange: (date: number) => void;
  validate?: (date: number | undefined) => boolean;
  errorMessage?: string | null;
  minDate?: number;
  maxDate?: number;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const acceptAll = () => true;

export function DateFieldWithValidation({
  placeholder,
  placeholderDate,
  initialDate,
  onChange,
  validate = acceptAll,
  errorMessage,
  minDate,
  maxDate,
  testID = '',
  ref,
}: DateFieldWithValidationProps) {
  const button = useRef<TouchableHandle>(null);
  const [date, setDate] = useState(initialDate ?? placeholderDate);
  const [wasTouched, setWasTouched] = useState(initialDate !== undefined && initialDate !== null);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [hasError, setHasError] = useState(false);

  const check = () => {
    const isWrong = !wasTouched || !validate(date);
    setHasError(isWrong);
    return isWrong;
  };
  useImperativeHandle(ref, () => ({
    hasError: (takesFocus = false) => {
      const isWrong = check();
      if (isWrong && takesFocus) {
        focusOn(button.current);
      }
      return isWrong;
    },
  }));

  const open = () => {
    Keyboard.dismiss();
    setIsPickerOpen(true);
  };
  const confirm = (picked: number) => {
    const isAccepted = validate(picked);
    setIsPickerOpen(false);
    setWasTouched(true);
    setHasError(!isAccepted);
    if (isAccepted) {
      setDate(picked);
      onChange(picked);
    }
  };
  const cancel = () => {
    setIsPickerOpen(false);
    check();
  };

  return (
    <View>
      <FieldSelectorButton
        ref={button}
        value={
          wasTouched && date !== undefined ? unixDateFormatterUtc.formatToDayMonthInWordsYear(date) : null
        }
        placeholder={placeholder}
        hasError={hasError}
        errorMessage={errorMessage}
        focused={isPickerOpen}
        testID={`${testID}DateField`}
        onPress={open}
      />
      {hasError && <FieldMessage isError text={errorMessage} />}
      <DatePickerModal
        isVisible={isPickerOpen}
        title={placeholder}
        value={date ?? 0}
        earliest={minDate}
        latest={maxDate}
        onConfirm={confirm}
        onCancel={cancel}
      />
    </View>
  );
}
