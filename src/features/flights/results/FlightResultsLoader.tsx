import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RandomMessageOverlayLoader } from '../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../ui/components/loaders/randomMessages';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FlightCard } from '../cards/FlightCard';

const CARDS = [0, 1, 2, 3];

/** A message while the airlines are asked, over the cards to come. It stays the same until they are there. */
export const FlightResultsLoader = memo(function FlightResultsLoader() {
  return (
    <View style={styles.screen}>
      <View style={styles.message}>
        <RandomMessageOverlayLoader type={RandomMessageType.Flights} backgroundColor={Color.transparent} />
      </View>
      <Skeleton
        style={[styles.cards, { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
      >
        {CARDS.map((card) => (
          <FlightCard key={card} style={styles.card}>
            <View style={styles.row}>
              <SkeletonBar width={52} height={20} />
              <SkeletonBar width={120} height={8} />
              <SkeletonBar width={52} height={20} />
            </View>
            <SkeletonBar width={140} height={12} />
            <SkeletonBar width={88} height={20} style={styles.price} />
          </FlightCard>
        ))}
      </Skeleton>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  message: { height: 200 },
  cards: { gap: LayoutDimensions.spacing4x },
  card: { gap: LayoutDimensions.spacing4x, padding: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { alignSelf: 'flex-end' },
});
