import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HALF_SCREEN_HEIGHT } from './sheetHeights';
import { TitledSheet, type TitledSheetProps } from './TitledSheet';

/** A picker with a fixed title bar over scrolling choices. */
export function HalfScreenModal({ children, ...props }: TitledSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <TitledSheet
      {...props}
      height={HALF_SCREEN_HEIGHT}
      testID="HalfScreenModalContainerViewTestID"
      scrollViewTestID="HalfScreenModalModalScrollViewTestID"
    >
      {children}
      <View style={{ height: bottom }} />
    </TitledSheet>
  );
}
