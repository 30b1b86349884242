import type { TargetSizeType } from '../../core/networking/images/adaptCloudinaryImageToTargetSize';

export type GalleryImage = { url: string; thumbnailUrl: string };

/** An analytics event that its caller describes. */
export type GalleryEvent = { eventName: string; eventParams?: Record<string, string | number | boolean> };

/** Groups of pictures; only their lengths count. */
export type GalleryPattern = readonly (readonly unknown[])[];

export type GalleryTrackingProps = { mountEvent?: GalleryEvent; closeEvent?: GalleryEvent };

/** The screens of this feature by route name, with their parameters. */
export type GalleryRoutes = {
  GalleryScreen: {
    images: readonly GalleryImage[];
    headerTitle: string;
    targetSize?: TargetSizeType;
    pattern?: GalleryPattern;
    trackingProps?: GalleryTrackingProps;
  };
};
