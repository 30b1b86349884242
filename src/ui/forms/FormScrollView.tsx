import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingArea } from '../../platform/KeyboardAvoidingArea';
import { Device } from '../tokens/device';
import { ErrorPlaces } from './errorPlaces';

export type FormScrollHandle = {
  /** For a form that can't be sent: leads to the first field with an error, once the fields show theirs. */
  showFirstError: () => void;
};

export type FormScrollViewProps = Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'testID'> & {
  children: ReactNode;
  /** Of what stands between the phone's status bar and the form. */
  headerHeight: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<FormScrollHandle>;
};

/** Every field of the form stays mounted, and the keyboard never covers the one that is typed in. */
export function FormScrollView({
  children,
  headerHeight,
  style,
  contentStyle,
  keyboardShouldPersistTaps = 'handled',
  testID,
  ref,
}: FormScrollViewProps) {
  const { top } = useSafeAreaInsets();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [errorPlaces] = useState(() => new Set<View>());
  useImperativeHandle(ref, () => ({
    showFirstError: () =>
      requestAnimationFrame(async () => {
        const places = await Promise.all([...errorPlaces].map((place) => measureTop(place, content.current)));
        if (places.length) {
          scrollView.current?.scrollTo({
            y: Math.max(0, Math.min(...places) - ROOM_ABOVE_ERROR),
            animated: false,
          });
        }
      }),
  }));
  const form = (
    <ScrollView
      ref={scrollView}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      showsVerticalScrollIndicator={false}
      style={[styles.form, style]}
      testID={testID}
    >
      <View
        ref={content}
        style={[{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }, contentStyle]}
      >
        <ErrorPlaces value={errorPlaces}>{children}</ErrorPlaces>
      </View>
    </ScrollView>
  );
  // iOS moves the content by itself.
  return Platform.OS === 'ios' ? (
    form
  ) : (
    <KeyboardAvoidingArea top={top + headerHeight} style={[styles.form, style]}>
      {form}
    </KeyboardAvoidingArea>
  );
}

/** For the field itself, and a bit of what stands above it. */
const ROOM_ABOVE_ERROR = 120;

/** Without an answer for a field that is gone: then nothing moves. */
const measureTop = (place: View, content: View | null) =>
  new Promise<number>((resolve) => {
    if (content) {
      place.measureLayout(content, (_left, top) => resolve(top));
    }
  });

const styles = StyleSheet.create({ form: { flex: 1 } });
