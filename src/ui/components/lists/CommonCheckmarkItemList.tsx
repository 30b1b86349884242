import type { ReactElement } from 'react';
import { CardList } from './CardList';
import { CommonCheckmarkItemListField } from './CommonCheckmarkItemListField';
import type { CommonCheckmarkItem, CommonCheckmarkType } from './commonCheckmarkItem';

type CommonCheckmarkItemListProps<T> = {
  commonCheckmarkItems: readonly CommonCheckmarkItem<T>[];
  onPress: (item: T) => void;
  type?: CommonCheckmarkType;
  /** Stands above the card. */
  HeaderComponent?: ReactElement;
};

export function CommonCheckmarkItemList<T>({
  commonCheckmarkItems,
  onPress,
  type,
  HeaderComponent,
}: CommonCheckmarkItemListProps<T>) {
  return (
    <CardList
      items={commonCheckmarkItems}
      header={HeaderComponent}
      renderRow={(item, index, isLastItem) => (
        <CommonCheckmarkItemListField
          item={item}
          isLastItem={isLastItem}
          disabled={item.disabled}
          type={type}
          testID={`Field${index}`}
          onPress={() => onPress(item.item)}
        />
      )}
    />
  );
}
