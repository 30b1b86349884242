import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Gender } from '../../core/user/personalDetails';
import { getLocalizedValueFor } from '../../localization/localize';
import { focusOn } from '../../platform/focusOn';
import { RadioButton } from '../components/lists/RadioButton';
import type { TouchableHandle } from '../components/Touchable';
import { LayoutDimensions } from '../tokens/layoutDimensions';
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
  const firstButton = useRef<TouchableHandle>(null);
  const [value, setValue] = useState(initialValue);
  const [hasError, setHasError] = useState(false);
  useImperativeHandle(ref, () => ({
    hasError: (takesFocus = false) => {
      const isWrong = !validate(value);
      setHasError(isWrong);
      if (isWrong && takesFocus) {
        focusOn(firstButton.current);
      }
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
      <View role="radiogroup" {...(Platform.OS === 'web' && { 'aria-invalid': hasError })} style={styles.row}>
        {genders.map(({ gender, name, key }, index) => (
          <RadioButton
            key={gender}
            ref={index === 0 ? firstButton : undefined}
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
