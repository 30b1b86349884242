import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { RootParamList } from '../../../navigation/rootParamList';
import { AccountScrollView } from '../components/AccountScrollView';
import { useScreenToast } from '../components/useScreenToast';
import { ChangePasswordSection } from '../password/ChangePasswordSection';
import { LinkedEmailsSection } from './LinkedEmailsSection';

/** How the traveller signs in. Who does it through another service has no password here. */
export default function EmailAndPasswordScreen() {
  const { canChangePassword, primaryEmail } =
    useRoute<RouteProp<RootParamList, 'EmailAndPasswordScreen'>>().params;
  const navigation = useNavigation();
  const [toast, showToast] = useScreenToast();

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
