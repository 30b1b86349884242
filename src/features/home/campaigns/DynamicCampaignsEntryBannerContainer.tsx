/*
 * Loads the campaigns when it mounts, reports each one that can be shown, and draws them as a
 * column of banners. The list lives in a store, so a later change there draws the column again,
 * but the reports are made once per mount.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffectEvent, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DynamicCampaignsEntryBanner } from './DynamicCampaignsEntryBanner';
import { dynamicCampaignsStore } from './dynamicCampaignsStore';
import { dynamicCampaignsTrackingHelper } from './dynamicCampaignsTrackingHelper';
import { loadDynamicCampaign } from './loadDynamicCampaign';
import { getCampaignLabel, isCampaignShown, openCampaign } from './openCampaign';

/** The campaigns of the day, one below the other. */
export function DynamicCampaignsEntryBannerContainer({ style }: { style?: StyleProp<ViewStyle> }) {
  const campaigns = dynamicCampaignsStore((state) => state.campaigns);
  // Undefined outside a navigator. Inside, these are the routes of the navigator around this
  // screen, by which campaigns that open a tab are judged.
  const openTabs = use(NavigationContext)?.getState().routeNames;
  // Without an argument it reads the store directly, because the list from this render is older
  // than what the load has just written.
  const selectShown = (all = dynamicCampaignsStore.getState().campaigns) =>
    (all ?? []).filter((campaign) => isCampaignShown(campaign, openTabs));
  const load = useEffectEvent(() => {
    loadDynamicCampaign();
    for (const { type } of selectShown()) {
      dynamicCampaignsTrackingHelper.trackCampaignBannerShown(type);
    }
  });
  // Before anything is drawn, so that nothing moves.
  useLayoutEffect(() => load(), []);

  const shown = selectShown(campaigns);
  // Nothing is drawn at all, so an empty column leaves no margin behind.
  if (shown.length === 0) {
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
      {shown.map((campaign) => (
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
