import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { TargetSizeType } from '../../core/networking/images/adaptCloudinaryImageToTargetSize';
import type { GalleryImage, GalleryPattern, GalleryTrackingProps } from '../../features/gallery/routes';

/** Opens the gallery of a hotel's or a room's pictures. */
export class GalleryNavigationHelper {
  static readonly GALLERY_SCREEN = 'GalleryScreen';

  static navigateToGalleryScreen(
    images: readonly GalleryImage[],
    headerTitle: string,
    targetSize?: TargetSizeType,
    pattern?: GalleryPattern,
    trackingProps?: GalleryTrackingProps,
  ): void {
    diContainer.get(ServiceKeys.NavigationService).navigate(GalleryNavigationHelper.GALLERY_SCREEN, {
      images,
      headerTitle,
      targetSize,
      pattern,
      trackingProps,
    });
  }
}
