import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AlertBox } from '../components/alerts/AlertBox';
import { AlertType } from '../components/alerts/alertType';
import { Icon } from '../components/icons/Icon';
import { Text } from '../components/Text';
import { TextInput, type TextInputHandle } from '../components/TextInput';
import { Touchable } from '../components/Touchable';
import { Color } from '../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith, getLineHeight } from '../tokens/fonts';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { FieldMessage } from './FieldMessage';
import type { TextFieldHandle } from './fieldHandle';
import { getInputSettings, TextInputWithValidationType } from './textInputContentProps';

export type TextInputWithValidationProps = {
  /** Read once: from then on the field holds its text itself. */
  initialValue?: string | null;
  /** The label. */
  emptyValue: string;
  /** Gets the text without the blanks at both ends, at every change. */
  onChangeText: (text: string) => void;
  /** Asked when the traveller leaves the field, and by `hasError`. Null means that nothing was typed. */
  validate?: (text: string | null) => boolean;
  errorMessage?: string | null;
  infoMessage?: string | null;
  /** Says why a locked field can't be changed, when it is pressed. */
  alertBoxMessage?: string | null;
  type?: TextInputWithValidationType;
  /** A text that isn't valid can be changed all the same: nothing else would lead on. */
  locked?: boolean;
  /** The key "next" of the keyboard. */
  onNext?: () => void;
  /** The traveller has left the field. */
  onEnd?: () => void;
  testID?: string;
  ref?: Ref<TextFieldHandle>;
};

const acceptAll = () => true;

