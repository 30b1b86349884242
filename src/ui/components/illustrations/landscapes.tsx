import type { ReactElement } from 'react';
import type { LandscapeName } from './landscapeNames';
import { Anywhere } from './landscapes/Anywhere';
import { Beach } from './landscapes/Beach';
import { City } from './landscapes/City';
import { Exotic } from './landscapes/Exotic';
import { Room } from './landscapes/Room';
import { SecretHotel } from './landscapes/SecretHotel';
import { Ski } from './landscapes/Ski';
import { Spa } from './landscapes/Spa';

/** Landscapes fill their box and may lose a part at its edges: what matters stands in the middle. */
export const LANDSCAPE_FIELD = { width: 300, height: 200 };

export const landscapes: Record<LandscapeName, () => ReactElement> = {
  anywhere: Anywhere,
  beach: Beach,
  exotic: Exotic,
  ski: Ski,
  city: City,
  spa: Spa,
  room: Room,
  secretHotel: SecretHotel,
};
