import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture } from '../images/Picture';
import { Switch } from '../Switch';
import { Text } from '../Text';
import type { CommonSwitchItemWithIcon } from './commonSwitchItem';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

type CommonSwitchItemWithIconListFieldProps = {
  item: CommonSwitchItemWithIcon;
  isLastItem: boolean;
  onPress: (value: boolean) => void;
  showSeparator?: boolean;
  testID?: string;
};

export function CommonSwitchItemWithIconListField({
  item: { title, value, icon },
  isLastItem,
  onPress,
  showSeparator = true,
  testID = '',
}: CommonSwitchItemWithIconListFieldProps) {
  return (
    <>
      <View style={listCardStyles.row}>
        {icon && <Picture source={icon} size={16} style={listCardStyles.flag} />}
        <Text style={[listCardStyles.title, listCardStyles.growingTitle, styles.title]}>{title}</Text>
        <Switch
          aria-label={title}
          value={value}
          testID={`${testID}CommonSwitchItemSwitchTestID`}
          onValueChange={onPress}
        />
      </View>
      {!isLastItem && showSeparator && <ListDivider style={listCardStyles.insetDivider} />}
    </>
  );
}

// A long one keeps away from the switch.
const styles = StyleSheet.create({ title: { marginRight: LayoutDimensions.spacing2x } });
