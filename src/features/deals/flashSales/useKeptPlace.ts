import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useRef } from 'react';
import { Platform } from 'react-native';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';

/** Browsers hide a tab that is left, and a hidden list begins anew: on the return it goes back to where it was. */
export function useKeptPlace<T>(list: RefObject<FlashListRef<T> | null>): void {
  /** Below what stands above the first offer, which has no height while it is hidden. */
  const offset = useRef(0);
  const keepPlace = useCallback(() => {
    const frame = requestAnimationFrame(() => {
      // Other offers are read from the top.
      if (!flashSalesStore.getState().items.isLoading) {
        list.current?.scrollToOffset({
          offset: offset.current,
          skipFirstItemOffset: false,
          animated: false,
        });
      }
    });
    return () => {
      cancelAnimationFrame(frame);
      const { current } = list;
      offset.current = current ? current.getAbsoluteLastScrollOffset() - current.getFirstItemOffset() : 0;
    };
  }, [list]);
  useFocusEffect(Platform.OS === 'web' ? keepPlace : ignore);
}

const ignore = () => undefined;
