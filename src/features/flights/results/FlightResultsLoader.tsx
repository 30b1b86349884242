import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { flightStore } from '../../../core/stores/flightStore';
import { RandomMessageOverlayLoader } from '../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../ui/components/loaders/randomMessages';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../ui/tokens/shadows';
import { FlightCard } from '../cards/FlightCard';
import { FlightResultsHeader } from './FlightResultsHeader';

const CARDS = [0, 1, 2, 3, 4];

/**
 * A message while the airlines are asked, over placeholders that stand where the cards will. It stays the same until
 * they are there.
 */
export const FlightResultsLoader = memo(function FlightResultsLoader() {
  const isReturn = flightStore(({ searchPreferences }) => Boolean(searchPreferences?.returnDate));
  return (
    <View style={[styles.screen, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
      <FlightResultsHeader isLoading />
      <Skeleton style={styles.cards}>
        {CARDS.map((card) => (
          <FlightCard key={card} style={styles.card}>
            <LegPlaceholder />
            {isReturn && (
              <>
                <View style={styles.divider} />
                <LegPlaceholder />
              </>
            )}
            <View style={styles.footer}>
              <SkeletonBar width={88} height={20} />
            </View>
          </FlightCard>
        ))}
      </Skeleton>
      <View style={styles.message}>
        <RandomMessageOverlayLoader type={RandomMessageType.Flights} backgroundColor={Color.transparent} />
      </View>
    </View>
  );
});

function LegPlaceholder() {
  return (
    <View style={styles.leg}>
      <View style={styles.times}>
        <SkeletonBar width={52} height={24} />
        <SkeletonBar width={120} height={8} />
        <SkeletonBar width={52} height={24} />
      </View>
      <View style={styles.airline}>
        <SkeletonBar width={96} height={14} />
        <SkeletonBar width={64} height={14} />
      </View>
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  message: {
    ...getShadowStyle(ShadowType.shadow12),
    position: 'absolute',
    top: 120,
    alignSelf: 'center',
    width: 280,
    height: 220,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  cards: { gap: LayoutDimensions.spacing4x },
  // The heights are those of the lines of a card.
  card: { borderWidth: 1, borderColor: Color.gray100 },
  leg: { padding: LayoutDimensions.spacing4x, gap: LayoutDimensions.spacing3x },
  times: { ...row, height: 45.6 },
  airline: { ...row, height: 20 },
  divider: { height: 1, backgroundColor: Color.gray100 },
  footer: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: 53,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderTopWidth: 1,
    borderTopColor: Color.gray100,
  },
});
