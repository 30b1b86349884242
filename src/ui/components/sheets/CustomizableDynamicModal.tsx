import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { useAppStateEffect } from '../../utilities/useAppStateEffect';
import { type CustomizableBody, CustomizableDynamicModalBody } from './CustomizableDynamicModalBody';
import { type CustomizableCallToActions, CustomizableDynamicModalCTAs } from './CustomizableDynamicModalCTAs';
import { CustomizableDynamicModalFooter, type CustomizableFooter } from './CustomizableDynamicModalFooter';
import { CustomizableDynamicModalHeader, type CustomizableHeader } from './CustomizableDynamicModalHeader';
import { DynamicModal } from './DynamicModal';

export type CustomizableDynamicModalProps = {
  isVisible: boolean;
  header?: CustomizableHeader;
  body: CustomizableBody;
  callToActions?: CustomizableCallToActions;
  footer?: CustomizableFooter;
  onDismiss?: () => void;
  /** Also asks to close when the app goes to the background. */
  dismissOnBackground?: boolean;
  /** Prefix of the buttons' ids. */
  testID?: string;
};

/** A bottom sheet of up to four blocks: a picture, a title with its description, buttons and a footer. */
export function CustomizableDynamicModal({
  isVisible,
  header,
  body,
  callToActions,
  footer,
  onDismiss,
  dismissOnBackground = false,
  testID,
}: CustomizableDynamicModalProps) {
  useAppStateEffect('background', () => {
    if (dismissOnBackground) {
      onDismiss?.();
    }
  });

  return (
    <DynamicModal
      isVisible={isVisible}
      hasButtons={Boolean(callToActions?.primary || callToActions?.secondary)}
      style={styles.sheet}
      modalHandleStyle={header?.background ? styles.handleOverPicture : styles.handle}
      onClose={onDismiss}
    >
      <View style={styles.column}>
        {header && <CustomizableDynamicModalHeader {...header} />}
        <CustomizableDynamicModalBody {...body} />
        {callToActions && <CustomizableDynamicModalCTAs {...callToActions} testID={testID} />}
        {footer && <CustomizableDynamicModalFooter {...footer} />}
      </View>
    </DynamicModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    backgroundColor: Color.gray0,
  },
  handle: {
    backgroundColor: Color.gray0,
  },
  handleOverPicture: {
    backgroundColor: 'transparent',
  },
  column: {
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: LayoutDimensions.spacing6x,
    backgroundColor: Color.gray0,
  },
});
