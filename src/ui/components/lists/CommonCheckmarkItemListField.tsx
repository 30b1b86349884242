import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { type CommonCheckmarkItem, CommonCheckmarkType } from './commonCheckmarkItem';
import { getCheckmarkRole, getCommonCheckmarkItem } from './getCommonCheckmarkItem';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

type CommonCheckmarkItemListFieldProps = {
  item: CommonCheckmarkItem;
  isLastItem: boolean;
  onPress: () => void;
  type?: CommonCheckmarkType;
  disabled?: boolean;
  testID?: string;
};

export function CommonCheckmarkItemListField({
  item: { title, description, selected },
  isLastItem,
  onPress,
  type = CommonCheckmarkType.onlyCheckMark,
  disabled = false,
  testID = '',
}: CommonCheckmarkItemListFieldProps) {
  return (
    <>
      <Touchable
        accessibilityRole={getCheckmarkRole(type)}
        aria-checked={selected}
        disabled={disabled}
        style={listCardStyles.row}
        testID={`${testID}PressableTestID`}
        onPress={onPress}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[listCardStyles.title, disabled && styles.disabled]}>
            {title}
          </Text>
          {description ? (
            <Text style={[styles.description, disabled && styles.disabled]}>{description}</Text>
          ) : null}
        </View>
        {getCommonCheckmarkItem(type, selected)}
      </Touchable>
      {!isLastItem && <ListDivider style={listCardStyles.insetDivider} />}
    </>
  );
}

const styles = StyleSheet.create({
  texts: {
    width: '80%',
  },
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray400,
  ),
  disabled: {
    color: Color.gray200,
  },
});