/** A text field of a form, with its label, its check and what went wrong. Typing redraws nothing but the input. */
export function TextInputWithValidation({
  initialValue = null,
  emptyValue,
  onChangeText,
  validate = acceptAll,
  errorMessage,
  infoMessage,
  alertBoxMessage,
  type = TextInputWithValidationType.None,
  locked = false,
  onNext,
  onEnd,
  testID = '',
  ref,
}: TextInputWithValidationProps) {
  const input = useRef<TextInputHandle>(null);
  const value = useRef(initialValue);
  const typedText = useRef(initialValue ?? '');
  const [initial, setInitial] = useState({ text: initialValue ?? undefined, version: 0 });
  const [hasLabelAbove, setHasLabelAbove] = useState(initialValue !== null);
  const [mark, setMark] = useState<'none' | 'checked' | 'told'>('none');
  const [isFocused, setIsFocused] = useState(false);
  const [isTextVisible, setIsTextVisible] = useState(false);
  const [isAlertVisible, setIsAlertVisible] = useState(false);
  const [wasRefused, setWasRefused] = useState(() => !validate(initialValue));
  const isLocked = locked && !wasRefused;
  const { secureTextEntry, ...settings } = getInputSettings(type);
  // What the cart refused can be mended in another form, and is right here, too.
  const hasError = mark === 'told' || (mark === 'checked' && !validate(value.current));

  const show = (isWrong: boolean) => {
    setMark(isWrong ? 'checked' : 'none');
    if (isWrong) {
      setWasRefused(true);
    }
  };

  useImperativeHandle(ref, () => ({
    hasError: (takesFocus = false) => {
      const isWrong = !validate(value.current);
      show(isWrong);
      if (isWrong && takesFocus) {
        input.current?.focus();
      }
      return isWrong;
    },
    showError: () => setMark('told'),
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => isFocused,
  }));

  const onFocus = () => {
    value.current ??= '';
    setHasLabelAbove(true);
    setIsFocused(true);
  };
  const onChange = (text: string) => {
    const trimmed = text.trim();
    onChangeText(trimmed);
    value.current = trimmed;
    typedText.current = text;
    // Also when a browser fills a field that nobody has touched.
    setHasLabelAbove(true);
    setMark('none');
  };
  const onBlur = () => {
    const text = value.current ?? '';
    show(!validate(text));
    setIsFocused(false);
    if (!text) {
      value.current = null;
      setHasLabelAbove(false);
    }
    if (typedText.current !== text) {
      // The blanks around it are not handed on, and would stand in the place of the label.
      typedText.current = text;
      setInitial({ text, version: initial.version + 1 });
    }
    onEnd?.();
  };

  return (
    <View>
      <View style={[styles.frame, isFocused && styles.focused, hasError && styles.error]}>
        <TextInput
          key={initial.version}
          {...settings}
          {...(Platform.OS === 'web' && { 'aria-invalid': hasError })}
          ref={input}
          defaultValue={initial.text}
          placeholder={hasLabelAbove ? undefined : emptyValue}
          aria-label={emptyValue}
          accessibilityHint={hasError ? (errorMessage ?? undefined) : undefined}
          secureTextEntry={secureTextEntry && !isTextVisible}
          autoCorrect={false}
          editable={!isLocked}
          returnKeyType={onNext ? 'next' : 'done'}
          submitBehavior={onNext ? 'submit' : 'blurAndSubmit'}
          style={[styles.input, hasLabelAbove && styles.inputBelowLabel, isLocked && styles.lockedInput]}
          testID={`${testID}TextInput`}
          onBlur={onBlur}
          onChangeText={onChange}
          onFocus={onFocus}
          onSubmitEditing={onNext}
        />
        {hasLabelAbove && (
          <Text aria-hidden numberOfLines={1} style={[styles.label, hasError && styles.labelInError]}>
            {emptyValue}
          </Text>
        )}
        {secureTextEntry && (
          <Touchable
            accessibilityRole="switch"
            aria-checked={isTextVisible}
            aria-label={emptyValue}
            style={styles.button}
            testID={`${testID}EyePressable`}
            onPress={() => setIsTextVisible(!isTextVisible)}
          >
            <Icon name={isTextVisible ? 'icon_visibilityOn' : 'icon_visibilityOff'} size={ICON_SIZE} />
          </Touchable>
        )}
        {isLocked && <Icon name="lock" size={ICON_SIZE} color={Color.gray400} style={styles.lock} />}
        {isLocked && alertBoxMessage && (
          <Touchable
            aria-label={emptyValue}
            style={StyleSheet.absoluteFill}
            testID={`${testID}LockedPressable`}
            onPress={() => setIsAlertVisible(true)}
          />
        )}
      </View>
      {hasError && <FieldMessage isError text={errorMessage} />}
      <FieldMessage text={infoMessage} />
      {isAlertVisible && alertBoxMessage && (
        <AlertBox
          type={AlertType.informative}
          body={alertBoxMessage}
          ctaKey="app.general.got_it"
          ctaOnPress={() => setIsAlertVisible(false)}
        />
      )}
    </View>
  );
}

const ICON_SIZE = 20;
const INPUT_HEIGHT = getLineHeight(FontType.body1) + 2 * LayoutDimensions.spacing4x;

const styles = StyleSheet.create({
  // As high as the selectors beside it, whose label moves in the same way.
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Color.transparent,
    backgroundColor: Color.gray50,
  },
  focused: {
    borderColor: Color.gray800,
  },
  error: {
    borderColor: Color.danger400,
  },
  // Fills the frame: a tap anywhere in it begins to type.
  input: {
    flex: 1,
    height: INPUT_HEIGHT,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderRadius: 8,
  },
  inputBelowLabel: {
    paddingTop: getLineHeight(FontType.caption),
  },
  lockedInput: {
    color: Color.gray400,
    pointerEvents: 'none',
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption, FontAlignment.left, Color.gray400),
    position: 'absolute',
    top: LayoutDimensions.spacing2x,
    left: LayoutDimensions.spacing4x,
    right: LayoutDimensions.spacing4x,
    pointerEvents: 'none',
  },
  labelInError: {
    color: Color.danger500,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing12x,
    height: INPUT_HEIGHT,
  },
  lock: {
    marginRight: LayoutDimensions.spacing4x,
  },
});
