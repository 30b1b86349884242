import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';

type FlightCardProps = { style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

export function FlightCard({ style, testID = '', children }: FlightCardProps) {
  return (
    <ShadowView
      type={ShadowType.shadow6}
      borderRadius={LayoutDimensions.spacing2x}
      viewStyle={[styles.card, style]}
      testID={`${testID}Container`}
    >
      {children}
    </ShadowView>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: Color.gray0 } });
