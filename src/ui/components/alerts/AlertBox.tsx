import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Announcement } from '../Announcement';
import { CallToActionInformativeWithShadow } from '../buttons/CallToActionInformativeWithShadow';
import type { IconName } from '../icons/icons';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { Alert } from './Alert';
import { AlertHeaderSize, AlertType, colorSchemeMap, headerTypeMap } from './alertType';

export type AlertBoxProps = {
  type: AlertType;
  /** Without it the icon is left out too. */
  title?: string;
  body?: string;
  headerSize?: AlertHeaderSize;
  style?: StyleProp<ViewStyle>;
  borderless?: boolean;
  customIcon?: IconName;
  collapsible?: boolean;
  isInitiallyCollapsed?: boolean;
  /** Lines of the body that show while the box is collapsed. */
  collapsedBodyLines?: number;
  /** Gets true when the box is about to expand. */
  onExpand?: (isExpanding: boolean) => void;
  ctaKey?: TranslationKey;
  ctaOnPress?: () => void;
  /** A button, or else an underlined text. */
  ctaAsButton?: boolean;
  ctaDisabled?: boolean;
  testID?: string;
  /** Stands between the body and the call to action. */
  children?: ReactNode;
};

/** An alert with a title, a body and something to do about it. */
export function AlertBox({
  type,
  title,
  body,
  headerSize = AlertHeaderSize.Normal,
  style,
  borderless = true,
  customIcon,
  collapsible = false,
  isInitiallyCollapsed = true,
  collapsedBodyLines = 0,
  onExpand,
  ctaKey,
  ctaOnPress = () => undefined,
  ctaAsButton = true,
  ctaDisabled = false,
  testID = '',
  children,
}: AlertBoxProps) {
  const { label } = colorSchemeMap[type];
  const bodyStyle = generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    label,
  );
  const callToAction = ctaKey && (
    <View style={styles.callToAction}>
      {ctaAsButton ? (
        <CallToActionInformativeWithShadow titleKey={ctaKey} disabled={ctaDisabled} onPress={ctaOnPress} />
      ) : (
        <Touchable
          accessibilityRole="link"
          disabled={ctaDisabled}
          hitSlop={LINK_HIT_SLOP}
          testID={`${testID}AlertBoxCTATestID`}
          onPress={ctaOnPress}
        >
          <Text style={[bodyStyle, styles.link]}>{getLocalizedValueFor(ctaKey)}</Text>
        </Touchable>
      )}
    </View>
  );

  return (
    <Alert
      type={type}
      headerSize={headerSize}
      style={style}
      borderless={borderless}
      icon={customIcon}
      collapsible={collapsible}
      isInitiallyCollapsed={collapsible && isInitiallyCollapsed}
      collapsedNode={
        collapsedBodyLines > 0 && (
          <Text numberOfLines={collapsedBodyLines} style={[bodyStyle, styles.belowTitle]}>
            {body}
          </Text>
        )
      }
      expandedNode={
        <View style={Boolean(title) && styles.belowTitle}>
          {body ? <Text style={bodyStyle}>{body}</Text> : null}
          {children}
          {callToAction}
          {type === AlertType.error && <Announcement text={[title, body].filter(Boolean).join(' ')} />}
        </View>
      }
      testID={testID}
      onCollapseCtaPress={onExpand}
    >
      {title ? (
        <Text
          style={[
            generateFontStyleWith(
              FontFamily.ubuntuBold,
              headerTypeMap[headerSize],
              FontAlignment.left,
              label,
            ),
            styles.title,
          ]}
          testID={`AlertBoxTitleTestIDWithTitleKey[${title}]`}
        >
          {title}
        </Text>
      ) : null}
    </Alert>
  );
}

const LINK_HIT_SLOP = 12;

const styles = StyleSheet.create({
  title: {
    flexGrow: 1,
  },
  belowTitle: {
    marginTop: LayoutDimensions.spacing,
  },
  callToAction: {
    marginTop: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing,
  },
  link: {
    textDecorationLine: 'underline',
  },
});
