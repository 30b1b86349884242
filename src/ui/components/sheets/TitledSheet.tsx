import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { ModalHeader } from '../header/ModalHeader';
import { Sheet } from './Sheet';
import { SheetScrollView } from './SheetScrollView';

export type TitledSheetProps = {
  isVisible: boolean;
  /** Called by the title bar's button, a swipe down, a tap beside the sheet, Escape and the back button. */
  close: () => void;
  headerTitle: string;
  headerAdditionalElement?: ReactNode;
  headerRightItem?: ReactNode;
  /** Names the content where it changes: other content begins at its top. */
  contentKey?: string;
  children?: ReactNode;
};

type Props = TitledSheetProps & {
  height: number;
  bottomAnchoredElement?: ReactNode;
  testID?: string;
  scrollViewTestID?: string;
};

export function TitledSheet({
  isVisible,
  close,
  headerTitle,
  headerAdditionalElement,
  headerRightItem,
  contentKey,
  children,
  height,
  bottomAnchoredElement,
  testID,
  scrollViewTestID,
}: Props) {
  return (
    <Sheet isVisible={isVisible} style={[styles.sheet, { height }]} testID={testID} onClose={close}>
      <ModalHeader
        title={headerTitle}
        headerAdditionalElement={headerAdditionalElement}
        headerRightItem={headerRightItem}
        onCloseTap={close}
      />
      <SheetScrollView contentKey={contentKey} style={styles.scrollView} testID={scrollViewTestID}>
        {children}
      </SheetScrollView>
      {bottomAnchoredElement}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    zIndex: 0,
    backgroundColor: Color.gray50,
  },
  scrollView: {
    flex: 1,
  },
});
