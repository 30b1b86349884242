import {
  SearchScreenSingleSelectorField,
  type SearchScreenSingleSelectorFieldProps,
} from './SearchScreenSingleSelectorField';
import { SelectorCard, type SelectorCardValidation } from './SelectorCard';

type Props = SelectorCardValidation &
  Pick<SearchScreenSingleSelectorFieldProps, 'titleKey' | 'value' | 'onPress' | 'placeholderKey' | 'testID'>;

export function SearchScreenSingleFieldSelectorCard({
  searchMaskError,
  supportedSearchMaskErrorType,
  ...field
}: Props) {
  return (
    <SelectorCard
      searchMaskError={searchMaskError}
      supportedSearchMaskErrorType={supportedSearchMaskErrorType}
    >
      <SearchScreenSingleSelectorField {...field} />
    </SelectorCard>
  );
}
