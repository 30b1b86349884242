import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gender } from '../../../core/user/personalDetails';
import { getLocalizedValueFor } from '../../../localization/localize';
import { RadioButton } from '../../../ui/components/lists/RadioButton';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FieldMessage } from './FieldMessage';
import type { FieldHandle } from './fieldHandle';

type GenderFieldWithValidationProps = {
  /** Read once. */
  initialValue?: Gender | null;
  validate?: (gender: Gender | null | undefined) => boolean;
  errorMessage?: string | null;
  onChange: (gender: Gender) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const genders = [
  { gender: Gender.Female, name: 'Female', key: 'app.flight.checkout.field.traveller.gender.female' },
  { gender: Gender.Male, name: 'Male', key: 'app.flight.checkout.field.traveller.gender.male' },
] as const;

const acceptAll = () => true;

export function GenderFieldWithValidation({
  initialValue,
  validate = acceptAll,
  errorMessage,
  onChange,
  testID = '',
  ref,
}: GenderFieldWithValidationProps) {
  const [value, setValue] = useState(initialValue);
  const [hasError, setHasError] = useState(false);
  useImperativeHandle(ref, () => ({
    hasError: () => {
      const isWrong = !validate(value);
      setHasError(isWrong);
      return isWrong;
    },
  }));

  const choose = (gender: Gender) => {
    const isAccepted = validate(gender);
    setHasError(!isAccepted);
    if (isAccepted) {
      setValue(gender);
      onChange(gender);
    }
  };

  return (
    <View>
      <View role="radiogroup" style={styles.row}>
        {genders.map(({ gender, name, key }) => (
          <RadioButton
            key={gender}
            text={getLocalizedValueFor(key)}
            selected={value === gender}
            hasError={hasError}
            testID={`${testID}${name}GenderField`}
            onPress={() => choose(gender)}
          />
        ))}
      </View>
      {hasError && <FieldMessage isError isFlush text={errorMessage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: LayoutDimensions.spacing8x },
});
