import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ModalHandle } from './ModalHandle';
import { Sheet } from './Sheet';
import { SheetScrollView } from './SheetScrollView';
import { HALF_SCREEN_HEIGHT } from './sheetHeights';

const LARGEST_PART_OF_SCREEN = 0.9;

export enum DynamicModalType {
  Half = 0,
  Dynamic = 1,
  Full = 2,
}

type DynamicModalProps = {
  isVisible: boolean;
  onClose?: () => void;
  type?: DynamicModalType;
  isDraggable?: boolean;
  /** With buttons among its content that close it. Otherwise the grab bar is one for screen readers. */
  hasButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  modalHandleStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The standard bottom sheet. It reports the wish to close; its owner closes it. */
export function DynamicModal({
  isVisible,
  onClose,
  type = DynamicModalType.Dynamic,
  isDraggable,
  hasButtons = false,
  style,
  modalHandleStyle,
  children,
}: DynamicModalProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet
      isVisible={isVisible}
      isDraggable={isDraggable}
      style={getHeightStyle(type)}
      testID="DynamicModalContainerViewTestID"
      onClose={onClose}
    >
      <SheetScrollView
        style={type === DynamicModalType.Dynamic ? styles.asHighAsContent : styles.fillsSheet}
        contentContainerStyle={[
          styles.content,
          style,
          { paddingBottom: bottom + LayoutDimensions.spacing4x },
        ]}
        testID="DynamicModalModalScrollView"
      >
        <ModalHandle
          isHidden={!onClose}
          style={modalHandleStyle}
          onPress={hasButtons ? undefined : onClose}
        />
        {children}
      </SheetScrollView>
    </Sheet>
  );
}

function getHeightStyle(type: DynamicModalType): ViewStyle {
  const windowHeight = localDeviceUtility.getWindowHeight();
  switch (type) {
    case DynamicModalType.Half:
      return { height: HALF_SCREEN_HEIGHT };
    case DynamicModalType.Full:
      return { height: windowHeight };
    default:
      return { maxHeight: windowHeight * LARGEST_PART_OF_SCREEN };
  }
}

const styles = StyleSheet.create({
  asHighAsContent: {
    flexGrow: 0,
  },
  fillsSheet: {
    flex: 1,
  },
  content: {
    flexGrow: 1,
    backgroundColor: Color.gray50,
  },
});
