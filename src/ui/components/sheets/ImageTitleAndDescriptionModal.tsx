import type { HeaderBackgroundName } from '../illustrations/HeaderBackground';
import type { IllustrationName } from '../illustrations/illustrations';
import { CustomizableDynamicModal, type CustomizableDynamicModalProps } from './CustomizableDynamicModal';
import { CustomizableHeaderType } from './CustomizableDynamicModalHeader';

type ImageTitleAndDescriptionModalProps = Omit<
  CustomizableDynamicModalProps,
  'header' | 'footer' | 'dismissOnBackground'
> & {
  source: IllustrationName;
  imageBackground?: HeaderBackgroundName;
};

export function ImageTitleAndDescriptionModal({
  source,
  imageBackground,
  ...props
}: ImageTitleAndDescriptionModalProps) {
  return (
    <CustomizableDynamicModal
      {...props}
      header={{ type: CustomizableHeaderType.image, source, background: imageBackground }}
    />
  );
}
