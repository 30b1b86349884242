import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { jsonConfigDeviceLanguageExtractor } from '../../core/config/jsonConfigDeviceLanguageExtractor';
import { targetBrandAttributesRetriever } from '../../core/config/targetBrandAttributesRetriever';
import { networkingClientOptionsBuilder } from '../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../core/networking/client/networkingClientWithCacheFactory';
import { useAnalyticsTracker } from '../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../localization/localize';
import { localizedTranslationRepository } from '../../localization/localizedTranslationRepository';
import { CallCenterProductType } from '../../navigation/callCenterProductType';
import { linkOpener } from '../../platform/linkOpener';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { Illustration } from '../../ui/components/illustrations/Illustration';
import { LinkText } from '../../ui/components/LinkText';
import { MaterialCenteredLoaderWithMessage } from '../../ui/components/loaders/MaterialCenteredLoaderWithMessage';
import { CustomHeightModal } from '../../ui/components/sheets/CustomHeightModal';
import { MotionErrorScreen } from '../../ui/components/states/MotionErrorScreen';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { AppUrlsFactory } from '../../ui/utilities/appUrlsFactory';
import {
  BookingAssistancePresenter,
  type BookingAssistanceView,
} from './callCenter/bookingAssistancePresenter';
import {
  adaptCallCenterInformations,
  type CallCenterInformations,
} from './callCenter/callCenterInformations';
import { CorvantaCallCenterService } from './callCenter/corvantaCallCenterService';
import { remoteConfigSupportUrlsRetriever } from './remoteConfigSupportUrlsRetriever';

const makePresenter = (view: BookingAssistanceView) =>
  new BookingAssistancePresenter(
    view,
    new CorvantaCallCenterService(NetworkingClientWithCacheFactory.make(), networkingClientOptionsBuilder),
    adaptCallCenterInformations,
    localizedTranslationRepository,
    remoteConfigSupportUrlsRetriever,
    targetBrandAttributesRetriever,
    jsonConfigDeviceLanguageExtractor,
  );

type BookingAssistanceModalProps = {
  visible: boolean;
  height?: number;
  onClose: () => void;
  productType: CallCenterProductType;
};

type State = { loading: boolean; error: boolean; data?: CallCenterInformations };

const openOutside = (address: string) => void linkOpener.open(address).catch(() => undefined);

/** The sales phone line: its number, when it answers and what the call costs. */
export function BookingAssistanceModal({
  visible,
  height,
  onClose,
  productType,
}: BookingAssistanceModalProps) {
  const windowHeight = useWindowDimensions().height;
  const analytics = useAnalyticsTracker();
  const [{ loading, error, data }, setState] = useState<State>({ loading: true, error: false });

  const category = productType === CallCenterProductType.holidays ? CallCenterProductType.to : productType;
  const log = (action: string) =>
    void analytics.log('booking_assistance_banner', { event_action: action, category });

  const [presenter] = useState(() =>
    makePresenter({
      onLoadSuccess: (loaded) => {
        setState({ loading: false, error: false, data: loaded });
        log('success');
      },
      onLoadError: () => {
        setState({ loading: false, error: true });
        log('error');
      },
    }),
  );
  const requestInfo = () => {
    setState((state) => ({ ...state, loading: true, error: false }));
    void presenter.onInfoRequested(productType);
  };
  const onOpen = useEffectEvent(requestInfo);
  useEffect(() => {
    if (visible) {
      onOpen();
    }
  }, [visible]);

  const openDial = ({ phoneNumber }: CallCenterInformations) => {
    const address = AppUrlsFactory.buildPhoneCallAction(phoneNumber);
    if (address) {
      openOutside(address);
      log('call');
    }
  };

  return (
    <CustomHeightModal
      isVisible={visible}
      height={height ?? windowHeight * HEIGHT_SHARE}
      headerTitle={getLocalizedValueFor('app.dp.booking_assistance.modal.title')}
      close={onClose}
    >
      <View style={styles.content}>
        {loading ? (
          <MaterialCenteredLoaderWithMessage />
        ) : error || !data ? (
          <MotionErrorScreen
            source="error"
            title={getLocalizedValueFor('app.dp.booking_assistance.modal.error.title')}
            body={getLocalizedValueFor('app.dp.booking_assistance.modal.error.description')}
            ctaTitleKey="mobile_app.general.error.retry.cta"
            onPress={() => {
              requestInfo();
              log('retry');
            }}
          />
        ) : (
          <SalesPhone data={data} onCallPress={() => openDial(data)} />
        )}
      </View>
    </CustomHeightModal>
  );
}

function SalesPhone({ data, onCallPress }: { data: CallCenterInformations; onCallPress: () => void }) {
  const { phoneNumber, openingHours, cost, privacyPolicyUrl } = data;
  return (
    <>
      <Illustration name="prioritySupport" height={120} />
      <Text style={styles.text}>{getLocalizedValueFor('app.dp.booking_assistance.modal.text')}</Text>
      <CallToActionWithShadowAndIcon
        type={CallToActionWithShadowAndIconType.primary}
        titleKey="app.dp.booking_assistance.modal.cta.value"
        value={phoneNumber}
        icon="phone"
        testID="BookingAssistanceCall"
        onPress={onCallPress}
      />
      <View style={styles.conditions}>
        {openingHours ? <Text style={styles.condition}>{openingHours}</Text> : null}
        {cost ? <Text style={styles.condition}>{cost}</Text> : null}
      </View>
      {privacyPolicyUrl ? (
        <LinkText style={styles.link} onPress={() => openOutside(privacyPolicyUrl)}>
          {getLocalizedValueFor('app.general.policy_privacy')}
        </LinkText>
      ) : null}
    </>
  );
}

/** Until the screen below has been measured. */
const HEIGHT_SHARE = 0.9;

const { center } = FontAlignment;

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: LayoutDimensions.spacing6x,
  },
  text: {
    ...generateFontStyleWith(FontFamily.openSansRegular, FontType.body1, center, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
    marginBottom: LayoutDimensions.spacing6x,
  },
  conditions: { gap: LayoutDimensions.spacing, marginTop: LayoutDimensions.spacing6x },
  condition: generateFontStyleWith(FontFamily.openSansRegular, FontType.body2, center, Color.gray400),
  link: {
    ...generateFontStyleWith(FontFamily.openSansRegular, FontType.body2, center, Color.gray800),
    marginTop: LayoutDimensions.spacing4x,
    textDecorationLine: 'underline',
  },
});
