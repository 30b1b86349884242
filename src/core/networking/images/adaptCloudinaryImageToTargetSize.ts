import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import {
  LoggingDataLevelTypes,
  LoggingDataTypes,
  type SendNewLoggingEvent,
} from '../../services/developerLog/loggingVocabulary';
import type { LocalDeviceUtility } from '../../services/device/localDeviceUtility';
import type { fastImagesPrefetch } from '../../services/tools/imageAddresses';

export enum TargetSizeType {
  THUMBNAIL = 0,
  HEADER = 1,
  LONG_HEADER = 2,
  CARD = 3,
}

/** In points. */
export const TargetSizeTypeValueMap: Readonly<Record<TargetSizeType, { width: number; height: number }>> = {
  [TargetSizeType.THUMBNAIL]: { width: 150, height: 150 },
  [TargetSizeType.HEADER]: { width: 360, height: 288 },
  [TargetSizeType.LONG_HEADER]: { width: 360, height: 450 },
  [TargetSizeType.CARD]: { width: 360, height: 240 },
};

const CloudinaryConfigurationParams = {
  FillCropping: 'c_fill',
  BestFormat: 'f_auto',
  QualityGood: 'q_auto',
  QualityEco: 'q_auto:eco',
  GravityAuto: 'g_auto',
} as const;
export type CloudinaryConfiguration =
  readonly (typeof CloudinaryConfigurationParams)[keyof typeof CloudinaryConfigurationParams][];

const { FillCropping, BestFormat, QualityGood, QualityEco, GravityAuto } = CloudinaryConfigurationParams;

export const BaseCloudinaryConfiguration: CloudinaryConfiguration = [
  FillCropping,
  BestFormat,
  QualityGood,
  GravityAuto,
];
/** For lists of small pictures. */
export const EcoCloudinaryConfiguration: CloudinaryConfiguration = [
  FillCropping,
  BestFormat,
  QualityEco,
  GravityAuto,
];

const UPLOAD_SEGMENT = 'upload/';

export function _adaptCloudinaryImageToTargetSize(
  deviceUtility: Pick<LocalDeviceUtility, 'getPixelSizeFor'>,
  prefetch: typeof fastImagesPrefetch,
  sendNewLoggingEvent: SendNewLoggingEvent,
  imageUrl: string | undefined,
  targetSize: TargetSizeType,
  configuration: CloudinaryConfiguration = BaseCloudinaryConfiguration,
  isPrefetched = true,
): string | undefined {
  if (!imageUrl) {
    return undefined;
  }
  try {
    const { width, height } = TargetSizeTypeValueMap[targetSize];
    const size = `w_${deviceUtility.getPixelSizeFor(width)},h_${deviceUtility.getPixelSizeFor(height)}`;
    const uri = imageUrl.replace(UPLOAD_SEGMENT, `${UPLOAD_SEGMENT}${size},${configuration.join(',')}/`);
    sendNewLoggingEvent('Cloudinary image', LoggingDataTypes.Assets, LoggingDataLevelTypes.Info, {
      imageUrl: uri,
    });
    if (isPrefetched) {
      prefetch([{ uri }]);
    }
    return uri;
  } catch {
    return undefined;
  }
}

/**
 * The address under which the image host delivers a picture cropped to the pixels that the target needs. An
 * address of another host stays as it is.
 */
export const adaptCloudinaryImageToTargetSize = withDependencies(
  _adaptCloudinaryImageToTargetSize,
  ServiceKeys.LocalDeviceUtility,
  ServiceKeys.FastImagesPrefetch,
  ServiceKeys.SendNewLoggingEvent,
);

export type AdaptCloudinaryImageToTargetSize = (
  imageUrl: string | undefined,
  targetSize: TargetSizeType,
  configuration?: CloudinaryConfiguration,
  isPrefetched?: boolean,
) => string | undefined;
