import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { NewTourButton } from '../NewTourButton';
import type { Tour } from '../tour';
import { TourPlannerListItem, type TourPlannerListItemProps } from './TourPlannerListItem';

type Props = { tours: readonly Tour[] } & Omit<TourPlannerListItemProps, 'tour'>;

export function TourPlannerList({ tours, onTourPress, onTourLongPress }: Props) {
  const insets = useSafeAreaInsets();
  const horizontalMargin = { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() };
  return (
    <View style={styles.screen}>
      <FlatList
        data={tours}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TourPlannerListItem tour={item} onTourPress={onTourPress} onTourLongPress={onTourLongPress} />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.cards, horizontalMargin]}
      />
      <View style={[horizontalMargin, { marginBottom: insets.bottom || LayoutDimensions.spacing4x }]}>
        <NewTourButton titleKey="app.tour_planner.new_tour" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  cards: {
    gap: LayoutDimensions.spacing4x,
    paddingTop: LayoutDimensions.spacing4x,
    paddingBottom: LayoutDimensions.spacing12x,
  },
});
