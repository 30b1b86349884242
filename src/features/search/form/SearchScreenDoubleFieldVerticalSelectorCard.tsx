import { ListDivider } from '../../../ui/components/lists/ListDivider';
import type { DoubleFieldProps } from './SearchScreenDoubleFieldSelectorCard';
import { SearchScreenSingleSelectorField } from './SearchScreenSingleSelectorField';
import { SelectorCard, type SelectorCardValidation } from './SelectorCard';
import { SwapButton } from './SwapButton';

type Props = DoubleFieldProps & SelectorCardValidation & { onSwap?: () => void };

/** Two fields one above the other, which a button between them can exchange. */
export function SearchScreenDoubleFieldVerticalSelectorCard({
  firstFieldTitleKey,
  secondFieldTitleKey,
  firstFieldValue,
  secondFieldValue,
  onFirstFieldPress,
  onSecondFieldPress,
  placeholderOriginKey,
  placeholderDestinationKey,
  onSwap,
  searchMaskError,
  supportedSearchMaskErrorType,
  testID = '',
}: Props) {
  return (
    <SelectorCard
      searchMaskError={searchMaskError}
      supportedSearchMaskErrorType={supportedSearchMaskErrorType}
      testID={testID}
    >
      <SearchScreenSingleSelectorField
        titleKey={firstFieldTitleKey}
        placeholderKey={placeholderOriginKey}
        value={firstFieldValue}
        onPress={onFirstFieldPress}
        testID={`First${testID}`}
      />
      <ListDivider />
      <SearchScreenSingleSelectorField
        titleKey={secondFieldTitleKey}
        placeholderKey={placeholderDestinationKey}
        value={secondFieldValue}
        onPress={onSecondFieldPress}
        testID={`Second${testID}`}
      />
      {onSwap && <SwapButton onPress={onSwap} testID={`SwapButton${testID}`} />}
    </SelectorCard>
  );
}
