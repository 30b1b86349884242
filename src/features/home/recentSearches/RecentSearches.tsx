import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { useMouseScroll } from '../../../ui/components/gestures/useMouseScroll';
import { HapticFeedbackType, triggerHapticFeedback } from '../../../ui/components/hapticFeedback';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { useNewDayEffect } from '../../../ui/utilities/useNewDayEffect';
import type { RecentSearch } from '../../search/model/recentSearch';
import { RecentSearchesListItem } from './RecentSearchesListItem';
import { deleteRecentSearch, repeatRecentSearch, verifyRecentSearches } from './recentSearchActions';

function verifyStored(): void {
  void recentSearchesStore.restored.then(() => verifyRecentSearches());
}

/** The traveller's last searches, each to be repeated by a tap. */
export function RecentSearchesContainer() {
  const recentSearches = recentSearchesStore((state) => state.recentSearches);
  useFocusEffect(verifyStored);
  // The home keeps the focus over midnight.
  useNewDayEffect(verifyStored);
  return recentSearches.length > 0 ? <RecentSearches recentSearches={recentSearches} /> : null;
}

type Props = { recentSearches: readonly RecentSearch[] };

function RecentSearches({ recentSearches }: Props) {
  return (
    <View style={[styles.panel, { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
      <Text role="heading" style={styles.title} testID="RecentSearchesContainerTitle">
        {getLocalizedValueFor('mobile_app.home.recent_searches.title')}
      </Text>
      <RecentSearchesList recentSearches={recentSearches} />
    </View>
  );
}

/** One card is as wide as the panel without its margins; the next one looks in. */
function RecentSearchesList({ recentSearches }: Props) {
  const list = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - 2 * Device.getHorizontalMarginValueBasedOnScreenSize());
  const snapInterval = width - LayoutDimensions.spacing6x;
  useMouseScroll(list, snapInterval);

  const remove = async (recentSearch: RecentSearch) => {
    const isLast = recentSearch === recentSearches.at(-1);
    await deleteRecentSearch(recentSearch);
    triggerHapticFeedback(HapticFeedbackType.light);
    if (isLast) {
      list.current?.scrollToEnd({ animated: false });
    }
  };

  return (
    <ScrollView
      ref={list}
      horizontal
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      // Browsers snap to whole children, phones to multiples of a width.
      {...(Platform.OS === 'web' ? { pagingEnabled: true } : { snapToInterval: snapInterval })}
      style={Platform.OS === 'web' && (snapInsideMargin as ViewStyle)}
      contentContainerStyle={styles.cards}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {recentSearches.map((recentSearch, index) => (
        <RecentSearchesListItem
          key={recentSearch.id}
          recentSearch={recentSearch}
          style={{ width: width - 2 * MARGIN }}
          testID={String(index)}
          onPress={() => repeatRecentSearch(recentSearch)}
          onRemovePress={() => void remove(recentSearch)}
        />
      ))}
    </ScrollView>
  );
}

const MARGIN = LayoutDimensions.spacing4x;
const snapInsideMargin = { scrollPaddingLeft: MARGIN };

const styles = StyleSheet.create({
  panel: {
    marginBottom: LayoutDimensions.spacing6x,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray50,
    overflow: 'hidden',
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginTop: LayoutDimensions.spacing4x,
    marginHorizontal: MARGIN,
  },
  cards: { gap: LayoutDimensions.spacing2x, paddingHorizontal: MARGIN },
});
