import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';

export const chipWithIconStyles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.transparent,
  },
  selected: {
    borderColor: Color.primary50,
    backgroundColor: Color.primary50,
  },
  selectedTitle: {
    color: Color.primary400,
  },
  disabled: {
    opacity: 0.15,
  },
});
