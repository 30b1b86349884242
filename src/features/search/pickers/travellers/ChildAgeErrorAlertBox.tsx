import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../../ui/tokens/shadows';
import { type ChildTravellerError, ChildTravellerErrorAlertMap } from './childTravellerError';

export function ChildAgeErrorAlertBox({ errorType }: { errorType: ChildTravellerError | null }) {
  if (errorType === null) {
    return null;
  }
  const { titleKey, bodyKey } = ChildTravellerErrorAlertMap[errorType];
  return (
    <View style={[styles.band, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
      <AlertBox
        type={AlertType.error}
        title={getLocalizedValueFor(titleKey)}
        body={getLocalizedValueFor(bodyKey)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    ...getShadowStyle(ShadowType.shadow10),
    paddingBottom: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray50,
  },
});
