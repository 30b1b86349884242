import { type RefObject, useEffect } from 'react';

type Scrollable = { scrollToOffset: (place: { offset: number; animated: boolean }) => void };

/** Lets other content begin at its top, however far the one before was scrolled. */
export function useTopOfContent(list: RefObject<Scrollable | null>, contentKey: string | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the content
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [list, contentKey]);
}
