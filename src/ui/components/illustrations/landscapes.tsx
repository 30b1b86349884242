import type { ReactElement } from 'react';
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

const drawings = {
  anywhere: Anywhere,
  beach: Beach,
  exotic: Exotic,
  ski: Ski,
  city: City,
  spa: Spa,
  /** Stands in for the missing picture of a room. */
  room: Room,
  /** Stands in for the pictures of a hotel whose name is told after booking. */
  secretHotel: SecretHotel,
};

export type LandscapeName = keyof typeof drawings;

export const landscapes: Record<LandscapeName, () => ReactElement> = drawings;
