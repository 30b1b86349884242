import {
  GenericTypeWithAccessoryItemList,
  type GenericTypeWithAccessoryItemListProps,
} from './GenericTypeWithAccessoryItemList';
import { TitleAndContentSection } from './TitleAndContentSection';

type GenericListFilterSectionProps<T> = Omit<GenericTypeWithAccessoryItemListProps<T>, 'onItemPress'> & {
  title: string;
  /** Gets the next selection. */
  onChange: (selectedItems: T[]) => void;
  onClear?: () => void;
};

/** A titled list in which every press adds an item to the selection or takes it out. */
export function GenericListFilterSection<T>({
  title,
  onChange,
  onClear,
  selectedItems = [],
  ...listProps
}: GenericListFilterSectionProps<T>) {
  const toggle = (item: T) =>
    onChange(
      selectedItems.includes(item)
        ? selectedItems.filter((selected) => selected !== item)
        : [...selectedItems, item],
    );
  return (
    <TitleAndContentSection title={title} onClear={onClear}>
      <GenericTypeWithAccessoryItemList {...listProps} selectedItems={selectedItems} onItemPress={toggle} />
    </TitleAndContentSection>
  );
}
