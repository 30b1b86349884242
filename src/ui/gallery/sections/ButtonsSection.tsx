import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { CallToActionInformativeWithShadow } from '../../components/buttons/CallToActionInformativeWithShadow';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../components/buttons/CallToActionWithShadow';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../components/buttons/CallToActionWithShadowAndIcon';
import { PressableWithFeedback } from '../../components/buttons/PressableWithFeedback';
import { useTappingGestureWithAnimation } from '../../components/buttons/useTappingGestureWithAnimation';
import { listCardStyles } from '../../components/lists/listCardStyles';
import { Text } from '../../components/Text';
import { GallerySection } from '../GallerySection';

const textTypes = [
  CallToActionWithShadowType.primary,
  CallToActionWithShadowType.light,
  CallToActionWithShadowType.extraLight,
  CallToActionWithShadowType.outline,
];
const iconTypes = [
  CallToActionWithShadowAndIconType.primary,
  CallToActionWithShadowAndIconType.white,
  CallToActionWithShadowAndIconType.outline,
];
const doNothing = () => undefined;

export function ButtonsSection() {
  const { tapGesture, tapGestureAnimationStyle } = useTappingGestureWithAnimation(doNothing);
  return (
    <GallerySection title="Buttons">
      {textTypes.map((type) => (
        <View key={type} style={{ gap: 8 }}>
          <CallToActionWithShadow title={CallToActionWithShadowType[type]} type={type} onPress={doNothing} />
          <CallToActionWithShadow title="disabled" type={type} disabled onPress={doNothing} />
          <CallToActionWithShadow title="loading" type={type} loading onPress={doNothing} />
        </View>
      ))}
      {iconTypes.map((type) => (
        <CallToActionWithShadowAndIcon
          key={type}
          titleKey="mobile_app.general.find.action"
          icon="search"
          type={type}
          onPress={doNothing}
        />
      ))}
      <CallToActionInformativeWithShadow titleKey="mobile_app.general.find.action" onPress={doNothing} />
      <PressableWithFeedback onPress={doNothing}>
        <Text style={[listCardStyles.row, listCardStyles.title]}>Pressable with feedback</Text>
      </PressableWithFeedback>
      <GestureDetector gesture={tapGesture}>
        <Animated.View style={tapGestureAnimationStyle}>
          <Text style={[listCardStyles.row, listCardStyles.title]}>Tapping gesture</Text>
        </Animated.View>
      </GestureDetector>
    </GallerySection>
  );
}
