import type { ReactElement } from 'react';
import type { IconName } from '../icons/icons';
import { CardList } from './CardList';
import { CommonCheckmarkItemWithIconListField } from './CommonCheckmarkItemWithIconListField';
import type { CommonCheckmarkItemWithIcon, CommonCheckmarkType } from './commonCheckmarkItem';

type CommonCheckmarkItemWithIconListProps<T> = {
  commonCheckmarkItemsWithIcon: readonly CommonCheckmarkItemWithIcon<T>[];
  onPress: (item: T, index: number) => void;
  /** Stands in for an icon that isn't there. */
  placeholderIcon?: IconName;
  type?: CommonCheckmarkType;
  /** Stands above the card and scrolls with it. */
  HeaderComponent?: ReactElement;
};

export function CommonCheckmarkItemWithIconList<T>({
  commonCheckmarkItemsWithIcon,
  onPress,
  placeholderIcon,
  type,
  HeaderComponent,
}: CommonCheckmarkItemWithIconListProps<T>) {
  return (
    <CardList
      items={commonCheckmarkItemsWithIcon}
      header={HeaderComponent}
      renderRow={(item, index, isLastItem) => (
        <CommonCheckmarkItemWithIconListField
          item={item}
          isLastItem={isLastItem}
          placeholderIcon={placeholderIcon}
          type={type}
          testID={`#${index}`}
          onPress={() => onPress(item.item, index)}
        />
      )}
    />
  );
}
