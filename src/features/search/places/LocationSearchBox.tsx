import { type Ref, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { Spinner } from '../../../ui/components/Spinner';
import { TextInput, type TextInputHandle } from '../../../ui/components/TextInput';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const SETTLING_TIME = 250;

type Props = {
  inputRef: Ref<TextInputHandle>;
  placeholderKey: TranslationKey;
  isLoading: boolean;
  /** Receives a text once it has not changed for a moment. */
  onTextSettled: (text: string) => void;
};

/** Typing draws nothing but this box again: the rest of the screen follows the settled text. */
export function LocationSearchBox({ inputRef, placeholderKey, isLoading, onTextSettled }: Props) {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (changed: string) => {
    setText(changed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onTextSettled(changed), SETTLING_TIME);
  };
  const placeholder = getLocalizedValueFor(placeholderKey);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {isLoading ? <Spinner size={20} /> : <Icon name="search" color={Color.primary400} />}
      </View>
      <TextInput
        ref={inputRef}
        value={text}
        placeholder={placeholder}
        aria-label={placeholder}
        // Browsers open screens without a transition at whose end the keyboard could open.
        autoFocus={Platform.OS === 'web'}
        autoCapitalize="sentences"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        style={styles.input}
        testID="SearchBoxTextInputTestID"
        onChangeText={change}
      />
      {text !== '' && (
        <Touchable
          aria-label={getLocalizedValueFor('mobile_app.search.remove')}
          style={styles.clear}
          onPress={() => change('')}
        >
          <Icon name="close" size={16} color={Color.gray400} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingLeft: LayoutDimensions.spacing4x,
  },
  icon: { alignItems: 'center', width: LayoutDimensions.spacing6x },
  input: { flex: 1, height: LayoutDimensions.spacing14x },
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
    height: LayoutDimensions.spacing11x,
  },
});
