import { StyleSheet } from 'react-native';
import type { TranslationKey } from '../../../localization/translationKey';
import { VerticalDivider } from '../../../ui/components/layout/VerticalDivider';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FittingRow } from './FittingText';
import { SearchScreenCtaSelectorField } from './SearchScreenCtaSelectorField';
import { SearchScreenSingleSelectorField } from './SearchScreenSingleSelectorField';
import { SelectorCard } from './SelectorCard';

export type DoubleFieldProps = {
  firstFieldTitleKey: TranslationKey;
  secondFieldTitleKey: TranslationKey;
  firstFieldValue?: string;
  secondFieldValue?: string;
  onFirstFieldPress: () => void;
  onSecondFieldPress: () => void;
  placeholderOriginKey?: TranslationKey;
  placeholderDestinationKey?: TranslationKey;
  testID?: string;
};

type Props = DoubleFieldProps & {
  canRemoveSecondField?: boolean;
  onRemoveSecondFieldPress?: () => void;
  /** Offers to fill the second field while it is empty and may stay so. */
  ctaTitleKey?: TranslationKey;
  onCtaPress?: () => void;
};

/** Two fields side by side. */
export function SearchScreenDoubleFieldSelectorCard({
  firstFieldTitleKey,
  secondFieldTitleKey,
  firstFieldValue,
  secondFieldValue,
  onFirstFieldPress,
  onSecondFieldPress,
  canRemoveSecondField = false,
  onRemoveSecondFieldPress,
  ctaTitleKey = 'empty',
  onCtaPress = () => undefined,
  placeholderOriginKey,
  placeholderDestinationKey,
  testID = '',
}: Props) {
  const isSecondFieldOffered = canRemoveSecondField && !secondFieldValue;
  return (
    <FittingRow>
      <SelectorCard style={styles.row} testID={testID}>
        <SearchScreenSingleSelectorField
          titleKey={firstFieldTitleKey}
          placeholderKey={placeholderOriginKey}
          value={firstFieldValue}
          onPress={onFirstFieldPress}
          testID={`First${testID}`}
        />
        {isSecondFieldOffered ? (
          <SearchScreenCtaSelectorField titleKey={ctaTitleKey} onPress={onCtaPress} />
        ) : (
          <>
            <VerticalDivider style={styles.divider} />
            <SearchScreenSingleSelectorField
              titleKey={secondFieldTitleKey}
              placeholderKey={placeholderDestinationKey}
              value={secondFieldValue}
              onPress={onSecondFieldPress}
              isRemovable={canRemoveSecondField}
              onRemove={onRemoveSecondFieldPress}
              testID={`Second${testID}`}
            />
          </>
        )}
      </SelectorCard>
    </FittingRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  divider: { height: 'auto', marginVertical: LayoutDimensions.spacing3x },
});
