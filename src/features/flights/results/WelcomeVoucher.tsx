import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { AnimationTitleAndDescriptionModal } from '../../../ui/components/sheets/AnimationTitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { useToastNotification } from '../../../ui/components/toast/useToastNotification';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { copyText } from '../../../ui/utilities/copyText';
import type { FlightVoucher } from '../links/flightVoucher';
import { describeVoucher } from './describeVoucher';
import { logVoucherEvent } from './logVoucherEvent';

type WelcomeVoucherProps = {
  voucher?: FlightVoucher | null;
  isVisible: boolean;
  /** Of the link that brought the voucher. */
  web2appSearchId?: string;
  onClose: () => void;
};

/** Presents a discount that a link brought along. */
export function WelcomeVoucher({ voucher, isVisible, web2appSearchId, onClose }: WelcomeVoucherProps) {
  const analytics = useAnalyticsTracker();
  const [toast, showToast, hideToast] = useToastNotification();
  const description = describeVoucher(voucher);
  if (!description) {
    return null;
  }
  const { offer, code, lastDay } = description;

  const copyCode = async () => {
    if (!(await copyText(code))) {
      showToast({
        type: ToastNotificationType.error,
        message: getLocalizedValueFor('app.general.clipboard.copy.error'),
      });
      return;
    }
    // Copying has no label of its own.
    logVoucherEvent(analytics, 'shown', web2appSearchId);
    showToast({
      type: ToastNotificationType.success,
      message: getLocalizedValueFor('app.general.clipboard.copy.success'),
    });
  };

  return (
    <AnimationTitleAndDescriptionModal
      isVisible={isVisible}
      animationSource="voucher"
      animationBackground="celebration"
      animationStyle={styles.animation}
      body={{
        title: getLocalizedValueFor('app.welcome_voucher.title'),
        description: (
          <Text style={styles.offer}>
            {offer} <Text style={styles.code}>{code}</Text>
          </Text>
        ),
      }}
      callToActions={{
        primary: (
          <CallToActionWithShadowAndIcon
            titleKey="app.welcome_voucher.copy_code"
            icon="copy"
            type={CallToActionWithShadowAndIconType.white}
            onPress={copyCode}
          />
        ),
      }}
      footer={{
        content: (
          <View>
            {lastDay && (
              <Text style={styles.validity}>
                {getLocalizedValueFor('app.welcome_voucher.validity')} {lastDay}
              </Text>
            )}
            <ToastNotification
              {...toast}
              bottom={-LayoutDimensions.spacing2x}
              visible={toast !== null}
              onPress={hideToast}
            />
          </View>
        ),
      }}
      onDismiss={onClose}
    />
  );
}

const { center } = FontAlignment;

const styles = StyleSheet.create({
  animation: { height: 130 },
  offer: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.gray400),
    marginBottom: LayoutDimensions.spacing6x,
  },
  code: generateFontStyleWith(FontFamily.ubuntuBold, FontType.large, center, Color.gray800),
  validity: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, center, Color.gray400),
});
