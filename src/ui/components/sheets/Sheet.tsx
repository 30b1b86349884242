import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { KeyboardAvoidingArea } from '../../../platform/KeyboardAvoidingArea';
import { ModalQueue } from '../../../platform/modalQueue';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ArrivalShield } from '../ArrivalShield';
import { DraggableArea } from './DraggableArea';
import { useReopening } from './useReopening';
import { ModalQueueContext, useTurn } from './useTurn';

const BACKDROP_OPACITY = 0.48;
const OPENING = { duration: 300, easing: Easing.out(Easing.cubic) };
const CLOSING = { duration: 220, easing: Easing.in(Easing.quad) };
const LARGEST_WIDTH = 640;
const LEAVING_INTERVAL = 50;

type SheetProps = {
  isVisible: boolean;
  /**
   * Called on a swipe down, a tap beside the sheet, Escape, the back button and VoiceOver's gesture for it, and when a
   * link leads to another screen. The owner hides the sheet.
   */
  onClose?: () => void;
  /** Off for content that is turned up and down itself; it needs another way to close. */
  isDraggable?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** Slides its content up from the bottom edge over the dimmed screen. It costs nothing until it is first shown. */
export function Sheet(props: SheetProps) {
  const [wasShown, setWasShown] = useState(props.isVisible);
  if (props.isVisible && !wasShown) {
    setWasShown(true);
  }
  return wasShown && <SlidingSheet {...props} />;
}

function SlidingSheet({ isVisible, onClose, isDraggable, style, testID, children }: SheetProps) {
  const [innerSheets] = useState(() => new ModalQueue());
  const { isPresent, isGone, drag, backdropStyle, slideStyle } = useSlide(isVisible, innerSheets);
  const { opening, onTouchStart } = useReopening(isPresent);

  const requestClose = useCallback(() => {
    if (isVisible) {
      onClose?.();
    }
  }, [isVisible, onClose]);

  // A sheet lies over every screen, also over one that it has nothing to do with.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', requestClose), [navigation, requestClose]);

  if (!isPresent) {
    return null;
  }
  return (
    <Modal
      key={opening}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={requestClose}
    >
      <GestureHandlerRootView
        tabIndex={-1}
        aria-hidden={!isVisible}
        // iOS would leave out a view that draws nothing, and its gesture with it.
        collapsable={false}
        onAccessibilityEscape={requestClose}
        onTouchStart={onTouchStart}
        style={[styles.screen, styles.focusless]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={styles.screen}
            testID="SheetBackdrop"
            onPress={requestClose}
          />
        </Animated.View>
        <KeyboardAvoidingArea style={styles.place}>
          <DraggableArea
            drag={drag}
            isEnabled={onClose ? isDraggable : false}
            style={[styles.sheet, !isVisible && styles.untouchable, style, slideStyle]}
            testID={testID}
            onSwipeAway={requestClose}
          >
            <ModalQueueContext value={innerSheets}>{!isGone && children}</ModalQueueContext>
          </DraggableArea>
        </KeyboardAvoidingArea>
        <ArrivalShield />
      </GestureHandlerRootView>
    </Modal>
  );
}

/** Keeps the sheet there until it has slid out, and until whatever lies over it is gone, too. */
function useSlide(isVisible: boolean, innerSheets: ModalQueue) {
  const [isPresent, setIsPresent] = useState(isVisible);
  const [isGone, setIsGone] = useState(false);
  const shown = useSharedValue(0);
  const drag = useSharedValue(0);
  if (isVisible && !isPresent) {
    setIsPresent(true);
  }
  if (isVisible && isGone) {
    setIsGone(false);
  }
  const hasTurn = useTurn(isPresent, { isClosing: !isVisible });

  const leave = useCallback(() => {
    const isCovered = innerSheets.isBusy();
    setIsGone(isCovered);
    setIsPresent(isCovered);
  }, [innerSheets]);
  useEffect(() => {
    if (!isGone) {
      return undefined;
    }
    const timer = setInterval(leave, LEAVING_INTERVAL);
    return () => clearInterval(timer);
  }, [isGone, leave]);

  useEffect(() => {
    if (isVisible) {
      if (hasTurn) {
        drag.set(0);
        shown.set(withTiming(1, OPENING));
      }
      return;
    }
    shown.set(
      withTiming(0, CLOSING, (isFinished) => {
        if (isFinished) {
          scheduleOnRN(leave);
        }
      }),
    );
  }, [drag, hasTurn, isVisible, leave, shown]);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: BACKDROP_OPACITY * shown.get() }));
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: drag.get() }, { translateY: `${100 * (1 - shown.get())}%` }],
  }));
  return {
    isPresent: hasTurn,
    isGone,
    drag,
    backdropStyle,
    slideStyle,
  };
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
  },
  // Takes the focus when it opens, so that the next one is the first element of the sheet.
  focusless: {
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  backdrop: {
    backgroundColor: Color.gray1000,
  },
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  // What was pressed twice on the way out happens once.
  untouchable: {
    pointerEvents: 'none',
  },
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxWidth: LARGEST_WIDTH,
    overflow: 'hidden',
    borderTopLeftRadius: LayoutDimensions.spacing4x,
    borderTopRightRadius: LayoutDimensions.spacing4x,
  },
});
