/*
 * Draws the consent categories as a scrolling card: the cookie policy text, a switch for
 * everything, then one row per category. It keeps no state of its own. The switches show what the
 * props say, and each change goes up through a callback to the parent, which passes new props
 * down. The entry point is used just for reporting a tap on the policy link.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PredefinedConsent } from '../../../core/services/consent/consentVocabulary';
import { Separator } from '../../../ui/components/layout/Separator';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { consentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import { CookiePolicyText } from '../CookiePolicyText';
import type { ConsentManagementEntryPoints } from '../consentManagementEntryPoints';
import type { GivenConsentDetails } from '../givenConsentDetails';
import { ExpandableToggle } from './ExpandableToggle';

type ConsentManagementProps = {
  /**
   * Worked out by the parent from the list; this component doesn't check that the two agree.
   */
  mainToggle: boolean;
  /**
   * Shown in the given order, which also numbers the test ids from 0. The consent type is the key
   * of a row, so a type may appear once.
   */
  givenConsents: readonly GivenConsentDetails[];
  onMainToggleChange: (accepted: boolean) => void;
  /**
   * Receives the very object from givenConsents, not a copy, because the parent finds the changed
   * entry by identity.
   */
  onListItemToggleChange: (consent: GivenConsentDetails, accepted: boolean) => void;
  entryPoint: ConsentManagementEntryPoints;
};

/** One switch per category, and one for all of them. */
export function ConsentManagement({
  mainToggle,
  givenConsents,
  onMainToggleChange,
  onListItemToggleChange,
  entryPoint,
}: ConsentManagementProps) {
  const { bottom } = useSafeAreaInsets();
  const padding = Device.getHorizontalMarginValueBasedOnScreenSize();

  // The bottom inset is added to the normal padding so that the last row can scroll clear of the
  // system area: a padding of 16 and an inset of 34 give 50. The "select all" row gets no
  // description and so has nothing to unfold, while a required category has a locked switch and a
  // chip that says why.
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={{ padding, paddingBottom: padding + bottom }}
      testID="ConsentManagementScreenScrollView"
    >
      <ShadowView type={ShadowType.shadow6} borderRadius={LayoutDimensions.spacing2x} viewStyle={styles.card}>
        <CookiePolicyText
          textKey="mobile_app.consent.management.disclaimer.description"
          onLinkPress={() =>
            consentAnalyticsHelper.managementElementClicked(PredefinedConsent.CookiePolicy, entryPoint)
          }
          style={styles.disclaimer}
        />
        <ExpandableToggle
          title="mobile_app.consent.general.select_all"
          toggled={mainToggle}
          onToggleChanged={onMainToggleChange}
          testID="SelectAllConsentsSwitch"
        />
        {givenConsents.map((consent, index) => (
          <Fragment key={consent.consentType}>
            <Separator height={0} borderWidth={StyleSheet.hairlineWidth} />
            <ExpandableToggle
              title={consent.titleKey}
              description={consent.descriptionKey}
              toggled={consent.accepted}
              disabled={consent.isRequired}
              chipText={consent.isRequired ? 'mobile_app.consent.general.required' : undefined}
              onToggleChanged={(accepted) => onListItemToggleChange(consent, accepted)}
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
});
