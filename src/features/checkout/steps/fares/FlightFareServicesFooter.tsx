import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { linkOpener } from '../../../../platform/linkOpener';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CheckoutFare } from '../../cart/checkoutFare';

/** What a fare includes or sells beside it, and its terms. */
export function FlightFareServicesFooter({
  item: { includedServices, termsAndConditionsUrl },
}: {
  item: Pick<CheckoutFare, 'includedServices' | 'termsAndConditionsUrl'>;
}) {
  if (!includedServices && !termsAndConditionsUrl) {
    return null;
  }
  const disclaimer = includedServices?.find((service) => service.disclaimer)?.disclaimer;
  return (
    <View style={styles.footer}>
      {includedServices?.map(({ label, included, costLabel }) => (
        <FlightFareServiceItem key={label} label={label} included={included} costLabel={costLabel} />
      ))}
      {includedServices?.length === 0 && (
        <FlightFareServiceItem
          icon="notIncluded"
          label={getLocalizedValueFor('app.flight.checkout.fares.service.not_included')}
        />
      )}
      {termsAndConditionsUrl ? (
        <FlightFareServiceFooterDisclaimer url={termsAndConditionsUrl} />
      ) : (
        disclaimer && <Text style={styles.disclaimer}>{disclaimer}</Text>
      )}
    </View>
  );
}

type ServiceProps = { label: string; included?: boolean; costLabel?: string | null; icon?: IconName };

function FlightFareServiceItem({ label, included = false, costLabel, icon = 'information' }: ServiceProps) {
  return (
    <View style={styles.service}>
      {included ? (
        <Icon name="checkCircle" size={ICON_SIZE} />
      ) : (
        <Icon name={icon} size={ICON_SIZE} color={Color.gray400} />
      )}
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {costLabel ? <Text style={styles.cost}>{costLabel}</Text> : null}
      </View>
    </View>
  );
}

/** The whole sentence can be pressed: its few words alone are easily missed, and around them lies the fare. */
function FlightFareServiceFooterDisclaimer({ url }: { url: string }) {
  const link = getLocalizedValueFor('app.flight.checkout.fares.service.terms_link');
  const [before, after] = getLocalizedValueFor('app.flight.checkout.fares.service.terms_full').split(link);
  return (
    <Touchable
      accessibilityRole="link"
      style={styles.terms}
      onPress={() => void linkOpener.open(url).catch(() => undefined)}
    >
      <Text style={styles.disclaimer}>
        {before}
        <Text style={styles.link}>{link}</Text>
        {after}
      </Text>
    </Touchable>
  );
}

const ICON_SIZE = 20;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  footer: { gap: LayoutDimensions.spacing3x, padding: LayoutDimensions.spacing4x },
  service: { flexDirection: 'row', gap: LayoutDimensions.spacing2x },
  words: { flex: 1 },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  cost: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  disclaimer: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption, left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
  },
  terms: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  link: { textDecorationLine: 'underline' },
});
