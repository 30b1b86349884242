import type { ReactNode } from 'react';
import { TitledSheet, type TitledSheetProps } from './TitledSheet';

type CustomHeightModalProps = TitledSheetProps & {
  height: number;
  /** Stays below the scrolling content. */
  bottomAnchoredElement?: ReactNode;
};

/** A panel of the height that its owner chooses, with a fixed title bar. */
export function CustomHeightModal(props: CustomHeightModalProps) {
  return <TitledSheet {...props} />;
}
