import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Address, type ContactInfo } from '../../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { AddressFields } from '../../../ui/forms/AddressFields';
import type { FieldHandle } from '../../../ui/forms/fieldHandle';
import { fieldLayout } from '../../../ui/forms/fieldLayout';
import { PhoneNumberFields } from '../../../ui/forms/PhoneNumberFields';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { isSamePhone } from './accountUpdate';

type ContactInfoSectionProps = {
  /** Edited in place: give the section a copy. */
  initialValue: ContactInfo;
  onChange: () => void;
  ref?: Ref<FieldHandle>;
};

/** Phone and address. Both may stay empty; only a new number needs its prefix. */
export function ContactInfoSection({ initialValue: contactInfo, onChange, ref }: ContactInfoSectionProps) {
  const [shownPhone] = useState(contactInfo.phone);
  const [isPrefixMissing, setIsPrefixMissing] = useState(false);
  const change = (changes: Partial<ContactInfo>) => {
    Object.assign(contactInfo, changes);
    onChange();
  };
  return (
    <View style={fieldLayout.column}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('app.flight.checkout.travellers.contact_info')}
      </Text>
      <PhoneNumberFields
        ref={ref}
        initialValue={contactInfo.phone}
        shouldValidate={isPrefixMissing}
        testID="Account"
        onChange={(phone) => {
          setIsPrefixMissing(Boolean(phone.number) && !phone.prefix && !isSamePhone(phone, shownPhone));
          change({ phone });
        }}
      />
      <AddressFields
        initialValue={contactInfo.address ?? new Address()}
        shouldValidate={false}
        testID="Account"
        onChange={(address) => change({ address })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
});
