import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../ui/components/buttons/CallToActionWithShadowAndIcon';

type Props = { primary: boolean; onTap: () => void; style?: StyleProp<ViewStyle>; testID: string };

/** The button that starts a search, or leads to the form. */
export function SearchProductsCTA({ primary, onTap, style, testID }: Props) {
  const { primary: filled, outline } = CallToActionWithShadowAndIconType;
  return (
    <View style={style}>
      <CallToActionWithShadowAndIcon
        titleKey="mobile_app.general.find.action"
        icon="search"
        type={primary ? filled : outline}
        onPress={onTap}
        testID={`${testID}SearchProductsCTA`}
      />
    </View>
  );
}
