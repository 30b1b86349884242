import { CommonCheckmarkItem } from '../../../ui/components/lists/commonCheckmarkItem';
import type { SelectableItem } from '../flightFilterVocabulary';

export function toCheckmarkItems<T extends SelectableItem>(items: readonly T[]): CommonCheckmarkItem<T>[] {
  return items.map((item) => new CommonCheckmarkItem(item.title, Boolean(item.selected), item));
}
