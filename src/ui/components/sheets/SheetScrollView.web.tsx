import { ScrollView } from 'react-native';
import type { SheetScrollViewProps } from './SheetScrollView';

/** The scrolling content of a sheet. The sheet reads from the page how far it is scrolled. */
export function SheetScrollView(props: SheetScrollViewProps) {
  return <ScrollView {...props} showsVerticalScrollIndicator={false} />;
}
