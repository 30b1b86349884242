import type { IconName } from '../icons/icons';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { type CommonCheckmarkItemWithIcon, CommonCheckmarkType } from './commonCheckmarkItem';
import { getCheckmarkRole, getCommonCheckmarkItem } from './getCommonCheckmarkItem';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

type CommonCheckmarkItemWithIconListFieldProps = {
  item: CommonCheckmarkItemWithIcon;
  isLastItem: boolean;
  onPress: () => void;
  placeholderIcon?: IconName;
  type?: CommonCheckmarkType;
  testID?: string;
};

export function CommonCheckmarkItemWithIconListField({
  item: { title, imageUrl, selected },
  isLastItem,
  onPress,
  placeholderIcon,
  type = CommonCheckmarkType.onlyCheckMark,
  testID = '',
}: CommonCheckmarkItemWithIconListFieldProps) {
  return (
    <>
      <Touchable
        accessibilityRole={getCheckmarkRole(type)}
        aria-checked={selected}
        style={listCardStyles.row}
        testID={`${testID}CommonCheckmarkItemWithIconListFieldTestID`}
        onPress={onPress}
      >
        <Picture
          source={{ uri: imageUrl }}
          placeholder={placeholderIcon}
          size={16}
          style={listCardStyles.flag}
        />
        <Text numberOfLines={1} style={[listCardStyles.title, listCardStyles.growingTitle]}>
          {title}
        </Text>
        {getCommonCheckmarkItem(type, selected)}
      </Touchable>
      {!isLastItem && <ListDivider style={listCardStyles.insetDivider} />}
    </>
  );
}
