import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { TourActivity, TourDay } from '../tour';

export function TourPlannerDetailsTimeline({ tourDay: { activities } }: { tourDay: TourDay }) {
  return (
    <FlatList
      data={activities}
      keyExtractor={(_activity, index) => String(index)}
      renderItem={({ item, index }) => <Stop activity={item} isLast={index === activities.length - 1} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        styles.list,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
    />
  );
}

function Stop({ activity: { name, description }, isLast }: { activity: TourActivity; isLast: boolean }) {
  return (
    <View style={styles.stop}>
      <View style={styles.track}>
        <View style={styles.dot} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

const DOT_SIZE = 10;
const LINE_HEIGHT = 24;

const styles = StyleSheet.create({
  list: { paddingTop: LayoutDimensions.spacing4x, paddingBottom: LayoutDimensions.spacing12x },
  stop: { flexDirection: 'row' },
  track: { alignItems: 'center', width: DOT_SIZE, marginRight: LayoutDimensions.spacing4x },
  // In the middle of the first line of text.
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    marginTop: (LINE_HEIGHT - DOT_SIZE) / 2,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: Color.gray800,
  },
  line: {
    flex: 1,
    width: 2,
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing - (LINE_HEIGHT - DOT_SIZE) / 2,
    backgroundColor: Color.gray800,
  },
  texts: { flex: 1, paddingBottom: LayoutDimensions.spacing6x },
  name: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
  },
});
