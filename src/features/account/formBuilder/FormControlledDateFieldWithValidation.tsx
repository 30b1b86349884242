import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import { FieldSelectorButton } from '../../../ui/components/lists/FieldSelectorButton';
import { DatePickerModal } from '../../../ui/components/sheets/DatePickerModal';
import { FieldMessage } from '../../../ui/forms/FieldMessage';
import type { DateFieldDefinition, FormControlled } from './formFieldDefinition';
import { useFormField } from './useFormField';

export function FormControlledDateFieldWithValidation({
  name,
  rules,
  placeholder,
  placeholderDate,
  minDate,
  maxDate,
  testID,
}: FormControlled<DateFieldDefinition>) {
  const { value, error, choose } = useFormField<UnixDate>(name, rules);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    setIsPickerOpen(true);
  };
  const close = () => setIsPickerOpen(false);
  return (
    <View>
      <FieldSelectorButton
        value={value === undefined ? null : unixDateFormatterUtc.formatToDayMonthInWordsYear(value)}
        placeholder={placeholder}
        hasError={error !== undefined}
        errorMessage={error}
        focused={isPickerOpen}
        testID={`${testID}DateField`}
        onPress={open}
      />
      {error && <FieldMessage isError text={error} />}
      <DatePickerModal
        isVisible={isPickerOpen}
        title={placeholder}
        value={value ?? placeholderDate}
        earliest={minDate}
        latest={maxDate}
        onConfirm={(date) => {
          close();
          choose(date);
        }}
        onCancel={close}
      />
    </View>
  );
}
