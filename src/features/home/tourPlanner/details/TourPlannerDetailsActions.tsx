import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from '../../../../ui/components/buttons/CallToActionWithShadowAndIcon';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import type { Tour } from '../tour';
import { findAccommodation } from './findAccommodation';

export function TourPlannerDetailsActions({ tour }: { tour: Tour }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      type={ShadowType.shadow6}
      viewStyle={[
        styles.bar,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom || LayoutDimensions.spacing4x,
        },
      ]}
    >
      <CallToActionWithShadowAndIcon
        type={CallToActionWithShadowAndIconType.primary}
        icon="search"
        titleKey="app.tour_planner.find_accommodation"
        value={tour.city.displayTitle}
        onPress={() => findAccommodation(tour)}
      />
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: LayoutDimensions.spacing3x, backgroundColor: Color.gray0 },
});
