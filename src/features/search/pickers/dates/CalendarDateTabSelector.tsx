import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { FittingText } from '../../form/FittingText';
import type { UnixSeconds } from '../../model/searchRecords';

const BAR_HEIGHT = 3;

type TabProps = { isSelected: boolean; onPress: () => void; testID: string };

type Props = TabProps & {
  date: UnixSeconds;
  /** The departure lies in the left half, the return in the right one. */
  isDepartureDate: boolean;
  /** What the product calls the date. */
  title: string;
  /** Leaves room for the button that removes it. */
  isRemovable?: boolean;
};

const formatDate = (date: UnixSeconds) => unixDateFormatter.formatToDowDayMonthInWords(date);

export const describeDate = (title: string, date: UnixSeconds) => `${title}, ${formatDate(date)}`;

export function CalendarDateTabSelector({
  date,
  isDepartureDate,
  title,
  isRemovable = false,
  ...tab
}: Props) {
  return (
    <View style={[styles.half, isDepartureDate && styles.towardsMiddle, isRemovable && styles.removable]}>
      <Tab {...tab} label={describeDate(title, date)}>
        <FittingText style={[styles.text, tab.isSelected && styles.selectedText]}>
          {formatDate(date)}
        </FittingText>
      </Tab>
    </View>
  );
}

/** Stands at the end of the row, beside its tabs. */
export function RemoveDateButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable
      aria-label={`${getLocalizedValueFor('mobile_app.search.remove')}: ${title}`}
      style={styles.remove}
      onPress={onPress}
    >
      <Icon name="atomsIconsAIconsClose12Black" size={16} color={Color.gray400} />
    </Touchable>
  );
}

/** Invites to choose a return. */
export function PlaceholderCalendarDateTabSelector(tab: TabProps) {
  const text = getLocalizedValueFor('mobile_app.search.add_return');
  return (
    <View style={styles.half}>
      <Tab {...tab} label={text}>
        <Text numberOfLines={2} style={[styles.text, styles.placeholder]}>
          {text}
        </Text>
      </Tab>
    </View>
  );
}

function Tab({
  isSelected,
  label,
  testID,
  onPress,
  children,
}: TabProps & { label: string; children: ReactNode }) {
  return (
    <Touchable
      accessibilityRole="tab"
      aria-label={label}
      aria-selected={isSelected}
      style={styles.tab}
      testID={`${testID}CalendarDateTabSelectorButton`}
      onPress={onPress}
    >
      {children}
      {isSelected && <View style={styles.bar} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, flexDirection: 'row' },
  towardsMiddle: { justifyContent: 'flex-end' },
  tab: {
    flexShrink: 1,
    justifyContent: 'center',
    height: LayoutDimensions.spacing13x,
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
  selectedText: generateFontStyleWith(
    FontFamily.ubuntuBold,
    FontType.title3,
    FontAlignment.center,
    Color.primary400,
  ),
  placeholder: { color: Color.gray400 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: BAR_HEIGHT,
    borderTopLeftRadius: BAR_HEIGHT,
    borderTopRightRadius: BAR_HEIGHT,
    backgroundColor: Color.primary400,
  },
  removable: { paddingRight: LayoutDimensions.spacing11x },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
  },
});
