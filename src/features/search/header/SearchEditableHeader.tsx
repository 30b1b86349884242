import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { onMonthsPassed } from '../../../core/stores/chosenMonths';
import { linkLookups } from '../../../navigation/links/linkLookups';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { Later } from '../../../ui/components/Later';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { getShadowStyle, ShadowType } from '../../../ui/tokens/shadows';
import { useEscapeKey } from '../../../ui/utilities/useEscapeKey';
import { useInert } from '../../../ui/utilities/useInert';
import { useNewDayEffect } from '../../../ui/utilities/useNewDayEffect';
import { setSearchMaskError } from '../actions/searchMaskErrorActions';
import { checkSearchMaskError } from '../model/checkSearchMaskError';
import { replacePassedDates } from '../model/replacePassedDates';
import type { SearchMaskError } from '../model/searchMaskError';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, type NativeSearchProduct } from '../model/searchVocabulary';
import { SearchEditableHeaderCollapsed } from './SearchEditableHeaderCollapsed';
import { SearchEditableHeaderExpanded } from './SearchEditableHeaderExpanded';
import { searchEditableHeaderTrackingHelper } from './searchEditableHeaderTrackingHelper';

const CONTENT_HEIGHT = 82;
/** What the back button, the browser's and a swipe do. A link leads elsewhere, whatever is open. */
const STEPS_BACK = ['GO_BACK', 'POP'];
type LeaveEvent = { data: { action: { type: string } }; preventDefault: () => void };

export type SearchEditableHeaderProps = PropsWithChildren<{
  /** The search whose results are shown. */
  searchMask: SearchMask;
  productType: NativeSearchProduct;
  /** Applies a changed search. */
  setSearchMask: (searchMask: SearchMask) => void;
  isLoading: boolean;
  appSearchId?: string;
}>;

/**
 * The header of a results screen: a summary of the search, which unfolds into a form to change it in place. The results
 * are its children, since the form covers them: Android sends no touches to what hangs out of the navigator's header.
 */
export function SearchEditableHeader({
  searchMask,
  productType,
  setSearchMask,
  isLoading,
  appSearchId,
  children,
}: SearchEditableHeaderProps) {
  const screen = useInertWhileCovered();
  const { top } = useSafeAreaInsets();
  const [isExpanded, setIsExpanded] = useState(false);
  const [editedMask, setEditedMask] = useState(searchMask);
  const [searchMaskError, storeError] = useState<SearchMaskError | null>();
  useEffect(() => onMonthsPassed((renewMonths) => setEditedMask(renewMonths)), []);
  const showError = (error?: SearchMaskError | null) => setSearchMaskError(error, storeError);

  const open = () => {
    setEditedMask(replacePassedDates(productType, searchMask));
    setIsExpanded(true);
    searchEditableHeaderTrackingHelper().trackOpen(appSearchId);
  };
  const close = () => {
    setIsExpanded(false);
    searchEditableHeaderTrackingHelper().trackClose(appSearchId);
  };
  const confirm = () => {
    const error = checkSearchMaskError(productType, editedMask);
    showError(error);
    if (!error) {
      linkLookups.leaveBehind();
      setSearchMask(replacePassedDates(productType, editedMask));
      close();
    }
  };

  const navigation = useNavigation();
  const closeOnWayBack = useEffectEvent((event: LeaveEvent) => {
    if (isExpanded && STEPS_BACK.includes(event.data.action.type)) {
      event.preventDefault();
      close();
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => closeOnWayBack(event)), [navigation]);
  useEscapeKey(() => {
    if (isExpanded && navigation.isFocused()) {
      close();
    }
  });

  // Results may lie open, in the background or below other screens, until their dates have passed.
  const renewPassedSearch = useEffectEvent(() => {
    setEditedMask((edited) => replacePassedDates(productType, edited));
    const renewed = replacePassedDates(productType, searchMask);
    if (renewed !== searchMask && searchMask.datesSelectionType !== DatesSelectionType.FlexibleDates) {
      setSearchMask(renewed);
    }
  });
  useFocusEffect(useCallback(() => renewPassedSearch(), []));
  useNewDayEffect(() => {
    if (navigation.isFocused()) {
      renewPassedSearch();
    }
  });

  const summary = useInert(isExpanded);
  const results = useInert(isExpanded);

  const summaryStyle = useAnimatedStyle(() => ({ opacity: withTiming(isExpanded ? 0 : 1) }));

  return (
    <View ref={screen} style={styles.screen}>
      <View ref={summary} style={[styles.header, { height: top + CONTENT_HEIGHT }]}>
        <Animated.View
          aria-hidden={isExpanded}
          style={[
            styles.summary,
            { paddingTop: top, paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
            summaryStyle,
          ]}
        >
          <Later>
            <SearchEditableHeaderCollapsed
              isVisible={!isExpanded}
              searchMask={searchMask}
              productType={productType}
              isLoading={isLoading}
              onPress={open}
              onBack={() => diContainer.get(ServiceKeys.NavigationService).goBack()}
              testID="SearchEditableHeaderCollapsed"
            />
          </Later>
        </Animated.View>
      </View>
      <View ref={results} aria-hidden={isExpanded} style={styles.results}>
        {children}
      </View>
      <SearchEditableHeaderExpanded
        isVisible={isExpanded}
        productType={productType}
        searchMask={editedMask}
        searchMaskError={searchMaskError}
        setSearchMaskError={showError}
        onUpdateSearchMask={(part) => setEditedMask((edited) => ({ ...edited, ...part }))}
        onFindTap={confirm}
        onDismiss={close}
        testID="SearchEditableHeaderExpanded"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Its shadow falls on the results.
  header: { zIndex: 1, backgroundColor: Color.gray0, ...getShadowStyle(ShadowType.shadow10) },
  summary: { flex: 1 },
  // A layer of their own: whatever floats over the results stays below the form.
  results: { flex: 1, zIndex: 0 },
});
