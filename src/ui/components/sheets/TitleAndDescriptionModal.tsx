import { CustomizableDynamicModal, type CustomizableDynamicModalProps } from './CustomizableDynamicModal';

type TitleAndDescriptionModalProps = Omit<CustomizableDynamicModalProps, 'header' | 'footer'>;

export function TitleAndDescriptionModal({ body, ...props }: TitleAndDescriptionModalProps) {
  return <CustomizableDynamicModal {...props} body={{ ...body, shouldUseBiggerTitle: false }} />;
}
