import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { CookiePolicyText } from '../CookiePolicyText';
import type { GivenConsentDetails } from '../givenConsentDetails';
import { ExpandableToggle } from './ExpandableToggle';

export type ConsentManagementProps = {
  consents: readonly GivenConsentDetails[];
  onChange: (consents: GivenConsentDetails[]) => void;
  onCookiePolicyPress: () => void;
};

/** One switch per category, and one for all of them. */
export function ConsentManagement({ consents, onChange, onCookiePolicyPress }: ConsentManagementProps) {
  const { bottom } = useSafeAreaInsets();
  const padding = Device.getHorizontalMarginValueBasedOnScreenSize();

  const toggleAll = (accepted: boolean) =>
    onChange(consents.map((consent) => (consent.isRequired ? consent : { ...consent, accepted })));
  const toggle = (changed: GivenConsentDetails, accepted: boolean) =>
    onChange(consents.map((consent) => (consent === changed ? { ...consent, accepted } : consent)));

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={{ padding, paddingBottom: padding + bottom }}
      testID="ConsentManagementScreenScrollView"
    >
      <ShadowView type={ShadowType.shadow6} borderRadius={LayoutDimensions.spacing2x} viewStyle={styles.card}>
        <CookiePolicyText
          textKey="mobile_app.consent.management.disclaimer.description"
          onLinkPress={onCookiePolicyPress}
          style={styles.disclaimer}
        />
        <ExpandableToggle
          title="mobile_app.consent.general.select_all"
          toggled={consents.every(({ accepted }) => accepted)}
          onToggleChanged={toggleAll}
          testID="SelectAllConsentsSwitch"
        />
        {consents.map((consent, index) => (
          <Fragment key={consent.consentType}>
            <View style={styles.line} />
            <ExpandableToggle
              title={consent.titleKey}
              description={consent.descriptionKey}
              toggled={consent.accepted}
              disabled={consent.isRequired}
              chipText={consent.isRequired ? 'mobile_app.consent.general.required' : undefined}
              onToggleChanged={(accepted) => toggle(consent, accepted)}
              testID={`ConsentManagementSwitch#${index}`}
            />
          </Fragment>
        ))}
      </ShadowView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  disclaimer: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray800,
  ),
  line: { height: 1, backgroundColor: Color.gray100 },
});
