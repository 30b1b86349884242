import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import {
  CommonCheckMarkItemSectionList,
  type CommonCheckMarkItemSectionListProps,
} from './CommonCheckMarkItemSectionList';
import { TitleAndSubtitle } from './TitleAndSubtitle';

type CommonCheckMarkItemSectionListWithHeaderProps<T> = CommonCheckMarkItemSectionListProps<T> & {
  title: string;
  subtitle?: string;
};

export function CommonCheckMarkItemSectionListWithHeader<T>({
  title,
  subtitle,
  ...listProps
}: CommonCheckMarkItemSectionListWithHeaderProps<T>) {
  return (
    <View>
      <TitleAndSubtitle title={title} subtitle={subtitle} style={styles.header} />
      <CommonCheckMarkItemSectionList {...listProps} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: LayoutDimensions.spacing2x } });
