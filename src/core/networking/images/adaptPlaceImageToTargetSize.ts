import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import {
  type AdaptCloudinaryImageToTargetSize,
  BaseCloudinaryConfiguration,
  type CloudinaryConfiguration,
  TargetSizeType,
} from './adaptCloudinaryImageToTargetSize';
import type { PlaceImage } from './placeImage';

export function _adaptPlaceImageToTargetSize(
  adaptImage: AdaptCloudinaryImageToTargetSize,
  place: PlaceImage | undefined,
  targetSize: TargetSizeType = TargetSizeType.THUMBNAIL,
  configuration: CloudinaryConfiguration = BaseCloudinaryConfiguration,
): string | undefined {
  return adaptImage(place?.url, targetSize, configuration);
}

export const adaptPlaceImageToTargetSize = withDependencies(
  _adaptPlaceImageToTargetSize,
  ServiceKeys.AdaptCloudinaryImageToTargetSize,
);

export type AdaptPlaceImageToTargetSize = (
  place: PlaceImage | undefined,
  targetSize?: TargetSizeType,
  configuration?: CloudinaryConfiguration,
) => string | undefined;
