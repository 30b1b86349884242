import { StyleSheet, View } from 'react-native';
import { unixDateFormatter } from '../../../core/services/dates/dateServices';
import {
  ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../../ui/components/chips/ChipWithIconsAndLabels';
import type { IconName } from '../../../ui/components/icons/icons';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { LoggingData } from '../loggingData';
import { convertTextToJSON } from './convertTextToJSON';
import { LoggingDataIconWithTitle } from './LoggingDataIconWithTitle';
import { LoggingDataTextCodeBlock } from './LoggingDataTextCodeBlock';
import { getColorForLevelTypes } from './loggingDataLooks';

const PREVIEW_LINES = 6;

type LoggingDataListItemProps = {
  item: LoggingData;
  /** A tap on the text. */
  onContainerPress: () => void;
  onExpandPress: () => void;
};

/** An entry of the log: what happened, when, and the beginning of its details. */
export function LoggingDataListItem({ item, onContainerPress, onExpandPress }: LoggingDataListItemProps) {
  const formattedProperties = convertTextToJSON(item.properties);
  const date = item.date === null ? '' : unixDateFormatter.formatDateMonthWithTime(item.date / 1000);
  return (
    <View style={[styles.card, { borderLeftColor: getColorForLevelTypes(item.level) }]}>
      <LoggingDataIconWithTitle item={item} formattedProperties={formattedProperties} />
      <View style={styles.chips}>
        <Chip icon="log/level" label={item.level ?? ''} />
        <Chip icon="calendar" label={date} />
      </View>
      <LoggingDataTextCodeBlock
        data={formattedProperties}
        numberOfLines={PREVIEW_LINES}
        onContainerPress={onContainerPress}
        onExpandPress={onExpandPress}
      />
    </View>
  );
}

function Chip(iconAndLabel: { icon: IconName; label: string }) {
  return (
    <ChipWithIconsAndLabels
      touchableDisabled
      type={ChipWithIconAndLabelType.light}
      iconsAndLabels={[iconAndLabel]}
      style={styles.chip}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing3x,
    borderLeftWidth: LayoutDimensions.spacing1Half,
    borderRadius: 8,
    backgroundColor: Color.gray0,
  },
  chips: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing2x,
  },
  chip: {
    flexShrink: 1,
  },
});
