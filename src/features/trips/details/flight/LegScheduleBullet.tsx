import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalDashedDivider } from '../../../../ui/components/layout/VerticalDashedDivider';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { detailStyles } from '../detailStyles';

/** The line that leads down from a point of the schedule. */
export enum LineType {
  None = 0,
  Dot = 1,
  Solid = 2,
}

export const LegScheduleConstants = {
  /** Times and differences of days stand in it, so that all points are in one line. */
  FirstColumnWidth: 56,
} as const;

const POINT_SIZE = 12;
const POINT_MARGIN = 2;
const LINE_WIDTH = 2;
const LINE_MARGIN = 7;

type LegScheduleBulletProps = {
  time?: string;
  iataCode: string;
  airportName: string;
  dayDifference?: string;
  filled?: boolean;
  lineType?: LineType;
  /** Stands beside the line. */
  children?: ReactNode;
};

/** A departure or an arrival, and what follows it. */
export function LegScheduleBullet({
  time,
  iataCode,
  airportName,
  dayDifference,
  filled = false,
  lineType = LineType.None,
  children,
}: LegScheduleBulletProps) {
  const [height, setHeight] = useState(0);
  return (
    <View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={[detailStyles.label, styles.firstColumn]}>
          {time}
        </Text>
        <View style={[styles.point, filled && styles.filled]} />
        <Text style={[detailStyles.text, styles.place]}>{`(${iataCode}) ${airportName}`}</Text>
      </View>
      {children && (
        <View style={styles.row}>
          <Text style={[styles.days, styles.firstColumn]}>{dayDifference}</Text>
          {lineType === LineType.Dot ? (
            <VerticalDashedDivider
              verticalHeight={height}
              marginHorizontal={LINE_MARGIN}
              dashesHeight={6}
              dashesTopMargin={2}
              dashColor={Color.gray200}
            />
          ) : (
            <View style={[styles.line, lineType === LineType.None && styles.hidden]} />
          )}
          <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            {children}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  firstColumn: { width: LegScheduleConstants.FirstColumnWidth },
  point: {
    width: POINT_SIZE,
    height: POINT_SIZE,
    marginHorizontal: POINT_MARGIN,
    // In the middle of the first line of text.
    marginTop: LayoutDimensions.spacing,
    borderWidth: 2,
    borderColor: Color.gray800,
    borderRadius: POINT_SIZE / 2,
    backgroundColor: Color.gray0,
  },
  filled: { backgroundColor: Color.gray800 },
  place: { flex: 1, marginLeft: LayoutDimensions.spacing2x },
  days: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption, FontAlignment.left, Color.gray400),
    // Beside the point that lies on another day.
    alignSelf: 'flex-end',
  },
  line: { width: LINE_WIDTH, marginHorizontal: LINE_MARGIN, backgroundColor: Color.gray800 },
  hidden: { backgroundColor: Color.transparent },
  content: {
    flex: 1,
    gap: LayoutDimensions.spacing2x,
    paddingTop: LayoutDimensions.spacing,
    paddingBottom: LayoutDimensions.spacing4x,
    paddingLeft: LayoutDimensions.spacing2x,
  },
});
