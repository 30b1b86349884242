import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { getDefaultHeaderOptions } from '../../components/header/headerOptions';
import { navigationTheme } from '../../components/header/navigationTheme';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { LoadingOnPullSectionList } from '../../components/pullToRefresh/LoadingOnPullSectionList';
import { LoadPageCallToAction } from '../../components/pullToRefresh/LoadPageCallToAction';
import { Text } from '../../components/Text';
import { GalleryScreenFrame } from '../GalleryScreenFrame';
import { GallerySection } from '../GallerySection';

const Stack = createStackNavigator();
const PAGE = 5;
const WAIT = 1500;

export function PullToRefreshSection() {
  return (
    <GallerySection title="PullToRefresh">
      <GalleryScreenFrame>
        <NavigationIndependentTree>
          <NavigationContainer theme={navigationTheme} documentTitle={{ enabled: false }}>
            <Stack.Navigator screenOptions={getDefaultHeaderOptions()}>
              <Stack.Screen name="Trips" component={Trips} />
            </Stack.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </GalleryScreenFrame>
    </GallerySection>
  );
}

function Trips() {
  const [refreshing, setRefreshing] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [count, setCount] = useState(PAGE);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), WAIT);
  };
  const loadPage = () => {
    setIsLoading(true);
    setTimeout(() => {
      setIsLoading(false);
      setCount(count + PAGE);
    }, WAIT);
  };
  return (
    <LoadingOnPullSectionList
      refreshing={refreshing}
      sections={[{ data: Array.from({ length: count }, (_, index) => `Trip ${index + 1}`) }]}
      keyExtractor={(trip) => trip}
      renderItem={({ item }) => <Text style={[listCardStyles.row, listCardStyles.title]}>{item}</Text>}
      ListFooterComponent={
        <LoadPageCallToAction
          title="Show more"
          rightIcon="downArrowFill"
          isLoading={isLoading}
          onPress={loadPage}
        />
      }
      onRefresh={refresh}
    />
  );
}
