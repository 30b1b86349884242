import { CachedImage } from '../../../platform/CachedImage';
import type { LandscapeProps } from './Landscape';
import type { LandscapeName } from './landscapeNames';
import anywhere from './landscapes/pictures/anywhere.webp';
import beach from './landscapes/pictures/beach.webp';
import city from './landscapes/pictures/city.webp';
import exotic from './landscapes/pictures/exotic.webp';
import room from './landscapes/pictures/room.webp';
import secretHotel from './landscapes/pictures/secretHotel.webp';
import ski from './landscapes/pictures/ski.webp';
import spa from './landscapes/pictures/spa.webp';

const pictures: Record<LandscapeName, number> = {
  anywhere,
  beach,
  exotic,
  ski,
  city,
  spa,
  room,
  secretHotel,
};

/** The drawing as a picture: every shape would be a view. */
export function Landscape({ name, style, testID }: LandscapeProps) {
  return <CachedImage source={pictures[name]} style={style} testID={testID} />;
}
