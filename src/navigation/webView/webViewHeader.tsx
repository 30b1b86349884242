import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { HeaderRightButton } from '../../ui/components/header/HeaderRightButton';
import { HeaderRightIconButton } from '../../ui/components/header/HeaderRightIconButton';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';

const PHONE_SIZE = 15;

function CopyButton({ onCopy, isLast }: { onCopy: () => void; isLast: boolean }) {
  const text = getLocalizedValueFor('beta_features_screen.copy_webview_url.cta');
  return <HeaderRightButton text={text} useHorizontalMargin={isLast} onPress={onCopy} />;
}

/** Testers can copy the address of a page. */
export function getCopyHeader(onCopy?: () => void): StackNavigationOptions {
  return { headerRight: onCopy && (() => <CopyButton onCopy={onCopy} isLast />) };
}

type PageHeader = { isDisabled: boolean; onBack?: () => void; onPhone?: () => void };

/** While a page opens, the header's buttons wait. What has no button here keeps what it had. */
export function getPageHeader({ isDisabled, onBack, onPhone }: PageHeader): StackNavigationOptions {
  return {
    ...(onBack && getHeaderBackOption(HeaderBackType.arrow, onBack, isDisabled)),
    ...(onPhone && {
      headerRight: () => (
        <HeaderRightIconButton
          source="phone"
          label={getLocalizedValueFor('app.dp.booking_assistance.modal.title')}
          disabled={isDisabled}
          iconStyle={styles.phone}
          onPress={onPhone}
        />
      ),
    }),
  };
}

/** The last page of a purchase leads nowhere back. */
export function getEndHeader({
  onCopy,
  onDone,
}: {
  onCopy?: () => void;
  onDone: () => void;
}): StackNavigationOptions {
  return {
    headerBackTitle: '',
    headerLeft: () => null,
    headerRight: () => (
      <View style={styles.buttons}>
        {onCopy && <CopyButton onCopy={onCopy} isLast={false} />}
        <HeaderRightButton text={getLocalizedValueFor('app.flight_funnel.checkout.done')} onPress={onDone} />
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  phone: { width: PHONE_SIZE, height: PHONE_SIZE },
  buttons: { flexDirection: 'row' },
});
