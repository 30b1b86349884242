import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import type { PictureSource } from '../images/Picture';
import { VerticalDivider } from '../layout/VerticalDivider';
import { ShadowView } from '../ShadowView';
import { IconAndLabelButton } from './IconAndLabelButton';

export enum ActionPillsListType {
  Dark = 0,
  Light = 1,
}

const colors: Record<ActionPillsListType, { background: string; content: string }> = {
  [ActionPillsListType.Dark]: { background: Color.gray800, content: Color.gray0 },
  [ActionPillsListType.Light]: { background: Color.gray0, content: Color.gray800 },
};

export type ActionPill = {
  id: string;
  testID: string;
  icon: PictureSource;
  label: string;
  touchableDisabled: boolean;
  /** Whether a choice is active. */
  showDot: boolean;
  onPress: () => void;
};

type ActionPillsListProps = {
  actionPills: readonly ActionPill[];
  type?: ActionPillsListType;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The bar that floats over a list or a map of results. */
export function ActionPillsList({
  actionPills,
  type = ActionPillsListType.Dark,
  containerStyle,
}: ActionPillsListProps) {
  const { bottom } = useSafeAreaInsets();
  if (actionPills.length === 0) {
    return null;
  }
  const { background, content } = colors[type];
  // Android's row of system buttons is higher than the usual distance.
  const distance = Math.max(LayoutDimensions.spacing10x, bottom + LayoutDimensions.spacing);
  return (
    <ShadowView
      type={ShadowType.shadow12}
      viewStyle={[styles.bar, { bottom: distance, backgroundColor: background }, containerStyle]}
      testID="ActionPills"
    >
      {actionPills.map(({ id, ...pill }, index) => (
        <View key={id} style={styles.pill}>
          <IconAndLabelButton
            {...pill}
            style={styles.button}
            iconStyle={{ size: 14, color: content }}
            dotStyle={styles.dot}
            textStyle={[styles.label, { color: content }]}
          />
          {index < actionPills.length - 1 && <VerticalDivider style={styles.divider} />}
        </View>
      ))}
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    height: LayoutDimensions.spacing10x,
    paddingHorizontal: LayoutDimensions.spacing2x,
    borderRadius: 20,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  button: {
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  dot: {
    top: -2,
    right: -2,
  },
  label: {
    marginLeft: LayoutDimensions.spacing2x,
  },
  divider: {
    height: 16,
  },
});
