import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { focusOn } from '../../platform/focusOn';
import type { IconName } from '../components/icons/icons';
import { FieldSelectorButton } from '../components/lists/FieldSelectorButton';
import { HalfScreenModal } from '../components/sheets/HalfScreenModal';
import type { TouchableHandle } from '../components/Touchable';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { FieldMessage } from './FieldMessage';
import type { FieldHandle } from './fieldHandle';

type SheetFieldProps = {
  /** Null while nothing is chosen. */
  value: string | null;
  placeholder: string;
  /** Title of the sheet, when it isn't the placeholder. */
  title?: string;
  flagUrl?: string;
  /** Whether the chosen value will do. */
  isValid: () => boolean;
  errorMessage?: string | null;
  /** Draws the sheet's content, which reports a choice with `onChosen`. */
  renderChoices: (onChosen: () => void) => ReactNode;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

/** A field whose value is chosen from a list in a sheet. */
export function SheetField({
  value,
  placeholder,
  title = placeholder,
  flagUrl,
  isValid,
  errorMessage,
  renderChoices,
  testID,
  ref,
}: SheetFieldProps) {
  const button = useRef<TouchableHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [wasRefused, setWasRefused] = useState(false);
  // The value can also come from elsewhere: a prefix out of the number beside it.
  const hasError = wasRefused && !isValid();
  useImperativeHandle(ref, () => ({
    hasError: (takesFocus = false) => {
      const isWrong = !isValid();
      setWasRefused(isWrong);
      if (isWrong && takesFocus) {
        focusOn(button.current);
      }
      return isWrong;
    },
  }));

  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  const onChosen = () => {
    setWasRefused(false);
    close();
  };

  return (
    <View>
      <FieldSelectorButton
        ref={button}
        value={value}
        placeholder={placeholder}
        icon={flagUrl ? { uri: flagUrl } : null}
        placeholderIcon={UNKNOWN_FLAG}
        hasError={hasError}
        errorMessage={errorMessage}
        focused={isOpen}
        testID={testID}
        onPress={open}
      />
      {hasError && <FieldMessage isError text={errorMessage} />}
      <HalfScreenModal isVisible={isOpen} headerTitle={title} close={close}>
        <View style={styles.choices}>{renderChoices(onChosen)}</View>
      </HalfScreenModal>
    </View>
  );
}

const UNKNOWN_FLAG: IconName = 'flagUnknown';

const styles = StyleSheet.create({ choices: { paddingVertical: LayoutDimensions.spacing4x } });
