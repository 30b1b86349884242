/*
 * Derives the size of a tile from the window's width, for the tiles and their skeleton alike.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type FavouritesCardSizes = { width: number; height: number; marginHorizontal: number };

/**
 * The picture's height as a share of the tile's width.
 */
const HEIGHT_OF_WIDTH = 0.7;

/** Two tiles side by side. */
export const getFavouritesDynamicCardSizes: () => FavouritesCardSizes = withDependencies(
  atomicAction(
    function getFavouritesDynamicCardSizes(
      device: Pick<LocalDeviceUtility, 'getWindowWidth'>,
    ): FavouritesCardSizes {
      // Half the window less four spacings of 8: a window of 412 gives 206 - 32 = 174, and a
      // height of 121.8.
      const width = device.getWindowWidth() / 2 - 4 * LayoutDimensions.spacing2x;
      return { width, height: HEIGHT_OF_WIDTH * width, marginHorizontal: LayoutDimensions.spacing2x };
    },
    { width: 164, height: 170, marginHorizontal: LayoutDimensions.spacing3x },
  ),
  ServiceKeys.LocalDeviceUtility,
);
