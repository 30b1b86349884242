import { CustomizableDynamicModal, type CustomizableDynamicModalProps } from './CustomizableDynamicModal';

export type TitleAndDescriptionModalProps = Omit<CustomizableDynamicModalProps, 'header' | 'footer'>;

export function TitleAndDescriptionModal({ body, ...props }: TitleAndDescriptionModalProps) {
  return <CustomizableDynamicModal {...props} body={{ ...body, shouldUseBiggerTitle: false }} />;
}
