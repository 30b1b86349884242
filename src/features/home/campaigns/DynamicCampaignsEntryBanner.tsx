import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { DynamicCampaign } from './dynamicCampaign';

type Props = {
  campaign?: DynamicCampaign;
  /** What a screen reader says of the picture. Without it nothing can be pressed. */
  label?: string;
  onPress: (campaign: DynamicCampaign) => void;
  style?: StyleProp<ViewStyle>;
};

/** The part of its height that a picture may lose to be as wide as the column. */
const HIDDEN_PART = 0.1;

/** The picture shows whole. On wide phones it may lose a strip, so that it ends where everything else does. */
export function DynamicCampaignsEntryBanner({ campaign, label, onPress, style }: Props) {
  const [width, setWidth] = useState(0);
  const [aspectRatio, setAspectRatio] = useState<number>();
  if (!campaign) {
    return null;
  }
  const { height = 0, backgroundImageUrl } = campaign;
  const isColumnWide = aspectRatio !== undefined && (width / aspectRatio) * (1 - HIDDEN_PART) <= height;
  return (
    <Touchable
      aria-label={label}
      accessible={label !== undefined}
      disabled={label === undefined}
      role={label === undefined ? 'none' : 'button'}
      style={[styles.banner, style]}
      onPress={() => onPress(campaign)}
    >
      <View
        style={[styles.box, { height }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <CVFastImage
          source={backgroundImageUrl}
          contentFit="contain"
          style={[styles.picture, isColumnWide ? { aspectRatio } : { height }]}
          onLoad={({ source }) => setAspectRatio(source.width / source.height)}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', backgroundColor: Color.gray0 },
  box: { flex: 1, justifyContent: 'center', borderRadius: LayoutDimensions.spacing4x, overflow: 'hidden' },
  picture: { width: '100%', borderRadius: LayoutDimensions.spacing4x },
});
