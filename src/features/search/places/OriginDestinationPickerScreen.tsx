/*
 * Lets a traveller type a place, lists what the lookup finds for it and passes the chosen one to
 * the onSearchLocationSave route parameter. The search box reports a settled text to
 * handleSettledText, which runs handleLocationQuery and puts the outcome into the state that the
 * list, the failure row and the not-found message are drawn from. Runs share one RunCounter, so
 * that an overtaken run can't change what a newer one shows. A result, a history entry and a theme
 * all end in choose, which goes through the history first, then reports the place and closes the
 * screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RunCounter } from '../../../core/runCounter';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { HapticFeedbackType, triggerHapticFeedback } from '../../../ui/components/hapticFeedback';
import { ListDivider } from '../../../ui/components/lists/ListDivider';
import { Text } from '../../../ui/components/Text';
import type { TextInputHandle } from '../../../ui/components/TextInput';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SelectorCard } from '../form/SelectorCard';
import type { SearchLocation } from '../model/searchRecords';
import {
  SearchLocationType,
  SearchProductType,
  type WydexSpecialDestination,
} from '../model/searchVocabulary';
import { SpecialDestinationToLongCopy } from '../model/specialDestinationCopy';
import { useCloseSelector } from '../useCloseSelector';
import { getMinimumSearchTextLength, type HandleLocations } from './getSuggestedLocations';
import { getBlacklistedLocationTypes } from './getSuggestedLocationsFromRepository';
import { handleLocationQuery } from './handleLocationQuery';
import { LocationSearchBox } from './LocationSearchBox';
import { LookupFailure } from './LookupFailure';
import { OriginDestinationHistorySelectionsSection } from './OriginDestinationHistorySelectionsSection';
import { OriginDestinationResultCard } from './OriginDestinationResultCard';
import { SpecialDestinationsContainer } from './SpecialDestinationsContainer';
import { saveSearchLocationToHistory } from './saveSearchLocationToHistory';

type Route = 'OriginDestinationSelector';

/** Chooses the origin or the destination of a search. */
export default function OriginDestinationPickerScreen() {
  const navigation = useNavigation<StackNavigationProp<RootParamList, Route>>();
  const { params } = useRoute<RouteProp<RootParamList, Route>>();
  // The defaults make a bare route pick the origin of a flight, without themes and with tags
  // allowed. onSearchLocationSave has no default, so whoever opens the screen must pass it.
  const {
    productType = SearchProductType.flight,
    isSelectingOrigin = true,
    showSpecialDestinations = false,
    tourPlanner = false,
    onSearchLocationSave,
  } = params;
  const close = useCloseSelector();
  const { bottom } = useSafeAreaInsets();
  const inputRef = useRef<TextInputHandle>(null);
  // The initializer makes one counter for the life of the screen. A new one on each render would
  // not know of the runs begun on the old one.
  const [runs] = useState(() => new RunCounter());
  // The text of the newest run, untrimmed. It decides whether the themes show, goes to the results
  // as their query and is sent again on a retry.
  const [settledText, setSettledText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Places and flag share one state so that they change in the same render. Both can be set:
  // "romxy" that is only found as "rom" brings places with isNotFound true, and the message, a
  // second heading and the list then appear together.
  const [suggestions, setSuggestions] = useState(noSuggestions);
  const { locations } = suggestions;
  // After a failure it would still speak of an older text.
  const isNotFound = suggestions.isNotFound && !hasFailed;

  // A layout effect runs before the screen is painted, so the header doesn't first show another
  // title.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: getLocalizedValueFor(
        isSelectingOrigin ? 'flights_app.trip_search.origin' : 'flights_app.trip_search.destination',
      ),
    });
  }, [navigation, isSelectingOrigin]);
  // The field gets the focus once the opening transition has ended. addListener returns its
  // unsubscribe function, which serves as the cleanup of the effect.
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        // On its way out the screen would open the keyboard once more.
        if (!data.closing) {
          inputRef.current?.focus();
        }
      }),
    [navigation],
  );

  const showLocations: HandleLocations = (found, isNothingFound) =>
    setSuggestions({ locations: found, isNotFound: isNothingFound });
  // Runs for each settled text, and again with the same text on a retry. Earlier places stay until
  // an answer replaces them, and an earlier failure stays until the newest run has ended.
  const handleSettledText = async (text: string) => {
    const isCurrent = runs.begin();
    // Foretells whether handleLocationQuery will start a lookup, by the same trimming and minimum.
    // The floor of 1 matters when the configured minimum is 0: blank text is answered without a
    // lookup and must show no spinner. With a minimum of 3, "ro" gives false and "rom" gives true.
    const isLookedUp = text.trim().length >= Math.max(1, getMinimumSearchTextLength());
    // Finding nothing is an answer too. This tells it from a lookup that ended without calling the
    // handler.
    let isAnswered = false;
    setSettledText(text);
    setIsLoading(isLookedUp);
    await handleLocationQuery({
      query: text,
      productType,
      isSelectingOrigin,
      blacklistedLocationTypes: getBlacklistedLocationTypes(tourPlanner),
      onHandleLocations: (found, isNothingFound) => {
        isAnswered = true;
        // A slow answer for an older text must not replace the places for what the field shows.
        if (isCurrent()) {
          showLocations(found, isNothingFound);
        }
      },
    });
    // Without this check the end of a run for "rom" would stop the spinner while "rome" is still
    // being looked up. A text too short for a lookup gets no answer either, so isLookedUp keeps it
    // from counting as a failure.
    if (isCurrent()) {
      setIsLoading(false);
      setHasFailed(isLookedUp && !isAnswered);
    }
  };
  // The place is reported from the callback of the save, so the caller has it before the screen
  // closes.
  const choose = (searchLocation: SearchLocation) =>
    saveSearchLocationToHistory({
      searchLocation,
      isSelectingOrigin,
      productType,
      onSearchLocationSaved: (location) => {
        onSearchLocationSave(location, isSelectingOrigin);
        close();
      },
    });
  const chooseTheme = (theme: WydexSpecialDestination) => {
    triggerHapticFeedback(HapticFeedbackType.light);
    choose(toSearchLocation(theme));
  };

  // Affects only the placeholder. Flights in both directions and the origin of any product share
  // one text; the destination of a stay or package gets the other.
  const isAirportField = productType === SearchProductType.flight || isSelectingOrigin;
  // Taps must reach the rows while the keyboard is up; by default the first tap outside the field
  // would only dismiss it. The history section is rendered whatever the lookup brings.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: LayoutDimensions.spacing4x + bottom,
        },
      ]}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      testID="OriginDestinationPickerScreenTestID"
    >
      <SelectorCard>
        <LocationSearchBox
          inputRef={inputRef}
          placeholderKey={
            isAirportField
              ? 'flights_app.trip_search.origin_destination_flights.search_box.placeholder'
              : 'mobile_app.search.picker.destination.title'
          }
          isLoading={isLoading}
          onTextSettled={handleSettledText}
        />
        {showSpecialDestinations && settledText === '' && (
          <View style={styles.themes}>
            <ListDivider />
            <Text role="heading" style={[styles.heading, styles.inset]}>
              {getLocalizedValueFor('mobile_app.search.picker.destination.subtitle')}
            </Text>
            <SpecialDestinationsContainer onSelect={chooseTheme} />
          </View>
        )}
        {hasFailed && <LookupFailure onRetry={() => void handleSettledText(settledText)} />}
        {(locations.length > 0 || isNotFound) && <ListDivider />}
        {isNotFound && (
          <Text role="status" style={[styles.message, styles.inset]}>
            {getLocalizedValueFor('flights_app.trip_search.origin_destination.no_results.message')}
          </Text>
        )}
        {isNotFound && locations.length > 0 && (
          <>
            <ListDivider />
            <Text role="heading" style={[styles.heading, styles.suggestionHeading, styles.inset]}>
              {getLocalizedValueFor(
                'flights_app.trip_search.origin_destination.no_results.suggestion_message',
              )}
            </Text>
          </>
        )}
        {locations.length > 0 && (
          <View style={styles.results} testID="SearchLocationsCards">
            {locations.map((location, index) => (
              <OriginDestinationResultCard
                // biome-ignore lint/suspicious/noArrayIndexKey: a reply may name a place twice
                key={`${index}${location.type}${location.code}${location.hotelId ?? ''}`}
                searchLocation={location}
                index={index}
                query={settledText}
                isSelectingOrigin={isSelectingOrigin}
                productType={productType}
                onPress={choose}
              />
            ))}
          </View>
        )}
      </SelectorCard>
      <OriginDestinationHistorySelectionsSection
        isSelectingOrigin={isSelectingOrigin}
        productType={productType}
        onPress={choose}
      />
    </ScrollView>
  );
}

