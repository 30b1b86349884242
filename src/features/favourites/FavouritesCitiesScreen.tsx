import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { favouritesStore } from '../../core/stores/favouritesStore';
import { userStore } from '../../core/stores/userStore';
import { useInertWhileCovered } from '../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { afterArrival } from '../../ui/utilities/afterArrival';
import { loadFavouritesSectionsDetails } from './cities/citySections';
import { FavouritesCitiesNoResultsContainer } from './cities/FavouritesCitiesNoResultsContainer';
import { FavouritesCitiesNotLoggedInContainer } from './cities/FavouritesCitiesNotLoggedInContainer';
import { FavouritesCitiesSections } from './cities/FavouritesCitiesSections';
import { FavouritesCitiesSectionsSkeleton } from './cities/FavouritesCitiesSectionsSkeleton';
import { FavouritesErrorScreen } from './FavouritesErrorScreen';
import { FavouritesHotels } from './favouritesScreens';
import { withAnimatedFadeIn } from './withAnimatedFadeIn';

const FadingView = withAnimatedFadeIn(View);

/** The cities in which the traveller keeps hotels. */
export default function FavouritesCitiesScreen() {
  const isSignedIn = userStore((state) => state.user.hasData());
  const hasFavourites = favouritesStore((state) => Object.keys(state.favourites).length > 0);
  const sections = favouritesStore((state) => state.adaptedSections.data) ?? [];
  const [isLoaded, load] = useSectionsLoad();
  const screen = useInertWhileCovered();
  useStatusBar(BasicStatusBarStyle.dark);
  useEffect(
    // What can't be fetched now is fetched when a city is opened.
    () => afterArrival(() => void FavouritesHotels.preload().catch(() => undefined)),
    [],
  );

  const renderContent = () => {
    if (!isSignedIn) {
      return <FavouritesCitiesNotLoggedInContainer />;
    }
    if (!isLoaded) {
      return <FavouritesCitiesSectionsSkeleton />;
    }
    return sections.length > 0 ? (
      <FavouritesCitiesSections sections={sections} />
    ) : (
      <FavouritesCitiesNoResultsContainer />
    );
  };
  const hasFailed = isSignedIn && isLoaded && hasFavourites && sections.length === 0;
  return (
    <View ref={screen} style={styles.screen}>
      {hasFailed ? (
        <FavouritesErrorScreen onPress={load} />
      ) : (
        <FadingView style={styles.content}>{renderContent()}</FadingView>
      )}
    </View>
  );
}

/** Loads the cities when the screen opens and whenever a hotel is kept, or no longer. */
function useSectionsLoad(): [isLoaded: boolean, load: () => void] {
  const favourites = favouritesStore((state) => state.favourites);
  const [attempt, setAttempt] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: both ask for another load.
  useEffect(() => {
    let isCurrent = true;
    setIsLoaded(false);
    void loadFavouritesSectionsDetails().then(() => {
      if (isCurrent) {
        setIsLoaded(true);
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [favourites, attempt]);
  return [isLoaded, () => setAttempt((count) => count + 1)];
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { flex: 1 },
});
