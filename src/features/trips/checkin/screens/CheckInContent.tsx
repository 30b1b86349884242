import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { ScrollViewWithFixedBottom } from '../../../../ui/components/layout/ScrollViewWithFixedBottom';
import { MarkdownText } from '../../../../ui/components/markdown/MarkdownText';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { CheckInField } from './CheckInField';

const PICTURE_HEIGHT = 132;

type Field = { title: string; value: string };

type CheckInFormProps = {
  title: string;
  pnr?: Field;
  email?: Field;
  surname?: Field;
  firstName?: Field;
  image?: IllustrationName;
  topDisclaimer?: ReactNode;
  bottomDisclaimer?: ReactNode;
  onCopy: (value: string) => void;
};

type CheckInContentProps = CheckInFormProps & { cta?: { title: string; action: () => void } };

/** What the traveller needs on an airline's site, above the way there. */
export function CheckInContent({ cta, ...form }: CheckInContentProps) {
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return cta ? (
    <ScrollViewWithFixedBottom
      scrollViewContent={<CheckInForm {...form} />}
      bottomContent={<CallToActionWithShadow title={cta.title} onPress={cta.action} />}
    />
  ) : (
    <ScrollView style={styles.screen} contentContainerStyle={{ paddingHorizontal }}>
      <CheckInForm {...form} />
    </ScrollView>
  );
}

export function CheckInForm({
  title,
  pnr,
  email,
  surname,
  firstName,
  image = 'passport',
  topDisclaimer,
  bottomDisclaimer,
  onCopy,
}: CheckInFormProps) {
  return (
    <View style={styles.form}>
      <Illustration name={image} height={PICTURE_HEIGHT} style={styles.picture} />
      {topDisclaimer}
      <MarkdownText>{title}</MarkdownText>
      {[pnr, email, surname, firstName].map((field) =>
        field?.value ? (
          <CheckInField key={field.title} label={field.title} value={field.value} onCopy={onCopy} />
        ) : null,
      )}
      {bottomDisclaimer}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  form: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
  picture: { alignSelf: 'center' },
});