/**
 * The flag starts false so that no message shows before anything has been looked up.
 */
const noSuggestions: { locations: SearchLocation[]; isNotFound: boolean } = {
  locations: [],
  isNotFound: false,
};

/**
 * Gives a theme the shape of a place so that it can take the same way through choose. The theme
 * value itself becomes the code, and the type lets the history pass it on without remembering it.
 */
function toSearchLocation(theme: WydexSpecialDestination): SearchLocation {
  const title = getLocalizedValueFor(SpecialDestinationToLongCopy[theme]);
  return {
    displayTitle: title,
    displaySubtitle: '',
    name: title.toLowerCase(),
    code: theme,
    country: '',
    city: '',
    type: SearchLocationType.SpecialDestination,
    children: [],
  };
}

const { left, center } = FontAlignment;

/**
 * The inset is given to the headings and the message one by one, because the row of themes brings
 * the same padding itself.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { gap: LayoutDimensions.spacing4x, paddingTop: LayoutDimensions.spacing4x },
  inset: { paddingHorizontal: LayoutDimensions.spacing4x },
  themes: { gap: LayoutDimensions.spacing3x, paddingBottom: LayoutDimensions.spacing4x },
  heading: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, left, Color.gray800),
  suggestionHeading: { paddingTop: LayoutDimensions.spacing4x },
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, center, Color.gray800),
    paddingVertical: LayoutDimensions.spacing5x,
  },
  results: { paddingVertical: LayoutDimensions.spacing },
});
