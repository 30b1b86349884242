import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CommonSwitchItemWithIconListField } from './CommonSwitchItemWithIconListField';
import type { CommonSwitchItemWithIcon } from './commonSwitchItem';
import { listCardStyles } from './listCardStyles';

type CommonSwitchItemWithIconListProps = {
  commonSwitchItems: readonly CommonSwitchItemWithIcon[];
  onPress: (index: number, value: boolean) => void;
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A card of switches. */
export function CommonSwitchItemWithIconList({
  commonSwitchItems,
  onPress,
  showSeparator,
  style,
}: CommonSwitchItemWithIconListProps) {
  return (
    <View style={[listCardStyles.card, style]}>
      {commonSwitchItems.map((item, index) => (
        <CommonSwitchItemWithIconListField
          key={item.title}
          item={item}
          isLastItem={index === commonSwitchItems.length - 1}
          showSeparator={showSeparator}
          testID={`Field${index}`}
          onPress={(value) => onPress(index, value)}
        />
      ))}
    </View>
  );
}
