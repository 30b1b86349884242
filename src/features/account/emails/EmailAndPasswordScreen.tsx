import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { userStore } from '../../../core/stores/userStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { AccountScrollView } from '../components/AccountScrollView';
import { useGoBackOnce } from '../components/useGoBackOnce';
import { useScreenToast } from '../components/useScreenToast';
import { ChangePasswordSection } from '../password/ChangePasswordSection';
import { LinkedEmailsSection } from './LinkedEmailsSection';

/** How the traveller signs in. Who does it through another service has no password here. */
export default function EmailAndPasswordScreen() {
  const { canChangePassword, primaryEmail } =
    useRoute<RouteProp<RootParamList, 'EmailAndPasswordScreen'>>().params;
  const navigation = useNavigation();
  const isSignedIn = userStore(({ user }) => user.hasData());
  const isFocused = useIsFocused();
  const goBack = useGoBackOnce();
  const [toast, showToast] = useScreenToast();

  // The addresses belong to the account: they go with it.
  useEffect(() => {
    if (!isSignedIn && isFocused) {
      goBack();
    }
  }, [isSignedIn, isFocused, goBack]);

  useEffect(() => {
    if (!canChangePassword) {
      navigation.setOptions({ title: getLocalizedValueFor('app.account.email.title') });
    }
  }, [navigation, canChangePassword]);

  return (
    <View style={styles.screen}>
      <AccountScrollView>
        <LinkedEmailsSection primaryEmail={primaryEmail} showToast={showToast} />
        {canChangePassword && <ChangePasswordSection />}
      </AccountScrollView>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
