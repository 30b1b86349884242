import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { type Toast, ToastNotificationType } from '../../../core/services/events/toast';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Announcement } from '../Announcement';
import { Icon } from '../icons/Icon';
import { MarkdownText } from '../markdown/MarkdownText';
import { Spinner } from '../Spinner';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

const ICON_SIZE = 20;

type ToastNotificationProps = Toast & { visible: boolean; onPress: () => void };

/**
 * A short message that floats near the bottom of the screen. A tap beside its link calls `onPress`, except while it
 * says that something is going on.
 */
export function ToastNotification({
  type,
  message,
  linkText,
  onLinkPress,
  customLeftIcon,
  bottom,
  visible,
  onPress,
}: ToastNotificationProps) {
  if (!visible) {
    return null;
  }
  const onToastPress = () => {
    if (type !== ToastNotificationType.loading) {
      onPress();
    }
  };
  return (
    <Animated.View
      entering={FadeInDown.duration(200)}
      exiting={FadeOutDown.duration(150)}
      style={[styles.place, { bottom }]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        role="alert"
        aria-live="polite"
        style={styles.toast}
        onPress={onToastPress}
      >
        <Announcement text={[message, linkText].filter(Boolean).join(' ')} />
        <LeftElement type={type} customLeftIcon={customLeftIcon} />
        <MarkdownText style={styles.message} markdownStyles={markdownStyles}>
          {message}
        </MarkdownText>
        <View style={styles.space} />
        {linkText && onLinkPress ? (
          <Touchable accessibilityRole="link" style={styles.linkArea} onPress={onLinkPress}>
            <Text style={styles.link}>{linkText}</Text>
          </Touchable>
        ) : null}
      </Pressable>
    </Animated.View>
  );
}

function LeftElement({ type, customLeftIcon }: Pick<Toast, 'type' | 'customLeftIcon'>): ReactElement | null {
  switch (type) {
    case ToastNotificationType.success:
      return <Icon name="checkCircle" size={ICON_SIZE} />;
    case ToastNotificationType.error:
      return <Icon name="errorTriangle" size={ICON_SIZE} color={Color.danger400} />;
    case ToastNotificationType.loading:
      return <Spinner color={Color.gray0} size={ICON_SIZE} />;
    case ToastNotificationType.info:
      return <Icon name="toast_info" size={ICON_SIZE} color={Color.info400} />;
    case ToastNotificationType.custom:
      return customLeftIcon ?? null;
    default:
      return null;
  }
}

const textStyle = generateFontStyleWith(
  FontFamily.ubuntuRegular,
  FontType.body2,
  FontAlignment.left,
  Color.gray0,
);

const markdownStyles = {
  text: { color: Color.gray0, fontSize: textStyle.fontSize, lineHeight: textStyle.lineHeight },
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: LayoutDimensions.spacing4x,
    right: LayoutDimensions.spacing4x,
    zIndex: 10,
  },
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: LayoutDimensions.spacing4x,
    borderRadius: 8,
    backgroundColor: Color.gray800,
  },
  message: {
    flexShrink: 1,
    marginLeft: LayoutDimensions.spacing2x,
  },
  space: {
    flexGrow: 1,
  },
  // Reaches into the padding of the toast, so that the link is easy to hit.
  linkArea: {
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
    marginVertical: -LayoutDimensions.spacing3x,
  },
  link: {
    ...textStyle,
    textDecorationLine: 'underline',
    marginHorizontal: LayoutDimensions.spacing2x,
  },
});
