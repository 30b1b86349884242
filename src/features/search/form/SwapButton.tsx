import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';

const HALF_TURN = 180;
const CIRCLE = LayoutDimensions.spacing6x;
const TOUCH_AREA = LayoutDimensions.spacing11x;

/** Sits on the line between two fields and turns with every exchange. */
export function SwapButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const [turns, setTurns] = useState(0);
  const rotation = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(`${turns * HALF_TURN}deg`) }],
  }));
  const swap = () => {
    setTurns(turns + 1);
    onPress();
  };
  const origin = getLocalizedValueFor('flights_app.trip_search.origin');
  const destination = getLocalizedValueFor('flights_app.trip_search.destination');
  return (
    <Touchable
      aria-label={`${origin} ⇄ ${destination}`}
      style={styles.touchArea}
      testID={testID}
      onPress={swap}
    >
      <ShadowView type={ShadowType.shadow3} borderRadius={CIRCLE / 2} viewStyle={styles.circle}>
        <Animated.View style={rotation}>
          <Icon name="swap" size={14} color={Color.primary400} />
        </Animated.View>
      </ShadowView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    top: '50%',
    right: LayoutDimensions.spacing2x,
    alignItems: 'center',
    justifyContent: 'center',
    width: TOUCH_AREA,
    height: TOUCH_AREA,
    marginTop: -TOUCH_AREA / 2,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    backgroundColor: Color.gray0,
  },
});
