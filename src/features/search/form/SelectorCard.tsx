import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { SearchMaskError, SearchMaskErrorType } from '../model/searchMaskError';
import { getValidationStyles, ValidationMessage } from './ValidationMessage';

export type SelectorCardValidation = {
  searchMaskError?: SearchMaskError | null;
  /** The errors that concern this card; without it the card shows none. */
  supportedSearchMaskErrorType?: SearchMaskErrorType;
};

type Props = SelectorCardValidation & {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** The raised white card around the fields of the search form. */
export function SelectorCard({
  searchMaskError,
  supportedSearchMaskErrorType,
  style,
  testID,
  children,
}: Props) {
  return (
    <View>
      <ShadowView
        type={ShadowType.shadow6}
        borderRadius={LayoutDimensions.spacing2x}
        viewStyle={[styles.card, getValidationStyles(searchMaskError, supportedSearchMaskErrorType), style]}
        testID={testID}
      >
        {children}
      </ShadowView>
      <ValidationMessage
        searchMaskError={searchMaskError}
        searchMaskErrorTypeToBeDisplayed={supportedSearchMaskErrorType}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Color.gray0 },
});
