/*
 * Draws grey tiles in the grid that the real ones will take. It shares their size function, so the
 * pictures have the same height and side spacing once loaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getFavouritesDynamicCardSizes } from './getFavouritesDynamicCardSizes';

/**
 * The words serve as React keys. Five tiles at half the width make three rows, the last one half
 * filled.
 */
const TILES = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Stands where the tiles of the cities will be. */
export function FavouritesCitiesSectionsSkeleton() {
  const [{ height, marginHorizontal }] = useState(getFavouritesDynamicCardSizes);
  return (
    <Skeleton style={styles.grid} testID="FavouritesCitiesSkeleton">
      {TILES.map((tile) => (
        <View key={tile} style={[styles.tile, { paddingHorizontal: marginHorizontal }]}>
          <SkeletonBar width="100%" height={height} style={styles.picture} />
          <SkeletonBar width={100} height={16} />
          <SkeletonBar width={72} height={16} />
        </View>
      ))}
    </Skeleton>
  );
}

/**
 * The side spacing is padding and not margin, because margins would come on top of the 50% and
 * push the second tile to the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: LayoutDimensions.spacing2x },
  tile: { width: '50%', gap: LayoutDimensions.spacing, paddingVertical: LayoutDimensions.spacing4x },
  picture: { marginBottom: LayoutDimensions.spacing, borderRadius: LayoutDimensions.spacing2x },
});
