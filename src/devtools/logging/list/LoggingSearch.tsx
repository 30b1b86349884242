import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { TextInput } from '../../../ui/components/TextInput';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { loadLoggingData } from '../loggingDataActions';
import { cleanLoggingDataTextFilter, updateLoggingDataFilters } from '../loggingDataFilters';

const SETTLING_MILLISECONDS = 500;

export function LoggingSearchContainer() {
  useEffect(() => () => cleanLoggingDataTextFilter(), []);
  const search = (text: string) => {
    updateLoggingDataFilters({ text });
    void loadLoggingData();
  };
  return <LoggingSearch onChangeText={search} />;
}

/** Tells a text once nothing has been typed for half a second. */
export function LoggingSearch({ onChangeText }: { onChangeText: (text: string) => void }) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A text told after the screen has closed would stay as a filter that nobody sees.
  useEffect(() => () => clearTimeout(timer.current), []);

  const placeholder = getLocalizedValueFor('dev_test_screen.logging_data.search');
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={8} viewStyle={styles.card}>
      <Icon name="search" size={20} color={Color.gray400} />
      <TextInput
        placeholder={placeholder}
        aria-label={placeholder}
        autoCapitalize="sentences"
        autoCorrect={false}
        clearButtonMode="while-editing"
        returnKeyType="search"
        style={styles.input}
        onChangeText={(text) => {
          clearTimeout(timer.current);
          timer.current = setTimeout(() => onChangeText(text), SETTLING_MILLISECONDS);
        }}
      />
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    marginVertical: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    borderRadius: 8,
    backgroundColor: Color.gray0,
  },
  input: {
    flex: 1,
    height: LayoutDimensions.spacing12x,
  },
});
