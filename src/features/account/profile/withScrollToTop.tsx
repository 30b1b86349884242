import { useScrollToTop } from '@react-navigation/native';
import type { ComponentType, RefAttributes, RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

type ScrollToTopProps = ScrollViewProps & { listRef: RefObject<ScrollView | null> };

/** A tap on the tab that is already open leads back to the top. */
export function withScrollToTop(Scrollable: ComponentType<ScrollViewProps & RefAttributes<ScrollView>>) {
  return function ScrollableWithScrollToTop({ listRef, ...properties }: ScrollToTopProps) {
    useScrollToTop(listRef);
    return <Scrollable {...properties} ref={listRef} />;
  };
}
