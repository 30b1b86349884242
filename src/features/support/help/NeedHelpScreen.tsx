import type { StackScreenProps } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFeatureFlagEnabled } from '../../../core/config/featureFlags/isFeatureFlagEnabled';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ChatNavigationHelper } from '../../../navigation/helpers/chatNavigationHelper';
import type { RootParamList } from '../../../navigation/rootParamList';
import { CommonArrowItemSection } from '../../../ui/components/lists/CommonArrowItemSection';
import { CommonArrowItem } from '../../../ui/components/lists/commonArrowItem';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { Text } from '../../../ui/components/Text';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutCustomDimensions, LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ChatScreenEntryPoint } from '../chatScreenEntryPoint';
import { ChatEvent, ChatEventAction, ChatEventLabel } from '../chatTracking';
import { HelpPage } from './HelpPage';
import { NeedHelpSignInCard } from './NeedHelpSignInCard';
import { NeedHelpPresenter } from './needHelpPresenter';
import { getProductLinks, type NeedHelpProduct } from './needHelpProducts';

const signIn = () => void authenticate(AuthenticateTrackingScreen.NeedHelp);

/** Help for the trip from which it was opened. */
function NeedHelp({ route }: StackScreenProps<RootParamList, 'NeedHelp'>) {
  const analytics = useAnalyticsTracker();
  const isSignedIn = userStore((state) => state.user.hasData());
  const [{ products, showChat }, setOffer] = useState<{ products: NeedHelpProduct[]; showChat?: boolean }>({
    products: [],
  });
  useStatusBar(BasicStatusBarStyle.dark);

  useLayoutEffect(() => {
    new NeedHelpPresenter(
      { show: (products, showChat) => setOffer({ products, showChat }) },
      firebaseRemoteConfiguration,
      jsonConfigDeviceLanguageExtractor,
      isFeatureFlagEnabled,
    ).onStart();
  }, []);

  const openChat = () => {
    void analytics.log(ChatEvent.Chat, {
      event_action: ChatEventAction.Cta,
      event_label: ChatEventLabel.ChatWithUs,
      app_screen_name: ChatScreenEntryPoint.NeedHelp,
    });
    ChatNavigationHelper.navigateToChat(ChatScreenEntryPoint.NeedHelp, route.params.bookingIdsContacts);
  };

  if (products.length === 0) {
    return <View style={styles.screen} />;
  }
  return (
    <HelpPage contentStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('flights_app.menu.need_help.faq_title') || 'Frequently asked questions'}
      </Text>
      <CommonArrowItemSection
        items={getProductLinks(products).map(
          ({ menuTitleKey, icon, open }) =>
            new CommonArrowItem(getLocalizedValueFor(menuTitleKey), open, true, icon),
        )}
      />
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('flights_app.menu.need_help.booking_inquiry.title')}
      </Text>
      {!isSignedIn && <NeedHelpSignInCard onSignInPress={signIn} />}
      {showChat && (
        <CommonArrowItemSection
          testID="Chat"
          items={[
            new CommonArrowItem(
              getLocalizedValueFor('flights_app.menu.need_help.booking_inquiry.chat_us'),
              openChat,
              true,
              'chat',
              getLocalizedValueFor(
                isSignedIn
                  ? 'flights_app.menu.need_help.booking_inquiry.chat_us.logged_in.text'
                  : 'flights_app.menu.need_help.booking_inquiry.chat_us.logged_out.text',
              ),
            ),
          ]}
        />
      )}
    </HelpPage>
  );
}

export default withUserLoader(NeedHelp);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: {
    gap: LayoutDimensions.spacing4x,
    paddingTop: 0,
    paddingBottom: LayoutCustomDimensions.increaseScrollDistance,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginTop: LayoutDimensions.spacing4x,
  },
});
