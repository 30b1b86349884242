import type { AttributionData } from '../../../platform/installAttribution';

/** What is kept of the advertisement that led here, under the names of the store's fields. */
export type MmpParam = { mmpKey: 'mediaSource' | 'channel' | 'campaign'; mmpValue?: string };

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

export function generateMmpParams(data: AttributionData): { mmpParams: MmpParam[]; gclid?: string } {
  return {
    mmpParams: [
      { mmpKey: 'mediaSource', mmpValue: asText(data.media_source) },
      { mmpKey: 'channel', mmpValue: asText(data.af_channel) || asText(data.channel) },
      { mmpKey: 'campaign', mmpValue: asText(data.campaign) },
    ],
    gclid: asText(data.gclid),
  };
}
