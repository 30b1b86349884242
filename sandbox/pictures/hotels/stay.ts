import type { Hotel } from '../../world/hotels';
import type { Scene } from '../nature';

/** What the drawings of a hotel share, so that its pictures belong together. */
export interface Stay extends Scene {
  hotel: Hotel;
  wall: string;
  /** Awnings, doors, cushions, towels. */
  accent: string;
  wood: string;
}

export type Drawing = (stay: Stay) => string;
