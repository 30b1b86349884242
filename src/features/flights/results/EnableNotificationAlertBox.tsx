import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const LOWEST_HEIGHT = 100;
const DURATION = { duration: 200 };
const BELL_SIZE = 32;

type EnableNotificationAlertBoxProps = { isVisible: boolean; onPress: () => void };

/** Offers push messages. When they are allowed it folds up, and the cards around it close the gap. */
export function EnableNotificationAlertBox({ isVisible, onPress }: EnableNotificationAlertBoxProps) {
  const [height, setHeight] = useState(0);
  const folding = useAnimatedStyle(() => ({
    opacity: withTiming(isVisible ? 1 : 0, DURATION),
    height: withTiming(isVisible ? height : 0, DURATION),
    marginBottom: isVisible ? LayoutDimensions.spacing4x : 0,
  }));
  if (!isVisible && height === 0) {
    return null;
  }
  const title = getLocalizedValueFor('mobile_app.notifications.modal.full_screen_deals.title');
  const action = getLocalizedValueFor('mobile_app.notifications.modal.cta.enable');
  return (
    <Animated.View aria-hidden={!isVisible} style={[styles.fold, folding]}>
      <View style={styles.measured} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Touchable
          aria-label={`${title}, ${action}`}
          disabled={!isVisible}
          style={styles.box}
          testID="NotificationAlertBox"
          onPress={onPress}
        >
          <View style={styles.picture}>
            <View style={styles.disc} />
            <View>
              <Icon name="notifications" size={BELL_SIZE} color={Color.primary400} />
            </View>
          </View>
          <View style={styles.words}>
            <Text style={styles.title}>{title}</Text>
            <MarkdownText markdownStyles={markdownStyles}>
              {getLocalizedValueFor('mobile_app.notifications.modal.deals.body')}
            </MarkdownText>
            <Text style={styles.link}>{action}</Text>
          </View>
        </Touchable>
      </View>
    </Animated.View>
  );
}

const { left } = FontAlignment;

const { color, fontSize, lineHeight } = generateFontStyleWith(
  FontFamily.ubuntuRegular,
  FontType.small,
  left,
  Color.gray400,
);
/** Without the font: some of the words have another. */
const markdownStyles = { text: { color, fontSize, lineHeight } };

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  // Outside the flow: it keeps its own height while the fold around it closes.
  measured: { position: 'absolute', top: 0, left: 0, right: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LOWEST_HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  picture: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', width: 80 },
  disc: {
    position: 'absolute',
    right: 0,
    width: 160,
    height: 160,
    borderRadius: 80,
    backgroundColor: Color.primary50,
  },
  words: { flex: 1, gap: LayoutDimensions.spacing, padding: LayoutDimensions.spacing3x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  link: generateFontStyleWith(FontFamily.ubuntuBold, FontType.small, left, Color.primary400),
});
