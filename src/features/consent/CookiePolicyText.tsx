import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import type { TranslationKey } from '../../localization/translationKey';
import { WebViewNavigationHelper } from '../../navigation/helpers/webViewNavigationHelper';
import { replaceStringLinkToElements } from '../../ui/components/markdown/replaceStringLinkToElements';
import { Text } from '../../ui/components/Text';
import { getCookiePolicyUrl } from './getCookiePolicyUrl';

type CookiePolicyTextProps = {
  /** Its text has a place for the link. */
  textKey: TranslationKey;
  onLinkPress: () => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** A text that leads to the cookie policy. Without a policy to show there is no text. */
export function CookiePolicyText({ textKey, onLinkPress, style, testID }: CookiePolicyTextProps) {
  const [address] = useState(() => getCookiePolicyUrl());
  if (!address) {
    return null;
  }
  const label = getLocalizedValueFor('mobile_app.consent.onboarding.description_link');
  const openPolicy = () => {
    onLinkPress();
    WebViewNavigationHelper.navigateToWebViewScreen(address, label);
  };
  return (
    <Text style={style} testID={testID}>
      {replaceStringLinkToElements(getLocalizedValueFor(textKey), label, address, undefined, openPolicy)}
    </Text>
  );
}
