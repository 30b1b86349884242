import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../../ui/components/illustrations/Illustration';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { detailStyles } from '../detailStyles';

const PICTURE_SIZE = 75;

export const FlightAddLuggageCard = ({ onCtaPress }: { onCtaPress: () => void }) => (
  <View style={styles.card}>
    <View style={styles.panel}>
      <Illustration name="luggage" height={PICTURE_SIZE} />
    </View>
    <View style={styles.column}>
      <Text style={detailStyles.cardTitle}>
        {getLocalizedValueFor('app.my_bookings.details.flight.add_luggage.title')}
      </Text>
      <Text style={detailStyles.greyText}>
        {getLocalizedValueFor('app.my_bookings.details.flight.add_luggage.promo')}
      </Text>
      <View style={styles.button}>
        <CallToActionWithShadow
          title={getLocalizedValueFor('app.my_bookings.details.flight.add_luggage.cta')}
          onPress={onCtaPress}
        />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderRadius: LayoutDimensions.spacing2x,
    overflow: 'hidden',
    backgroundColor: Color.gray0,
  },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 112,
    // Half an ellipse, whatever the card's height.
    borderTopRightRadius: '50%',
    borderBottomRightRadius: '50%',
    backgroundColor: Color.primary50,
  },
  column: { flex: 1, padding: LayoutDimensions.spacing4x, gap: LayoutDimensions.spacing },
  button: { marginTop: LayoutDimensions.spacing2x },
});
