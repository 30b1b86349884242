import { HALF_SCREEN_HEIGHT } from './sheetHeights';
import { TitledSheet, type TitledSheetProps } from './TitledSheet';

/** A picker with a fixed title bar over scrolling choices. */
export function HalfScreenModal(props: TitledSheetProps) {
  return (
    <TitledSheet
      {...props}
      height={HALF_SCREEN_HEIGHT}
      testID="HalfScreenModalContainerViewTestID"
      scrollViewTestID="HalfScreenModalModalScrollViewTestID"
    />
  );
}
