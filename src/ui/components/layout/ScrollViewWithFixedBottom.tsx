import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { BottomBar } from './BottomBar';

type ScrollViewWithFixedBottomProps = {
  scrollViewContent: ReactNode;
  bottomContent: ReactNode;
  shouldAddSafeAreaOnTop?: boolean;
};

/** Scrolling content above a bottom area that stays and casts its shadow upwards. */
export function ScrollViewWithFixedBottom({
  scrollViewContent,
  bottomContent,
  shouldAddSafeAreaOnTop = false,
}: ScrollViewWithFixedBottomProps) {
  const { top } = useSafeAreaInsets();
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={styles.screen}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingHorizontal, paddingTop: shouldAddSafeAreaOnTop ? top : 0 },
        ]}
      >
        {scrollViewContent}
      </ScrollView>
      <BottomBar>{bottomContent}</BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  /** Content that is shorter than the screen can spread over it. */
  content: { flexGrow: 1 },
});
