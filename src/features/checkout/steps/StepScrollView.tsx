import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingArea } from '../../../platform/KeyboardAvoidingArea';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ErrorPlaces } from '../forms/errorPlaces';
import { FOOTER_OVERLAP } from './FlightCartFooter';
import { HEADER_HEIGHT } from './header/headerHeight';

export type StepScrollHandle = {
  /** For a step that can't go on: leads to the first field with an error, once the fields show theirs. */
  showFirstError: () => void;
};

type Props = { children: ReactNode; testID?: string; ref?: Ref<StepScrollHandle> };

/** The form of a step. Every field stays mounted, and the keyboard never covers the one that is typed in. */
export function StepScrollView({ children, testID, ref }: Props) {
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
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.form}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
      testID={testID}
    >
      <View ref={content}>
        <ErrorPlaces value={errorPlaces}>{children}</ErrorPlaces>
      </View>
    </ScrollView>
  );
  // iOS moves the content by itself.
  return Platform.OS === 'ios' ? (
    form
  ) : (
    <KeyboardAvoidingArea top={top + HEADER_HEIGHT} style={styles.form}>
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

const styles = StyleSheet.create({
  form: { flex: 1 },
  content: {
    paddingTop: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing6x + FOOTER_OVERLAP,
  },
});
