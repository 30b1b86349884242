import { readText } from '../../../core/readText';
import type { AttributionData } from '../../../platform/installAttribution';

/** What is kept of the advertisement that led here, under the names of the store's fields. */
type MmpParam = { mmpKey: 'mediaSource' | 'channel' | 'campaign'; mmpValue?: string };

export function generateMmpParams(data: AttributionData): { mmpParams: MmpParam[]; gclid?: string } {
  return {
    mmpParams: [
      { mmpKey: 'mediaSource', mmpValue: readText(data.media_source) },
      { mmpKey: 'channel', mmpValue: readText(data.af_channel) || readText(data.channel) },
      { mmpKey: 'campaign', mmpValue: readText(data.campaign) },
    ],
    gclid: readText(data.gclid),
  };
}
