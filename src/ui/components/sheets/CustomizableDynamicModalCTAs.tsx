import { isValidElement, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { CallToActionWithShadow, CallToActionWithShadowType } from '../buttons/CallToActionWithShadow';

type CustomizableCallToAction = { label: string; onPress: () => void };

export type CustomizableCallToActions = {
  /** An element is drawn as it is. */
  primary?: CustomizableCallToAction | ReactElement;
  secondary?: CustomizableCallToAction;
};

export function CustomizableDynamicModalCTAs({
  primary,
  secondary,
  testID = '',
}: CustomizableCallToActions & { testID?: string }) {
  return (
    <>
      {isValidElement(primary)
        ? primary
        : primary && (
            <CallToActionWithShadow
              title={primary.label}
              containerStyle={[styles.button, secondary && styles.aboveSecondary]}
              testID={`${testID}PrimaryCTA`}
              onPress={primary.onPress}
            />
          )}
      {secondary && (
        <CallToActionWithShadow
          title={secondary.label}
          type={CallToActionWithShadowType.light}
          containerStyle={styles.button}
          testID={`${testID}SecondaryCTA`}
          onPress={secondary.onPress}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: '100%',
  },
  aboveSecondary: {
    marginBottom: LayoutDimensions.spacing2x,
  },
});
