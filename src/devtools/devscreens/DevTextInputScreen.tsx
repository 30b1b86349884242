import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isRecord } from '../../core/isRecord';
import { keyValueStorage } from '../../core/networking/storage/keyValueStorage';
import { getLocalizedValueFor } from '../../localization/localize';
import { HeaderRightButton } from '../../ui/components/header/HeaderRightButton';
import { checkAll, type TextFieldHandle } from '../../ui/forms/fieldHandle';
import { TextInputWithValidation } from '../../ui/forms/TextInputWithValidation';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { devScreenStyles } from './devScreenStyles';

type DevTextInputScreenData = Record<'firstName' | 'surname' | 'email', string | null>;

const STORAGE_KEY = 'DevTextInputScreenData';
const REFUSED_SURNAME = 'Nobody';
const SAMPLE_FIRST_NAME = 'Robin';
const newRecord: DevTextInputScreenData = { firstName: null, surname: null, email: 'robin@travel.com' };

async function readRecord(): Promise<DevTextInputScreenData> {
  const stored = await keyValueStorage.getItem(STORAGE_KEY, false).catch(() => undefined);
  if (!isRecord(stored)) {
    return newRecord;
  }
  const read = (value: unknown) => (typeof value === 'string' ? value : null);
  return { firstName: read(stored.firstName), surname: read(stored.surname), email: read(stored.email) };
}

/** Fields with rules of every kind, and a record that "Done" keeps. */
export default function DevTextInputScreen() {
  const navigation = useNavigation();
  const [record, setRecord] = useState<DevTextInputScreenData>();
  const firstName = useRef<TextFieldHandle>(null);
  const surname = useRef<TextFieldHandle>(null);
  const email = useRef<TextFieldHandle>(null);

  const save = useEffectEvent(() => {
    if (record && !checkAll([firstName, surname, email])) {
      void keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(record));
      navigation.goBack();
    }
  });
  useLayoutEffect(() => {
    const text = getLocalizedValueFor('app.flight_funnel.checkout.done');
    navigation.setOptions({ headerRight: () => <HeaderRightButton text={text} onPress={() => save()} /> });
  }, [navigation]);

  useEffect(() => {
    void readRecord().then(setRecord);
  }, []);

  if (!record) {
    return <View style={devScreenStyles.screen} />;
  }
  const keep = (field: keyof DevTextInputScreenData) => (text: string) =>
    setRecord({ ...record, [field]: text });

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={devScreenStyles.screen}
      contentContainerStyle={styles.fields}
    >
      <TextInputWithValidation
        ref={firstName}
        emptyValue="First Name"
        initialValue={record.firstName}
        validate={(text) => !!text}
        errorMessage="first name must be filled"
        onChangeText={keep('firstName')}
      />
      <TextInputWithValidation
        ref={surname}
        emptyValue="Surname"
        initialValue={record.surname}
        validate={(text) => text !== REFUSED_SURNAME}
        errorMessage={`surname shouldn't be ${REFUSED_SURNAME}`}
        onChangeText={keep('surname')}
      />
      <TextInputWithValidation
        ref={email}
        emptyValue="Email"
        initialValue={record.email}
        validate={(text) => !!text?.includes('.com')}
        errorMessage="email must include .com"
        onChangeText={keep('email')}
      />
      <TextInputWithValidation
        locked
        emptyValue="First Name"
        initialValue={SAMPLE_FIRST_NAME}
        onChangeText={() => undefined}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fields: {
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
  },
});
