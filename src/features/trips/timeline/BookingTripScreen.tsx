import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userStore } from '../../../core/stores/userStore';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { usePreloadedDetails } from '../details/usePreloadedDetails';
import { SignedOutBookingsContainer } from '../signedOut/SignedOutBookingsContainer';
import { BookingTripContentContainer } from './BookingTripContentContainer';

type Props = StackScreenProps<RootParamList, 'BookingsTimelineScreen'>;

export default function BookingTripScreen({ route }: Props) {
  const { bookingId } = route.params;
  const isSignedIn = userStore((state) => state.user.hasData());
  const { bottom } = useSafeAreaInsets();
  useStatusBar(BasicStatusBarStyle.dark);
  usePreloadedDetails(bookingId);
  // A link to another trip reuses the open screen.
  return isSignedIn ? (
    <BookingTripContentContainer key={bookingId} bookingId={bookingId} />
  ) : (
    // The session has ended, or a link came first. After a sign-in the trip follows.
    <View style={[styles.signedOut, { paddingBottom: bottom }]}>
      <SignedOutBookingsContainer />
    </View>
  );
}

const styles = StyleSheet.create({ signedOut: { flex: 1, backgroundColor: Color.gray0 } });
