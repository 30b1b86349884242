import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { LinkedEmail } from '../linkedEmail';

type LinkedEmailFieldProps = {
  email: LinkedEmail;
  /** In the list, where the primary address is the first. */
  index: number;
  remove: () => void;
  resend: () => void;
  disableActions: boolean;
  testID: string;
};

/** One address of the account, and what can be done about it. */
export function LinkedEmailField({
  email: { address, isPrimary, isAwaitingConfirmation },
  index,
  remove,
  resend,
  disableActions,
  testID,
}: LinkedEmailFieldProps) {
  const label = isPrimary
    ? getLocalizedValueFor('app.account.email.primary.title')
    : `${getLocalizedValueFor('app.account.email.title')} ${index}`;
  return (
    <View style={styles.field} testID={testID}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.address, isAwaitingConfirmation && styles.unconfirmed]}>{address}</Text>
        </View>
        {!isPrimary && (
          <Touchable
            aria-label={`${getLocalizedValueFor('app.general.delete')}, ${address}`}
            disabled={disableActions}
            style={styles.delete}
            testID={`${testID}DeleteCta`}
            onPress={remove}
          >
            <Icon name="trash" size={20} color={disableActions ? Color.gray200 : Color.gray400} />
          </Touchable>
        )}
      </View>
      {isAwaitingConfirmation && (
        <AlertBox
          type={AlertType.informative}
          title={getLocalizedValueFor('app.account.email.confirm_email.title')}
          body={`${getLocalizedValueFor('app.account.emails.confirm_email.description')}\n${address}`}
          ctaKey="app.account.emails.confirm_email.resend.cta"
          ctaAsButton={false}
          ctaDisabled={disableActions}
          ctaOnPress={resend}
          testID={`${testID}Resend`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: LayoutDimensions.spacing2x },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
  address: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  unconfirmed: { color: Color.gray400 },
  delete: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
    height: LayoutDimensions.spacing11x,
    marginRight: -LayoutDimensions.spacing3x,
  },
});
