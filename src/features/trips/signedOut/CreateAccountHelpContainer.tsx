import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { FullScreenLoader } from '../../../ui/components/loaders/FullScreenLoader';
import { signUp } from '../../account/signIn/signUp';
import { useInvitation } from '../../account/signIn/useInvitation';
import { bookingAnalyticsHelper } from './bookingAnalyticsHelper';
import { CreateAccountHelpScreen } from './CreateAccountHelpScreen';

export default function CreateAccountHelpContainer() {
  const navigation = useNavigation();
  const [isSigningUp, accept] = useInvitation();
  useEffect(
    () => navigation.addListener('beforeRemove', bookingAnalyticsHelper.logMyBookingsCreateAccountCancel),
    [navigation],
  );
  const onPress = () => {
    bookingAnalyticsHelper.logMyBookingsCreateAccountCTA();
    void accept(() => signUp(AuthenticateTrackingScreen.Bookings));
  };
  return isSigningUp ? <FullScreenLoader /> : <CreateAccountHelpScreen onPress={onPress} />;
}
