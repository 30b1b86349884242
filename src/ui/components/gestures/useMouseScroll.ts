import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones have no mouse to drag a list with. */
export function useMouseScroll(_list: RefObject<FlatList | null>, _pageWidth: number): void {}
