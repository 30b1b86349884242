import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { TravellerCard } from '../../checkout/travellers/TravellerCard';
import { AccountInvitation, SignInInvitation } from '../components/AccountInvitation';
import { useScreenToast } from '../components/useScreenToast';

const { navigateToTravelBuddyDetailsScreenScreen: openDetails } = ProfileAreaNavigationHelper;

const onSignInPress = () => void authenticate(AuthenticateTrackingScreen.TravelBuddies);

/** Who travels along: saved once, and chosen in the checkout. */
function TravelBuddies() {
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = userStore((state) => state.user.data !== undefined);
  const travelBuddies = userStore((state) => state.travelBuddies);
  const [toast, showToast] = useScreenToast();

  const onSave = () => showToast('app.account.buddy.updated.toast.success', ToastNotificationType.success);
  const onDelete = () => showToast('app.account.buddy.delete.toast.success', ToastNotificationType.success);
  const add = () => {
    void AnalyticsTrackerApi.getInstance().log('add_travel_buddy');
    openDetails(onSave);
  };

  if (!isSignedIn) {
    return (
      <SignInInvitation
        picture="travelBuddies"
        titleKey="app.account.buddy.add_buddies.title"
        textKey="app.account.buddy.sign_in.text"
        testID="travelBuddiesSignInCTA"
        onSignInPress={onSignInPress}
      />
    );
  }
  return (
    <View style={styles.screen}>
      {travelBuddies.length ? (
        <FlatList
          data={travelBuddies}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <TravellerCard
              personalDetails={item.personalDetails}
              testID={`#${index}TravelBuddy`}
              onPress={() => openDetails(onSave, true, onDelete, item)}
            />
          )}
          ListFooterComponent={
            <AddNewTravelBuddyCallToAction type={CallToActionWithShadowAndIconType.white} onPress={add} />
          }
          contentContainerStyle={[
            styles.list,
            {
              paddingBottom: bottom + LayoutDimensions.spacing7x,
              paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
            },
          ]}
        />
      ) : (
        <AccountInvitation
          picture="couple"
          titleKey="app.account.buddy.add_buddies.title"
          textKey="app.account.buddy.no_buddy.text"
        >
          <AddNewTravelBuddyCallToAction type={CallToActionWithShadowAndIconType.primary} onPress={add} />
        </AccountInvitation>
      )}
      {toast}
    </View>
  );
}

type AddNewTravelBuddyCallToActionProps = { type: CallToActionWithShadowAndIconType; onPress: () => void };

function AddNewTravelBuddyCallToAction({ type, onPress }: AddNewTravelBuddyCallToActionProps) {
  return (
    <View style={styles.add}>
      <CallToActionWithShadowAndIcon
        titleKey="app.account.buddy.add_buddy.cta"
        icon="plus"
        type={type}
        testID="AddTravelBuddyCta"
        onPress={onPress}
      />
    </View>
  );
}

const TravelBuddiesScreen = withUserLoader(TravelBuddies);
export default TravelBuddiesScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  list: { gap: LayoutDimensions.spacing4x, paddingTop: LayoutDimensions.spacing7x },
  add: { alignSelf: 'center', minWidth: 180 },
});
