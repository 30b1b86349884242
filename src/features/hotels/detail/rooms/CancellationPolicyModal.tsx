import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelRoutes } from '../../routes';
import { CancellationType } from '../roomVocabulary';
import { CancellationPolicyModalBody } from './CancellationPolicyModalBody';

/** What cancelling each rate of a room costs, day by day. */
export default function CancellationPolicyModal() {
  const { bottom } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<HotelRoutes, 'HotelDetailCancellationPolicyModal'>>();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom || LayoutDimensions.spacing4x,
        },
      ]}
    >
      {[CancellationType.NonRefundable, CancellationType.Refundable].map((type) => {
        const mealPlan = params.mealPlan.filter(({ cancellationPolicy }) => cancellationPolicy.type === type);
        return (
          mealPlan.length > 0 && (
            <CancellationPolicyModalBody key={type} mealPlan={mealPlan} cancellationType={type} />
          )
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { gap: LayoutDimensions.spacing4x, paddingTop: LayoutDimensions.spacing4x },
});
