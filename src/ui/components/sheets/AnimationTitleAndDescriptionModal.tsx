import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationName } from '../illustrations/animations';
import type { HeaderBackgroundName } from '../illustrations/HeaderBackground';
import { CustomizableDynamicModal, type CustomizableDynamicModalProps } from './CustomizableDynamicModal';
import { CustomizableHeaderType } from './CustomizableDynamicModalHeader';

type AnimationTitleAndDescriptionModalProps = Omit<
  CustomizableDynamicModalProps,
  'header' | 'dismissOnBackground'
> & {
  animationSource: AnimationName;
  animationBackground?: HeaderBackgroundName;
  animationStyle?: StyleProp<ViewStyle>;
};

export function AnimationTitleAndDescriptionModal({
  animationSource,
  animationBackground,
  animationStyle,
  ...props
}: AnimationTitleAndDescriptionModalProps) {
  return (
    <CustomizableDynamicModal
      {...props}
      header={{
        type: CustomizableHeaderType.animation,
        source: animationSource,
        background: animationBackground,
        additionalStyles: animationStyle,
      }}
    />
  );
}
