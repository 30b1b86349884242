import type { Ref } from 'react';
import { getLocalizedValueFor } from '../../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../../ui/components/buttons/CallToActionWithShadow';
import type { FormScrollHandle } from '../../../../ui/forms/FormScrollView';
import { StepScrollView } from '../StepScrollView';
import {
  CheckoutContactInfoSection,
  type CheckoutContactInfoSectionProps,
  type ContactFormHandle,
} from './CheckoutContactInfoSection';

type Props = Omit<CheckoutContactInfoSectionProps, 'ref'> & {
  formRef: Ref<ContactFormHandle>;
  scrollRef: Ref<FormScrollHandle>;
  /** For testers. */
  copyCTAEnabled: boolean;
  onCopy: () => void;
};

export function ContactDetailsBody({ formRef, scrollRef, copyCTAEnabled, onCopy, ...form }: Props) {
  return (
    <StepScrollView ref={scrollRef} testID="ContactDetailsBody">
      {copyCTAEnabled && (
        <CallToActionWithShadow
          type={CallToActionWithShadowType.light}
          title={getLocalizedValueFor('beta_features_screen.checkout_debug.cta')}
          onPress={onCopy}
        />
      )}
      <CheckoutContactInfoSection {...form} ref={formRef} />
    </StepScrollView>
  );
}
