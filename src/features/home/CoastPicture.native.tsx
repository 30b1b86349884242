import { StyleSheet } from 'react-native';
import { CachedImage } from '../../platform/CachedImage';
import type { CoastMood } from './coastMoods';
import day from './coastPictures/day.webp';
import evening from './coastPictures/evening.webp';

const pictures: Record<CoastMood, number> = { day, evening };

/** The drawing as a picture: every shape would be a view. */
export function CoastPicture({ mood }: { mood: CoastMood }) {
  return <CachedImage source={pictures[mood]} style={StyleSheet.absoluteFill} />;
}
