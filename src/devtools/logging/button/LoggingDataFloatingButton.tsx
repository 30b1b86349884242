import { StyleSheet, View } from 'react-native';
import { LoggingDataLevelTypes } from '../../../core/services/developerLog/loggingVocabulary';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DraggableView } from './DraggableView';
import { PulseView } from './PulseView';

const ICON_SIZE = LayoutDimensions.spacing8x;
const MARGIN = 10;
const SIZE = ICON_SIZE + 2 * MARGIN;

const start = {
  x: localDeviceUtility.getWindowWidth() - 80,
  y: localDeviceUtility.getWindowHeight() - 180,
};

type LoggingDataFloatingButtonProps = { hasError: boolean; onPress: () => void };

/** Opens the log from everywhere. It can be dragged out of the way, and tells when there is an error to read. */
export function LoggingDataFloatingButton({ hasError, onPress }: LoggingDataFloatingButtonProps) {
  const title = getLocalizedValueFor('dev_test_screen.logging_data.title');
  return (
    <DraggableView start={start} size={SIZE}>
      <Touchable
        aria-label={hasError ? `${title}, ${LoggingDataLevelTypes.Error}` : title}
        style={styles.circle}
        testID="LoggingDataFloatingButton"
        onPress={onPress}
      >
        <PulseView animate={hasError}>
          <Icon name="bug" size={ICON_SIZE} color={Color.gray0} style={styles.icon} />
          {hasError && (
            <View style={styles.badge} testID="LoggingDataFloatingButtonError">
              <Icon name="errorTriangle" size={LayoutDimensions.spacing5x} color={Color.warning600} />
            </View>
          )}
        </PulseView>
      </Touchable>
    </DraggableView>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Color.info400,
  },
  icon: {
    margin: MARGIN,
  },
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
  },
});
