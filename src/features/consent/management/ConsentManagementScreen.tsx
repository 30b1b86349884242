/*
 * Holds a draft of the consent choice while the traveller edits it. The draft starts from the
 * stored choice, the toggles replace it with changed copies, and the header's right button passes
 * it to updateConsents. Leaving with the left button drops it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationService } from '../../../navigation/navigationService';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicCustomHeader } from '../../../ui/components/header/BasicCustomHeader';
import { Color } from '../../../ui/tokens/color';
import { updateConsents } from '../choice/updateConsents';
import { type GivenConsentDetails, getAllGivenConsentDetails } from '../givenConsentDetails';
import { useConsentSaving } from '../useConsentSaving';
import { ConsentManagement } from './ConsentManagement';

/** The choice by category. Nothing changes before it is saved. */
export default function ConsentManagementScreen({
  route,
}: StackScreenProps<RootParamList, 'ConsentManagementScreen'>) {
  const { entryPoint, onClose } = route.params;
  // The initializer runs on the first render only, so later changes in the store don't overwrite
  // the draft.
  const [consents, setConsents] = useState(() => getAllGivenConsentDetails() ?? []);
  const saveOnce = useConsentSaving();

  // Required categories keep their value, so switching everything off still leaves them accepted.
  const toggleAll = (accepted: boolean) =>
    setConsents(consents.map((consent) => (consent.isRequired ? consent : { ...consent, accepted })));
  // Compares by identity, which works because the rows hand back the objects of this list.
  const toggle = (changed: GivenConsentDetails, accepted: boolean) =>
    setConsents(consents.map((consent) => (consent === changed ? { ...consent, accepted } : consent)));
  const save = async () => {
    const answer = await updateConsents(consents, entryPoint);
    // Only a strict false keeps the screen open; any other answer, undefined included, closes it.
    // onClose runs after the pop.
    if (answer !== false) {
      navigationService.popToTop();
      onClose?.();
    }
    return answer;
  };

  return (
    <View style={styles.screen}>
      <BasicCustomHeader
        titleKey="mobile_app.consent.management.title"
        onLeftButtonPress={() => navigationService.goBack()}
        onRightButtonPress={() => saveOnce(save)}
      />
      {consents.length > 0 && (
        <ConsentManagement
          mainToggle={consents.every(({ accepted }) => accepted)}
          givenConsents={consents}
          onMainToggleChange={toggleAll}
          onListItemToggleChange={toggle}
          entryPoint={entryPoint}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
