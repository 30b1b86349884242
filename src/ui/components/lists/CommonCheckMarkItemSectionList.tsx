import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { CommonCheckmarkItemListField } from './CommonCheckmarkItemListField';
import type { CommonCheckmarkItem, CommonCheckmarkType } from './commonCheckmarkItem';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';
import { TitleAndSubtitle } from './TitleAndSubtitle';

export class CommonCheckmarkItemsSection<T = unknown> {
  constructor(
    readonly title: string,
    readonly subtitle: string | undefined,
    readonly items: readonly CommonCheckmarkItem<T>[],
  ) {}
}

export type CommonCheckMarkItemSectionListProps<T> = {
  commonCheckmarkSections: readonly CommonCheckmarkItemsSection<T>[];
  onPress: (section: number, index: number, item: CommonCheckmarkItem<T>) => void;
  type?: CommonCheckmarkType;
};

/** A card of choices under one title or several. */
export function CommonCheckMarkItemSectionList<T>({
  commonCheckmarkSections,
  onPress,
  type,
}: CommonCheckMarkItemSectionListProps<T>) {
  return (
    <View style={listCardStyles.card}>
      {commonCheckmarkSections.map(({ title, subtitle, items }, section) => (
        <View key={title} role="group" aria-label={title}>
          {section > 0 && <ListDivider />}
          <TitleAndSubtitle title={title} subtitle={subtitle} style={styles.header} />
          {items.map((item, index) => (
            <CommonCheckmarkItemListField
              key={item.title}
              item={item}
              isLastItem={index === items.length - 1}
              type={type}
              testID={`#${index}CommonCheckMarkItemSectionList${title}`}
              onPress={() => onPress(section, index, item)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: LayoutDimensions.spacing4x,
    paddingBottom: LayoutDimensions.spacing,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
});
