import { useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DynamicCampaignsEntryBanner } from './DynamicCampaignsEntryBanner';
import { dynamicCampaignsStore } from './dynamicCampaignsStore';
import { dynamicCampaignsTrackingHelper } from './dynamicCampaignsTrackingHelper';
import { loadDynamicCampaign } from './loadDynamicCampaign';
import { getCampaignLabel, openCampaign } from './openCampaign';

const selectEnabled = ({ campaigns = [] } = dynamicCampaignsStore.getState()) =>
  campaigns.filter(({ enabled }) => enabled);

/** The campaigns of the day, one below the other. */
export function DynamicCampaignsEntryBannerContainer({ style }: { style?: StyleProp<ViewStyle> }) {
  const campaigns = dynamicCampaignsStore((state) => state.campaigns);
  // Before anything is drawn, so that nothing moves.
  useLayoutEffect(() => {
    loadDynamicCampaign();
    for (const { type } of selectEnabled()) {
      dynamicCampaignsTrackingHelper.trackCampaignBannerShown(type);
    }
  }, []);

  const enabled = selectEnabled({ campaigns });
  if (enabled.length === 0) {
    return null;
  }
  return (
    <View
      style={[
        styles.column,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
        style,
      ]}
    >
      {enabled.map((campaign) => (
        <DynamicCampaignsEntryBanner
          key={campaign.type}
          campaign={campaign}
          label={getCampaignLabel(campaign)}
          onPress={openCampaign}
          style={styles.banner}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { marginBottom: LayoutDimensions.spacing3x },
  banner: { marginBottom: LayoutDimensions.spacing3x },
});
