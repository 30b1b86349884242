import { type RouteProp, useRoute } from '@react-navigation/native';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { authenticate } from '../../../core/user/signIn/authenticate';
import type { RootParamList } from '../../../navigation/rootParamList';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { SignInInvitation } from '../components/AccountInvitation';
import { PersonalDetailsForm } from './PersonalDetailsForm';

const onSignInPress = () => void authenticate(AuthenticateTrackingScreen.PersonalDetails);

function PersonalDetails() {
  const { params } = useRoute<RouteProp<RootParamList, 'PersonalDetailsScreen'>>();
  const user = userStore((state) => state.user.data);
  return user ? (
    <PersonalDetailsForm {...params} user={user} />
  ) : (
    <SignInInvitation
      picture="personalDetails"
      titleKey="app.account.personal_details.add.title"
      textKey="app.account.personal_details.sign_in.text"
      testID="personalDetailsSignInCTA"
      onSignInPress={onSignInPress}
    />
  );
}

const PersonalDetailsScreen = withUserLoader(PersonalDetails);
export default PersonalDetailsScreen;
